import type { Ref } from 'vue'
import { watchPostEffect } from 'vue'

/** In a row that scrolls sideways the chosen entry may stand further along than the screen is wide. */
export function useCentred(row: Readonly<Ref<HTMLElement | null>>, chosen: Ref<number>) {
  watchPostEffect(() => {
    const entry = row.value?.children[chosen.value] as HTMLElement | undefined
    if (entry)
      row.value!.scrollLeft = entry.offsetLeft + (entry.offsetWidth - row.value!.clientWidth) / 2
  })
}
