/*
 * Yields a POST response's server-sent events one by one. The caller and a silence timer abort
 * through the same controller, so a flag records which of them did.
 */
import { EventSourceParserStream } from 'eventsource-parser/stream'
import { TakenBack } from './pages/intent'
import { NoAnswer } from './request'

/** Whoever says nothing for so long has gone. */
const SILENCE = 30_000

/** Posts a question; its answer comes in events, until its reader aborts it. */
export async function* eventStream(url: string, body: Record<string, string>, stream: AbortController) {
  let timer = 0
  let silent = false
  function wait() {
    clearTimeout(timer)
    timer = window.setTimeout(() => {
      silent = true
      stream.abort()
    }, SILENCE)
  }

  try {
    wait()
    const response = await fetch(url, { method: 'POST', body: new URLSearchParams(body), signal: stream.signal })
    if (!response.ok || !response.body)
      throw new NoAnswer()
    const events = response.body.pipeThrough(new TextDecoderStream()).pipeThrough(new EventSourceParserStream()).getReader()
    for (let next = await events.read(); !next.done; next = await events.read()) {
      // The limit runs between events, not over the whole answer: one every 20 seconds can go on
      // indefinitely.
      wait()
      yield next.value
    }
  }
  catch {
    throw stream.signal.aborted && !silent ? new TakenBack() : new NoAnswer()
  }
  finally {
    // Also runs when the caller leaves its loop early; a timer left over would still abort the
    // controller.
    clearTimeout(timer)
  }
}
