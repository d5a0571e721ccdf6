import { expect, it } from 'vitest'
import { maskCompany } from './mask'

it.each([
  ['东莞市衡栎精密模切有限公司', '东莞市****限公司'],
  ['ABCDEFG', 'ABC****EFG'],
  ['东莞模切工厂', '东****厂'],
  ['自由职业', '自****业'],
  ['华为', '华****为'],
  ['无', '无****'],
  ['', ''],
])('%s is masked as %s, also when the server has done so before', (name, masked) => {
  expect([maskCompany(name), maskCompany(masked)]).toEqual([masked, masked])
})
