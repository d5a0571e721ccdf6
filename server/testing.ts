import type { Platform } from './platform'
import type { Reply } from './replies'
import { Buffer } from 'node:buffer'
import { createPlatform } from './createPlatform'
import * as features from './features'
import { people } from './features/people/people'
import { sessions } from './sessions'

/** A picture of one dot. */
export const image = new File([Buffer.from('R0lGODdhAQABAPAAAP///wAAACwAAAAAAQABAAACAkQBADs=', 'base64')], 'dot.gif')

export function newPlatform() {
  return createPlatform(features)
}

type Api = (path: string, fields?: Record<string, string | number | File>) => Promise<Reply & { msg: string, data?: any }>

/** Calls the platform's API as the app does, signed in when there is a token. */
export function client(platform: Platform, token = ''): Api {
  return async (path, fields = {}) => {
    const body = new FormData()
    for (const [name, value] of Object.entries(fields))
      body.append(name, value instanceof File ? value : String(value))
    const response = await platform.web.request(`http://localhost/api/v3.${path}`, { method: 'POST', body, headers: token ? { 'Api-Token': token } : {} })
    const text = await response.text()
    return JSON.parse(text.startsWith('{') ? text : text.slice(1))
  }
}

/** What the seeded user with this number signs in with; only some have a password. */
export function accountOf(user: number) {
  return { phone: String(13800000000 + user), password: `korvane${user}`, push_client_id: `phone of ${user}` }
}

/** Signs in anybody, also those who have no password. */
export async function signIn(platform: Platform, id: number) {
  const token = platform.use(sessions).signIn(platform.use(people).get(id), `phone of ${id}`)
  return { api: client(platform, token), id, token }
}
