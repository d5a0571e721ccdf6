import type { ToastOptions } from 'vant'
import { closeToast, showConfirmDialog, showToast } from 'vant'
import 'vant/es/toast/style'
import 'vant/es/dialog/style'

const onScreen: ToastOptions = { teleport: '#app' }

let loading = false

/** A short text that doesn't block the screen. */
export function toast(message: string, duration = 2000) {
  if (!message)
    return
  loading = false
  showToast({ ...onScreen, message, duration, wordBreak: 'normal' })
}

/** The app has one loading indicator; every request that ends hides it. */
export function showLoading(message = '请求中...', mask = true) {
  loading = true
  showToast({ ...onScreen, type: 'loading', message, duration: 0, forbidClick: mask, onClose: () => loading = false })
}

export function hideLoading() {
  if (loading)
    closeToast()
}

interface Question {
  title?: string
  message: string
  confirmText?: string
  cancelText?: string
  /** what is done on a yes; the question stays until that has succeeded */
  action?: () => Promise<unknown>
}

/** A question with two answers; a tap outside takes it away without a yes. */
export function confirm({ title, message, confirmText, cancelText, action }: Question): Promise<boolean> {
  return new Promise((resolve) => {
    showConfirmDialog({
      teleport: '#app',
      title,
      message,
      confirmButtonText: confirmText,
      cancelButtonText: cancelText,
      closeOnClickOverlay: true,
      closeOnPopstate: false,
      beforeClose(answer) {
        if (answer === 'confirm')
          return !action || succeeds(action())
        resolve(false)
        return true
      },
    }).then(() => resolve(true), () => {})
  })
}

function succeeds(work: Promise<unknown>) {
  // The failure itself is left to whoever hears of all of them.
  work.finally()
  return work.then(() => true, () => false)
}
