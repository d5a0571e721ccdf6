import { topSheet } from './sheets/overlays'
import { toast } from './toast'

/** Puts a text on the clipboard and tells of it; false when the system refuses. */
export async function copy(text: string, told: string): Promise<boolean> {
  try {
    await navigator.clipboard.writeText(text)
  }
  catch {
    if (!copySelected(text))
      return false
  }
  toast(told)
  return true
}

/** Also works on a page without https, where the clipboard is closed to scripts. */
function copySelected(text: string) {
  const field = document.createElement('textarea')
  field.value = text
  // An open sheet keeps the focus.
  const place = topSheet() ?? document.body
  place.append(field)
  field.select()
  const done = document.execCommand('copy')
  field.remove()
  return done
}
