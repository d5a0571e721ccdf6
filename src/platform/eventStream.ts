import { EventSourceParserStream } from 'eventsource-parser/stream'
import { NoAnswer } from './request'

/** Posts a question; its answer comes in events, until the signal ends it. */
export async function* eventStream(url: string, body: Record<string, string>, signal: AbortSignal) {
  try {
    const response = await fetch(url, { method: 'POST', body: new URLSearchParams(body), signal })
    if (!response.ok || !response.body)
      throw new NoAnswer()
    const events = response.body.pipeThrough(new TextDecoderStream()).pipeThrough(new EventSourceParserStream()).getReader()
    for (let next = await events.read(); !next.done; next = await events.read())
      yield next.value
  }
  catch {
    throw new NoAnswer()
  }
}
