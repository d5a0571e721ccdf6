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

/** A question with two answers; a tap outside is none of them. */
export function confirm(options: { title?: string, message: string, confirmText?: string, cancelText?: string }): Promise<boolean> {
  return showConfirmDialog({
    teleport: '#app',
    title: options.title,
    message: options.message,
    confirmButtonText: options.confirmText,
    cancelButtonText: options.cancelText,
  }).then(() => true, () => false)
}
