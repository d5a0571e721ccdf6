/*
 * Checks which socket address the settings derive from the platform's address; the page's own port
 * counts only for its own origin.
 */
import { afterEach, expect, it, vi } from 'vitest'

afterEach(() => vi.unstubAllEnvs())

it.each([
  [undefined, 'ws://localhost:5810'],
  ['https://platform.example', 'wss://platform.example:8282'],
  ['http://platform.example:8080/korvane', 'ws://platform.example:8282'],
])('finds the socket of the platform at %s', async (address, socketUrl) => {
  vi.stubEnv('VITE_BASE_URL', address)
  // Settings are computed at import, so a cached module would keep the previous address.
  vi.resetModules()
  document.head.innerHTML = '<meta name="socket-port" content="5810">'
  expect((await import('./settings')).settings.socketUrl).toBe(socketUrl)
})
