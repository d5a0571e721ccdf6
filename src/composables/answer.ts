import type { AppEvents } from '@/platform/events'
import { inject } from 'vue'
import { useEvent } from '@/platform/events'
import { pageKey } from '@/platform/pages'
import { stack } from '@/platform/pageStack'

/** Takes what an editor or a chooser hands back, if this page has opened it. */
export function useAnswer<K extends keyof AppEvents>(name: K, take: (value: AppEvents[K]) => void) {
  const page = inject(pageKey)
  useEvent(name, value => stack.at(-2) === page && take(value))
}
