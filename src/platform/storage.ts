/** The phone's key-value store. A key that holds nothing reads as the empty text. */
export const storage = {
  get(key: string): any {
    const text = localStorage.getItem(key)
    return text === null ? '' : JSON.parse(text)
  },
  set(key: string, value: unknown) {
    localStorage.setItem(key, JSON.stringify(value ?? ''))
  },
  remove(key: string) {
    localStorage.removeItem(key)
  },
  /** Another window of the app has written something. */
  onChange(listener: () => void) {
    window.addEventListener('storage', listener)
  },
}
