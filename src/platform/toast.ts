import type { ToastOptions } from 'vant'
import type { Missing } from './lost'
import { closeToast, showToast } from 'vant'
import { watch } from 'vue'
import { whenIdle } from './idle'
import { underWay } from './lost'
import { pageStack } from './pages/pageStack'
import { say } from './pages/usePage'
import { NoAnswer } from './request'
import { present } from './sheets/present'
import 'vant/es/toast/style'

/** Makes screen readers read toasts out: they show in a live region, and aren't dialogs, as the kit says. */
const toastOptions = { teleport: '#told', role: 'none', tabindex: undefined } as ToastOptions

/** What a tap asks for has been answered or given up by then. */
const PATIENCE = 20_000

let loading = false
let shown = ''
/** until when nothing covers the text that is shown, but what answers a tap */
let reserved = 0
// A new window wouldn't show it.
underWay.push(() => Date.now() < reserved + 2000)
/** No text has been shown since the last tap. */
let tapped = false
/** when the screen on top was tapped */
const taps = { first: Infinity, last: 0 }

function noteTap() {
  tapped = true
  taps.last = Date.now()
  taps.first = Math.min(taps.first, taps.last)
}
document.addEventListener('click', noteTap, true)
// The last letter may send by itself, and so does the keyboard's own button.
addEventListener('input', noteTap, true)
watch(() => pageStack.top, () => taps.first = Infinity, { flush: 'sync' })

/** A short text that doesn't block the screen. One that stands longer than usual was unexpected: what comes next lets it be read first. */
export function toast(message: string, duration = 2000) {
  if (!message)
    return
  const wait = tapped ? 0 : reserved - Date.now()
  if (wait > 0) {
    if (message !== shown)
      setTimeout(toast, wait, message, duration)
    return
  }
  shown = message
  reserved = Date.now() + duration - 2000
  tapped = false
  loading = false
  // The kit counts a text's time from its first showing unless something has changed.
  showToast({ ...toastOptions, position: 'top', message, duration: duration + Math.random(), wordBreak: 'normal' })
}

export const tellOffline = () => toast(say('网络不给力，请重试', 'No connection. Please try again'))

/** Tells who has tapped for it why nothing came, unless they have left the screen or read something else since. What was asked before the first tap there nobody has tapped for. */
export function tellInVain(failure: NoAnswer | Missing) {
  if (!tapped || taps.first > failure.askedAt || Date.now() - taps.last > PATIENCE)
    return
  if (failure instanceof NoAnswer)
    tellOffline()
  else
    toast(say('暂时无法打开，请稍后再试', 'This can\'t be opened right now. Please try again later'))
}

/** The app has one loading indicator; every request that ends hides it. */
export function showLoading(message = say('请求中...', 'Loading...'), mask = true) {
  // What nobody has tapped for, as a screen's own reload, covers no text.
  if (Date.now() < reserved + (tapped ? 0 : 2000))
    return
  loading = true
  showToast({ teleport: '#app', type: 'loading', message, duration: 0, forbidClick: mask, onClose: () => loading = false })
}

export function hideLoading() {
  if (loading)
    closeToast()
}

export interface Question {
  /** where it says more than that there is something to think of */
  title?: string
  message: string
  confirmText?: string
  cancelText?: string
  /** what is done on a yes; the question stays until that has succeeded */
  action?: () => Promise<unknown>
}

const loadQuestion = () => import('./sheets/Question.vue')

/** Loads the dialog early: offline it couldn't be. */
export const prepareQuestions = () => whenIdle(() => loadQuestion().catch(() => {}))

const openQuestions = new Set<string>()

/** A question with two answers; undefined when it's closed without one. The same one isn't asked twice at a time. */
export async function confirm(question: Question): Promise<boolean | undefined> {
  const { message } = question
  if (openQuestions.has(message))
    return
  openQuestions.add(message)
  return present<boolean>(loadQuestion, question).answered.finally(() => openQuestions.delete(message))
}
