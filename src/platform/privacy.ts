import { createApp } from 'vue'
import { bringEventually } from './lost'
import { shareUrl } from './settings'
import { closeSplash } from './splash'
import { storage } from './storage'
import { system } from './system'

const KEY = 'phone.privacyConsent'
const VERSION = '1'

/** On Android the consent comes before the app starts, until it has been given once; elsewhere the app asks. */
export async function privacyConsent() {
  if (system.name !== 'android' || storage.get(KEY) === VERSION)
    return
  const { default: PrivacyPrompt } = await bringEventually(() => import('./PrivacyPrompt.vue'))
  await new Promise<void>((resolve) => {
    const prompt = createApp(PrivacyPrompt, {
      lastTitle: '确认提示',
      onAccept() {
        prompt.unmount()
        resolve()
      },
      // a window of its own, which is no Android and so can be read before the consent
      onRead: (path: string) => window.open(shareUrl(path), '_blank', 'noopener'),
    })
    closeSplash()
    prompt.mount('#app')
  })
  storage.set(KEY, VERSION)
}
