let clearHint = () => {}

/** Shows the field that holds this, and at it what it lacks. Gives the function that takes this back; so does the next call. */
export function pointTo(name?: PropertyKey, reason = '') {
  clearHint()
  // A sheet may have a field of the same name as the form under it.
  const held = [...document.querySelectorAll<HTMLElement>(`.page-top [data-field~="${String(name)}"]`)].findLast(({ offsetParent }) => offsetParent)
  const field = held?.closest<HTMLElement>('.van-field') ?? held
  if (field) {
    field.dataset.lacks = ''
    field.style.setProperty('--lacks', JSON.stringify(reason))
    field.scrollIntoView({ behavior: 'smooth', block: 'nearest' })
  }
  if (import.meta.env.DEV && name && !field)
    console.warn(`No field shows what "${String(name)}" lacks: give it a data-field.`)
  return clearHint = () => void delete field?.dataset.lacks
}
