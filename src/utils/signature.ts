import { sha256 } from '@noble/hashes/sha2.js'
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js'

/** What the server wants to see with every request for an SMS code, and with the check of that code. */
export function signature(phone: string): string {
  // A browser's own hash needs https, which a machine in the same network doesn't have.
  const day = new Date().toISOString().slice(0, 10)
  return bytesToHex(sha256(utf8ToBytes(`${phone}|${day}|korvane`))).slice(0, 32)
}
