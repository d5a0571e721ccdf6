import type { AppEvents } from '@/platform/events'
import { inject } from 'vue'
import { useEvent } from '@/platform/events'
import { pageKey } from '@/platform/pages'
import { stack } from '@/platform/pageStack'

/** Takes what an editor or a chooser hands back, if this page has opened it; also when it has been closed meanwhile. */
export function useAnswer<K extends keyof AppEvents>(name: K, take: (value: AppEvents[K]) => void) {
  const page = inject(pageKey)
  useEvent(name, value => stack.slice(-2).includes(page!) && take(value))
}
