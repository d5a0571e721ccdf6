import { computed, onScopeDispose, reactive, ref } from 'vue'

const SECONDS = 60

/** When the countdowns that outlive their screen end. */
const endings = new Map<string, number>()

/**
 * The wait until another SMS code can be asked for.
 * `texts`: before the first code, while it runs with X for the seconds left, and after it.
 * With a `name` it runs on when the screen closes, and the screen finds it again.
 */
export function useCountdown([before, running, after]: readonly [before: string, running: string, after: string], name?: string) {
  const left = ref(0)
  const started = ref(false)
  let timer: ReturnType<typeof setInterval>

  function follow(end: number) {
    clearInterval(timer)
    // Read from the clock: a phone stops its timers in the background.
    const read = () => left.value = Math.max(0, Math.ceil((end - Date.now()) / 1000))
    started.value = read() > 0
    timer = setInterval(() => read() || clearInterval(timer), 200)
  }

  function start() {
    const end = Date.now() + SECONDS * 1000
    if (name)
      endings.set(name, end)
    follow(end)
  }

  follow(endings.get(name ?? '') ?? 0)
  onScopeDispose(() => clearInterval(timer))

  return reactive({
    /** seconds left; 0 when a code can be asked for */
    left,
    text: computed(() => left.value ? running.replace('X', String(left.value)) : started.value ? after : before),
    start,
  })
}
