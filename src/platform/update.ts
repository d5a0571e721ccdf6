import { pageStack } from './pages'
import { send } from './request'

/** A newer build of the app is served under another script name. */
export async function checkUpdate() {
  const running = document.querySelector<HTMLScriptElement>('script[type=module][src^="/assets/"]')?.getAttribute('src')
  if (!running)
    return
  const { status, text } = await send({ url: location.pathname, timeout: 6000 })
  if (status === 200 && text.includes('/assets/') && !text.includes(running))
    pageStack.open('/pages/update/update')
}

export function reload() {
  location.reload()
}
