/** No server has answered, or none that can tell. Who has tapped for it reads that where nobody catches it. */
export class NoAnswer extends Error {
  override name = 'NoAnswer'
  /** `timedOut`: it has waited in vain, as it would again */
  constructor(readonly timedOut = false, readonly askedAt = Date.now()) {
    super()
  }
}

export interface HttpRequest {
  url: string
  method?: 'GET' | 'POST'
  headers?: Record<string, string>
  body?: BodyInit
  cache?: RequestCache
  timeout: number
}

interface HttpReply {
  status: number
  text: string
}

/** Sends a request; every HTTP status is a reply. */
export async function send({ url, method = 'GET', headers, body, cache, timeout }: HttpRequest): Promise<HttpReply> {
  const askedAt = Date.now()
  const patience = new AbortController()
  const timer = setTimeout(() => patience.abort(), timeout)
  try {
    const response = await fetch(url, { method, headers, body, cache, signal: patience.signal })
    return { status: response.status, text: await response.text() }
  }
  catch {
    throw new NoAnswer(patience.signal.aborted, askedAt)
  }
  finally {
    clearTimeout(timer)
  }
}
