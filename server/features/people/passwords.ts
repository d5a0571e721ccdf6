import { Buffer } from 'node:buffer'
import { randomBytes, scryptSync, timingSafeEqual } from 'node:crypto'

export function hash(password: string, salt = randomBytes(16).toString('hex')): string {
  return `${salt}:${scryptSync(password, salt, 32).toString('hex')}`
}

export function fits(password: string, hashed: string): boolean {
  return !!hashed && timingSafeEqual(Buffer.from(hash(password, hashed.split(':')[0])), Buffer.from(hashed))
}
