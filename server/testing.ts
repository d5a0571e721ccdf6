import type { Platform } from './platform'
import type { Reply } from './replies'

type Api = (path: string, fields?: Record<string, string | number | File>) => Promise<Reply & { data?: any }>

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

/** The seeded user with this number, signed in by password: 1, 2 or 3. */
export async function signIn(platform: Platform, number: number) {
  const { data } = await client(platform)('login/inpass', { phone: `1380000000${number}`, password: `korvane${number}`, push_client_id: `phone-${number}` })
  return { api: client(platform, data.token.token), id: data.id as number, token: data.token.token as string }
}
