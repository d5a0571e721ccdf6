/** The request has ended and brought nothing: no connection, no reply in time, or a sign-out. */
export class NoAnswer extends Error {
  override name = 'NoAnswer'
}

export interface HttpRequest {
  url: string
  method?: 'GET' | 'POST'
  headers?: Record<string, string>
  body?: BodyInit
  timeout: number
}

interface HttpReply {
  status: number
  text: string
}

/** Sends a request; every HTTP status is a reply. */
export async function send({ url, method = 'GET', headers, body, timeout }: HttpRequest): Promise<HttpReply> {
  try {
    const response = await fetch(url, { method, headers, body, signal: AbortSignal.timeout(timeout) })
    return { status: response.status, text: await response.text() }
  }
  catch {
    throw new NoAnswer()
  }
}
