import { createApp } from 'vue'
import App from './App.vue'
import { privacyConsent } from './platform/privacy'
import { isQuietEnd } from './utils/script/table'
import './platform/input/keys'
import './platform/base.css'
import 'virtual:uno.css'

const app = createApp(App)

app.config.errorHandler = (e) => {
  if (!isQuietEnd(e))
    console.error(e)
}
window.addEventListener('unhandledrejection', (event) => {
  if (isQuietEnd(event.reason))
    event.preventDefault()
})

if (!('ontouchstart' in window))
  import('./platform/input/mouse')

/** The oldest phones must learn first what `inert` is. */
const learned = 'inert' in HTMLElement.prototype || import('wicg-inert').catch(() => {})

// Nothing starts before the user has agreed.
privacyConsent().then(() => learned).then(() => app.mount('#app'))
