/*
 * Looks in the page the server gives now for the module script that this page started with, and
 * opens the update screen when it's gone.
 */
import { browserHistory } from './pages/history'
import { pageStack } from './pages/pageStack'
import { send } from './request'

/** A newer build of the app is served under another script name. */
async function isOutdated() {
  const running = document.querySelector<HTMLScriptElement>('script[type=module][src^="/assets/"]')?.getAttribute('src')
  if (!running)
    return false
  const { status, text } = await send({ url: location.pathname, cache: 'no-cache', timeout: 6000 })
  // Another status, or a text without /assets/, counts as no update.
  return status === 200 && text.includes('/assets/') && !text.includes(running)
}

export async function checkUpdate() {
  if (await isOutdated())
    pageStack.open('/pages/update/update')
}

export function reload() {
  browserHistory.reload()
}
