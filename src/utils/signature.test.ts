/*
 * Signs a phone number as the app does and hands it to the server's own check, which must refuse
 * the same signature for another number.
 */
import { expect, it } from 'vitest'
import { needSignature } from '../../server/signature'
import { signature } from './signature'

it('is what the server accepts for this phone alone', () => {
  const signed = signature('13800138000')
  expect(() => needSignature('13800138000', signed)).not.toThrow()
  expect(() => needSignature('13800138001', signed)).toThrow()
})
