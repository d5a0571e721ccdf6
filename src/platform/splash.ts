/** The start image stands in index.html, so that it is there before the app is. */
export function closeSplash() {
  document.getElementById('splash')?.remove()
}
