/** Somebody can see the app. */
export const isInFront = () => !document.hidden

/** Reports each time the app comes to the foreground, or leaves it. */
export function onForeground(listener: (inFront: boolean) => void) {
  document.addEventListener('visibilitychange', () => listener(isInFront()))
}
