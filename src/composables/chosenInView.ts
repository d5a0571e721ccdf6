import type { Ref } from 'vue'
import { watch } from 'vue'

/** In a row that scrolls sideways the chosen entry may stand further along than the screen is wide. */
export function useChosenInView(row: Readonly<Ref<HTMLElement | null>>, chosen: Ref<number>) {
  function centre() {
    const entry = row.value?.children[chosen.value] as HTMLElement | undefined
    if (entry)
      row.value!.scrollLeft = entry.offsetLeft + (entry.offsetWidth - row.value!.clientWidth) / 2
  }
  // Measured before the screen is whole, it would have to be laid out twice.
  watch([row, chosen], () => requestAnimationFrame(centre), { flush: 'post' })
}
