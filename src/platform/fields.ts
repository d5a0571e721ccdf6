let settle = () => {}

/** Shows the field that holds this, and at it what it lacks. Gives the function that takes this back; so does the next call. */
export function pointTo(name?: PropertyKey, reason = '') {
  settle()
  const held = document.querySelector<HTMLElement>(`.page-top [data-field~="${String(name)}"]`)
  const field = held?.closest<HTMLElement>('.van-field') ?? held
  if (field) {
    field.dataset.lacks = ''
    field.style.setProperty('--lacks', JSON.stringify(reason))
    field.scrollIntoView({ behavior: 'smooth', block: 'nearest' })
  }
  return settle = () => void delete field?.dataset.lacks
}
