import type { Ref } from 'vue'
import { onBeforeUnmount, onMounted, ref } from 'vue'

/** This near to the end, what comes next is waited for. */
const NEAR = 40

/**
 * Keeps what is being read where it is, whatever changes around it. At the end, that is what comes last.
 * The scroller is a reversed column: it counts from its end, so that what is added before needs nothing.
 */
export function useReadingPlace(scroller: Readonly<Ref<HTMLElement | null>>) {
  const atEnd = ref(true)
  let line: { row: Element, top: number } | undefined

  function mark() {
    const box = scroller.value!
    if (!box.clientHeight)
      return
    atEnd.value = box.scrollTop > -NEAR
    const { left, top, width } = box.getBoundingClientRect()
    const row = atEnd.value ? null : document.elementFromPoint(left + width / 2, top + 1)?.closest('p, li')
    line = row ? { row, top: row.getBoundingClientRect().top } : undefined
  }

  function toEnd() {
    line = undefined
    atEnd.value = true
    scroller.value!.scrollTop = 0
  }

  const watcher = new ResizeObserver(() => {
    const box = scroller.value!
    // A covered screen has no size, and comes back as it was.
    if (!box.clientHeight)
      return
    if (atEnd.value)
      toEnd()
    else if (line?.row.isConnected)
      box.scrollTop += line.row.getBoundingClientRect().top - line.top
  })

  onMounted(() => {
    watcher.observe(scroller.value!)
    watcher.observe(scroller.value!.firstElementChild!)
    scroller.value!.addEventListener('scroll', mark, { passive: true })
  })
  onBeforeUnmount(() => watcher.disconnect())

  return { atEnd, toEnd }
}
