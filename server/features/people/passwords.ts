import type { Platform } from '../../platform'
import type { Person } from '../../sessions'
import { Buffer } from 'node:buffer'
import { randomBytes, scrypt, scryptSync, timingSafeEqual } from 'node:crypto'
import { promisify } from 'node:util'
import { guesses } from '../../guesses'
import { sessions } from '../../sessions'

const derive = promisify<string, string, number, Buffer>(scrypt)
const newSalt = () => randomBytes(16).toString('hex')
const withSalt = (salt: string, key: Buffer) => `${salt}:${key.toString('hex')}`

/** Takes a while on purpose, and lets the platform answer others meanwhile. */
export async function hash(password: string, salt = newSalt()): Promise<string> {
  return withSalt(salt, await derive(password, salt, 32))
}

/** For the seeds: nobody waits yet. */
export function hashSync(password: string, salt = newSalt()): string {
  return withSalt(salt, scryptSync(password, salt, 32))
}

export function passwords({ use }: Platform) {
  const { signOutEverywhere } = use(sessions)
  const tries = guesses()

  return {
    async fits(password: string, { phone, password: hashed }: Person): Promise<boolean> {
      if (!hashed)
        return false
      tries.count(phone)
      const right = timingSafeEqual(Buffer.from(await hash(password, hashed.split(':')[0])), Buffer.from(hashed))
      if (right)
        tries.forget(phone)
      return right
    },
    /** Whoever got in with the one before is out; only the phone with this token stays signed in. */
    renew(person: Person, hashed: string, token?: string) {
      person.password = hashed
      tries.forget(person.phone)
      signOutEverywhere(person.id, token)
    },
  }
}
