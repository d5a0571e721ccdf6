import { version } from '../../package.json'

type SystemName = 'android' | 'ios' | 'web' | 'weixin'

const names: SystemName[] = ['android', 'ios', 'web', 'weixin']

/** The address says which system the app runs on (`?system=ios`); the window keeps it. */
function detect(): SystemName {
  const asked = new URLSearchParams(location.search).get('system') as SystemName
  if (names.includes(asked))
    sessionStorage.setItem('system', asked)
  return (sessionStorage.getItem('system') as SystemName | null) ?? 'web'
}

export const system = {
  name: detect(),
  /** the app's version, as the store knows it */
  version,
}

/** On a larger canvas an iPhone draws nothing. */
export const canvasPixels = 16_777_216

export function networkType(): 'none' | 'unknown' {
  return navigator.onLine ? 'unknown' : 'none'
}

/** A browser closes only windows that a script has opened; any other is left empty. */
export function exitApp() {
  window.close()
  location.replace('about:blank')
}
