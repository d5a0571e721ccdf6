/** A page path with its query, as it stands behind the `#` of a web address. */
export type Params = object

/** Appends a query; absent values go as the empty text. */
export function withQuery(path: string, params: Params = {}): string {
  const query = Object.entries(params)
    .map(([key, value]) => `${key}=${encodeURIComponent(String(value === undefined ? '' : value))}`)
    .join('&')
  return query ? path + (path.includes('?') ? '&' : '?') + query : path
}

function decode(text: string) {
  try {
    return decodeURIComponent(text)
  }
  catch {
    return text
  }
}

export function parseAddress(address: string): { path: string, query: Record<string, string> } {
  const [path, ...rest] = address.split('?')
  const query: Record<string, string> = {}
  for (const pair of rest.join('?').split('&').filter(Boolean)) {
    const [key, ...value] = pair.split('=')
    query[key] = decode(value.join('='))
  }
  return { path, query }
}

/** Without a leading "/" an address is relative to the folder of the page that opens it. */
export function resolveAddress(address: string, from: string): string {
  if (address.startsWith('/'))
    return address
  const [path, ...query] = address.split('?')
  const folders = from.split('/').slice(1, -1)
  for (const step of path.split('/')) {
    if (step === '..')
      folders.pop()
    else if (step !== '.')
      folders.push(step)
  }
  return ['', ...folders].join('/') + (query.length ? `?${query.join('?')}` : '')
}
