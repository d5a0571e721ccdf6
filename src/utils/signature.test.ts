import { expect, it } from 'vitest'
import { isSigned } from '../../server/signature'
import { signature } from './signature'

it('is what the server accepts for this phone alone', () => {
  const signed = signature('13800138000')
  expect(isSigned('13800138000', signed)).toBe(true)
  expect(isSigned('13800138001', signed)).toBe(false)
})
