/*
 * Checks the masks for company names and phone numbers against fixed results, and that masking
 * twice changes nothing further.
 */
import { expect, it } from 'vitest'
import { maskCompany, maskMobile, maskPhone } from './mask'

it.each([
  ['东莞市衡栎精密模切有限公司', '东莞市****限公司'],
  ['ABCDEFG', 'ABC****EFG'],
  ['东莞模切工厂', '东****厂'],
  ['自由职业', '自****业'],
  ['华为', '华****为'],
  ['无', '无****'],
  ['', ''],
])('%s is masked as %s, also when the server has done so before', (name, masked) => {
  // A name with **** in it comes back unchanged.
  expect([maskCompany(name), maskCompany(masked)]).toEqual([masked, masked])
})

// The number, then what maskMobile and maskPhone make of it. In +84 912 345 678 maskMobile matches
// from the first digit, so the plus stays outside and three digits follow it; maskPhone counts the
// plus among its three characters.
it.each([
  ['13800000001', '138****0001', '138****0001'],
  ['138 0000 0001', '138****0001', '138****0001'],
  ['138-0000-0001', '138****0001', '138****0001'],
  ['+84 912 345 678', '+849****5678', '+84****5678'],
  ['(028) 3822 1234', '(028) 3822 1234', '028****1234'],
  ['0769-87654321', '0769-87654321', '076****4321'],
  ['0769-87654321 13800000001', '0769-87654321 138****0001', '076****0001'],
  ['0769 8765432 13800000001', '0769 8765432 138****0001', '076****0001'],
  ['3822123', '3822123', '382****'],
  ['', '', ''],
])('of %s a mobile number alone is masked as %s, any number as %s', (phone, mobile, any) => {
  expect([maskMobile(phone), maskMobile(mobile), maskPhone(phone)]).toEqual([mobile, mobile, any])
})
