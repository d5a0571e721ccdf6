const DOUBLE = 400

/** The last tap */
let last: Pick<MouseEvent, 'timeStamp' | 'clientX' | 'clientY'> = { timeStamp: -DOUBLE, clientX: 0, clientY: 0 }
addEventListener('click', event => last = event, true)

/** To call when a page or sheet comes or goes: the second tap of a double tap must not hit what lies there now. */
export function guardTap() {
  const left = last.timeStamp + DOUBLE - new Event('').timeStamp
  if (left <= 0)
    return
  const guard = document.createElement('div')
  guard.className = 'tap-guard'
  Object.assign(guard.style, { left: `${last.clientX}px`, top: `${last.clientY}px` })
  document.body.append(guard)
  setTimeout(() => guard.remove(), left)
}
