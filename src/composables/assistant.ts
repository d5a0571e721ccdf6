import { onScopeDispose, reactive, ref } from 'vue'
import { eventStream } from '@/platform/eventStream'
import { settings } from '@/platform/settings'

/** The assistant's answer to one question at a time, as it is being written. */
export function useAssistant() {
  const text = ref('')
  const failed = ref(false)
  /** more of the answer is to come */
  const writing = ref(false)
  let running = new AbortController()
  const stop = () => running.abort()
  onScopeDispose(stop)

  async function ask(message: string) {
    stop()
    running = new AbortController()
    text.value = ''
    failed.value = false
    writing.value = true
    const { signal } = running
    try {
      for await (const { event, data } of eventStream(`${settings.baseUrl}/api/v3.aichat/stream`, { message }, signal)) {
        if (event === 'done')
          break
        if (event === 'text')
          text.value += JSON.parse(data).content ?? ''
      }
    }
    finally {
      if (!signal.aborted) {
        failed.value = !text.value
        writing.value = false
        stop()
      }
    }
  }

  return reactive({ text, failed, writing, ask })
}
