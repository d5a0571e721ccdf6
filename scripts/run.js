// `node scripts/run.js start` and `node scripts/run.js test` work on a fresh clone: they install what is missing.
import { spawn } from 'node:child_process'
import { once } from 'node:events'
import { existsSync, statSync } from 'node:fs'
import { createServer } from 'node:net'
import { homedir, platform } from 'node:os'
import { join } from 'node:path'
import process from 'node:process'
import { fileURLToPath } from 'node:url'

process.chdir(fileURLToPath(new URL('..', import.meta.url)))
const windows = platform() === 'win32'

function run(command, args, env = {}) {
  const child = spawn(command, args, { stdio: 'inherit', shell: windows, env: { ...process.env, ...env } })
  const pass = signal => child.kill(signal)
  process.on('SIGINT', pass).on('SIGTERM', pass)
  return new Promise((resolve) => {
    child.on('error', () => resolve(1))
    child.on('exit', (code, signal) => {
      if (signal)
        process.exit(1)
      process.off('SIGINT', pass).off('SIGTERM', pass)
      resolve(code)
    })
  })
}

async function need(...command) {
  const code = await run(command[0], command.slice(1))
  if (code)
    process.exit(code)
}

/** A taken port is told before anything is installed or built. The server listens in the same way. */
async function needPorts() {
  const { PORT = 5173, SOCKET_PORT = 8282, HOST } = process.env
  const servers = []
  for (const port of [SOCKET_PORT, PORT]) {
    for (const host of HOST ? [HOST] : ['127.0.0.1', '::1']) {
      const server = createServer().listen(Number(port), host)
      servers.push(server)
      await once(server, 'listening').catch(({ code }) => {
        // Whatever else is wrong, the server tells.
        if (code !== 'EADDRINUSE')
          return
        process.stderr.write(`Port ${port} is taken. Choose others: PORT=5180 SOCKET_PORT=8290 npm start\n`)
        process.exit(1)
      })
    }
  }
  servers.forEach(server => server.close())
}

async function installPackages() {
  const installed = 'node_modules/.package-lock.json'
  if (!existsSync(installed) || statSync(installed).mtimeMs < statSync('package-lock.json').mtimeMs)
    await need('npm', 'ci', '--no-audit', '--no-fund')
}

function findChromium() {
  // The first has no window to draw, and costs a third.
  const names = ['chromium-headless-shell', 'chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome', 'chrome.exe']
  const onPath = (process.env.PATH ?? '').split(windows ? ';' : ':').flatMap(folder => names.map(name => join(folder, name)))
  return [
    process.env.CHROME_PATH,
    ...onPath,
    '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
    '/Applications/Chromium.app/Contents/MacOS/Chromium',
    join(homedir(), 'Applications/Google Chrome.app/Contents/MacOS/Google Chrome'),
    'C:\\Program Files\\Google\\Chrome\\Application\\chrome.exe',
    'C:\\Program Files (x86)\\Google\\Chrome\\Application\\chrome.exe',
  ].find(path => path && existsSync(path))
}

/** The browser's path; empty when the test runner has its own. */
async function installChromium() {
  const found = findChromium()
  if (found)
    return found
  if (existsSync('/etc/debian_version') && process.getuid() === 0) {
    await run('apt-get', ['update', '-qq'])
    if (!await run('apt-get', ['install', '-y', '-qq', 'chromium-headless-shell'], { DEBIAN_FRONTEND: 'noninteractive' }))
      return findChromium()
  }
  await need('npx', 'playwright', 'install', 'chromium')
  return ''
}

const tasks = {
  async start() {
    await needPorts()
    await installPackages()
    await need('npx', 'vite', 'build', '--logLevel', 'warn')
    return run(process.execPath, ['--import', 'tsx', 'server/start.ts'])
  },

  /** The app as it is being written: a change shows at once. */
  async dev() {
    await needPorts()
    await installPackages()
    return run(process.execPath, ['--import', 'tsx', 'server/start.ts', '--dev'])
  },

  /** All tests, or those in files whose paths hold one of these texts. */
  async test(...files) {
    await installPackages()
    const chosen = files.length ? [...files, '--pass-with-no-tests'] : []
    // Only the flows need a browser and the built app.
    const units = run('npx', ['vitest', 'run', ...chosen])
    const [CHROMIUM] = await Promise.all([installChromium(), need('npx', 'vite', 'build', '--logLevel', 'warn')])
    const flows = await run('npx', ['playwright', 'test', ...chosen], { CHROMIUM })
    return await units || flows
  },
}

process.exitCode = await tasks[process.argv[2]](...process.argv.slice(3))
