/** Reports each time the app comes to the foreground, or leaves it. */
export function onForeground(listener: (inFront: boolean) => void) {
  document.addEventListener('visibilitychange', () => listener(!document.hidden))
}
