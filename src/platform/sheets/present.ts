import type { Component } from 'vue'
import { markRaw, shallowReactive, watch } from 'vue'
import { bring } from '../lost'
import { pageStack } from '../pages/pageStack'
import { useSheetFocus } from './sheetFocus'

interface Sheet {
  id: number
  view?: Component
  props: object
  show: boolean
  answer: (value?: any) => void
}

/** What stands over the pages; `PlatformHost` draws it. */
export const sheets = shallowReactive(new Set<Sheet>())

let lastId = 0

/**
 * Shows a component over the pages until it emits `answer`. Closed in another way, it answers undefined; so does
 * another page on top, unless it `stays`. It is loaded when it is first needed, and its root is a popup.
 */
export function present<T>(load: () => Promise<{ default: Component }>, props: object = {}, { stays = false } = {}) {
  const sheet = shallowReactive<Sheet>({ id: ++lastId, props, show: true, answer: () => {} })
  const answered = new Promise<T | undefined>((resolve, reject) => {
    sheet.answer = (value) => {
      sheet.show = false
      resolve(value)
    }
    bring(load).then(({ default: view }) => {
      sheet.view = markRaw(view)
      if (sheet.show) {
        sheets.add(sheet)
        useSheetFocus(() => sheet.show)
      }
    }).catch(reject)
  })
  if (!stays)
    watch(() => pageStack.top, () => sheet.answer(), { once: true })
  return { answered, close: () => sheet.answer() }
}
