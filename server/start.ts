import type { Context } from 'hono'
import type { Server } from 'node:http'
import type { AddressInfo } from 'node:net'
import type { Options } from './platform'
import { readFile } from 'node:fs/promises'
import { createServer } from 'node:http'
import { Server as Listener } from 'node:net'
import { networkInterfaces } from 'node:os'
import { resolve } from 'node:path'
import process from 'node:process'
import { fileURLToPath } from 'node:url'
import { getRequestListener } from '@hono/node-server'
import { serveStatic } from '@hono/node-server/serve-static'
import { Hono } from 'hono'
import { compress } from 'hono/compress'
import { createPlatform } from './createPlatform'
import * as features from './features'
import { socket } from './socket'

const root = fileURLToPath(new URL('..', import.meta.url))
const ofPlatform = /^\/(?:api|upload|local|timthumb\.php)(?:[/?]|$)/

interface ServeOptions {
  /** 0 takes any free port */
  port: number
  socketPort: number
  /** lets other machines in: an address of this one, 0.0.0.0 for all */
  host?: string
  /** the folder of the built app; without it the app is built while it is used */
  dist?: string
  options?: Partial<Options>
}

/** Serves all that the app needs on this machine: the platform's API, files and socket, and the app itself. */
export async function serve({ port, socketPort, host, dist, options }: ServeOptions) {
  const [web, sockets] = [createServer(), createServer()]
  const closeSockets = await listen(sockets, socketPort, host)
  const closeWeb = await listen(web, port, host).catch((error) => {
    closeSockets()
    throw error
  })
  const ports = { web: portOf(web), socket: portOf(sockets) }

  const platform = createPlatform(features, options)
  const connections = platform.use(socket).open(sockets)
  const answer = getRequestListener(platform.web.fetch)

  // The app asks its own page where the socket listens.
  const page = (html: string) => html.replace(/(<meta name="socket-port" content=")\d*/, `$1${ports.socket}`)
  const app = dist ? builtApp(dist, page) : appInDevelopment(web, page)
  web.on('request', async (request, response) => {
    try {
      await (ofPlatform.test(request.url!) ? answer : (await app).answer)(request, response)
    }
    catch {
      // In development not every address can be read.
      response.destroy()
    }
  })
  await app

  return {
    platform,
    origin: `http://localhost:${ports.web}`,
    socketPort: ports.socket,
    async close() {
      closeWeb()
      closeSockets()
      connections.clients.forEach(client => client.terminate())
      await (await app).close()
    },
  }
}

/** Listens on both addresses of this machine, so that neither name leads to somebody else's server; or on another `host`. */
async function listen(server: Server, port: number, host?: string) {
  // with the options of an HTTP server's own connections
  const second = new Listener({ allowHalfOpen: true, noDelay: true }, connection => server.emit('connection', connection))
  // A connection isn't closed under the next request of who has paused for a moment.
  server.keepAliveTimeout = 60_000
  const close = () => {
    server.closeAllConnections()
    server.close()
    second.close()
  }

  await start(server, port, host ?? '127.0.0.1')
  if (host)
    return close
  await start(second, portOf(server), '::1').catch((error: NodeJS.ErrnoException) => {
    // A machine without IPv6 has only the first.
    if (error.code !== 'EADDRINUSE')
      return
    close()
    throw error
  })
  return close
}

function start(server: Listener, port: number, host: string) {
  return new Promise<void>((resolve, reject) => void server.once('error', reject).listen(port, host, resolve))
}

function portOf(server: Server) {
  return (server.address() as AddressInfo).port
}

async function appInDevelopment(web: Server, page: (html: string) => string) {
  const { createServer } = await import('vite')
  const vite = await createServer({
    root,
    // two servers at once would spoil each other's
    cacheDir: resolve(root, `node_modules/.vite/${portOf(web)}`),
    server: { middlewareMode: true, hmr: { server: web } },
    plugins: [{ name: 'socket-port', transformIndexHtml: page }],
  })
  return { answer: vite.middlewares, close: () => vite.close() }
}

async function builtApp(dist: string, page: (html: string) => string) {
  const read = async () => page(await readFile(resolve(dist, 'index.html'), 'utf8'))
  let index = await read()
  // The names of built files change with what is in them.
  const keep = (path: string, c: Context) => c.header('Cache-Control', path.includes('/assets/') ? 'max-age=31536000, immutable' : 'max-age=600')
  const files = new Hono()
    .use(compress())
    // Read each time, as the app may have been built anew; while that runs, its page isn't there.
    .get('/', async c => c.html(index = await read().catch(() => index)))
    .get('/*', serveStatic({ root: dist, precompressed: true, onFound: keep }))
    .get('/*', c => c.req.header('Accept')?.includes('text/html') ? c.redirect('/#/pages/index/index') : c.notFound())
  return { answer: getRequestListener(files.fetch), close: async () => {} }
}

async function run() {
  const { PORT = 5173, SOCKET_PORT = 8282, HOST, SMS_CODE, ASSISTANT } = process.env
  const { origin } = await serve({
    port: Number(PORT),
    socketPort: Number(SOCKET_PORT),
    host: HOST,
    dist: process.argv.includes('--dev') ? undefined : resolve(root, 'dist'),
    options: { ...SMS_CODE && { smsCode: SMS_CODE }, ...ASSISTANT && { assistant: ASSISTANT as Options['assistant'] } },
  })
  const near = HOST ? Object.values(networkInterfaces()).flat().filter(at => at!.family === 'IPv4' && !at!.internal) : []
  process.stdout.write(`
  Korvane runs at ${origin}${near.map(at => `
  A phone in the same network finds it at http://${at!.address}:${PORT}`).join('')}
  A second person can use ${origin.replace('localhost', '127.0.0.1')} in another window.

  Sign in as    13800000001 / korvane1    with a certified enterprise
                13800000002 / korvane2    trades with the first
                13800000003 / korvane3    without an enterprise
  SMS code      ${SMS_CODE ?? '246810'}
  Push, WeChat  ${origin}/local
`)
}

if (process.argv[1] === fileURLToPath(import.meta.url)) {
  run().catch((error: NodeJS.ErrnoException & { port?: number }) => {
    process.stderr.write(error.code === 'EADDRINUSE'
      ? `Port ${error.port} is taken. Choose others: PORT=5180 SOCKET_PORT=8290 npm start\n`
      : `${error.stack}\n`)
    process.exit(1)
  })
}
