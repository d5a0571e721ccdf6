import { createApp } from 'vue'
import App from './App.vue'
import { Missing } from './platform/lost'
import { TakenBack } from './platform/pages/intent'
import { privacyConsent } from './platform/privacy'
import { NoAnswer } from './platform/request'
import { tellInVain } from './platform/toast'
import { Refused } from './utils/script/client'
import './platform/input/doubleTap'
import './platform/input/keys'
import './platform/input/translated'
import './platform/base.css'
import 'virtual:uno.css'

const app = createApp(App)

/** Requests that end without success need no catching: the screen keeps its state, and a tap that has found no server says so. */
function endsQuietly(e: unknown) {
  if (e instanceof NoAnswer || e instanceof Missing)
    tellInVain(e)
  return [NoAnswer, Refused, TakenBack].some(quiet => e instanceof quiet)
}

app.config.errorHandler = (e) => {
  if (!endsQuietly(e))
    console.error(e)
}
window.addEventListener('unhandledrejection', (event) => {
  if (endsQuietly(event.reason))
    event.preventDefault()
})

if (!('ontouchstart' in window))
  import('./platform/input/mouse')

/** The oldest phones must learn first what `inert` is. */
const learned = 'inert' in HTMLElement.prototype || import('wicg-inert').catch(() => {})

// Nothing starts before the user has agreed.
privacyConsent().then(() => learned).then(() => app.mount('#app'))
