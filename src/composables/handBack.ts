import type { AppEvents } from '@/platform/events'
import type { Page } from '@/platform/pages/page'
import { inject, onMounted } from 'vue'
import { events, useEvent } from '@/platform/events'
import { openAt } from '@/platform/pages/pageStack'
import { pageKey } from '@/platform/pages/usePage'

/** What was handed to a page that a reload has closed: it takes it when it is opened again. */
let waiting: { name: keyof AppEvents, value: any, position: number } | undefined

/** The page that something is handed to just now. */
let receiver: Page | undefined

/** Gives the function by which an editor or a chooser hands something back to the page that has opened it. */
export function useHandBack() {
  const page = inject(pageKey)!
  const below = () => openAt(page.position - 1)
  /** undefined after a reload */
  const opener = below()

  return <K extends keyof AppEvents>(name: K, value: AppEvents[K]) => {
    receiver = below()
    // It has been closed, and another page may stand in its place.
    if (opener && receiver !== opener)
      return
    waiting = receiver ? undefined : { name, value, position: page.position - 1 }
    events.emit(name, value)
  }
}

/** Takes what an editor or a chooser hands back, if this page has opened it; also when it has been closed meanwhile. */
export function useHandedBack<K extends keyof AppEvents>(name: K, take: (value: AppEvents[K]) => void) {
  const page = inject(pageKey)!
  useEvent(name, value => page === receiver && take(value))

  // By then its form holds again what it held before the reload.
  onMounted(() => {
    if (waiting?.name === name && waiting.position === page.position)
      take(waiting.value)
    waiting = undefined
  })
}
