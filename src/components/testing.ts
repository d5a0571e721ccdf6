import type { Component } from 'vue'
import { expect, onTestFinished, vi } from 'vitest'
import { createApp, h, nextTick } from 'vue'
import { isInternational } from '@/platform/edition'
import { Intent } from '@/platform/pages/intent'
import { pageKey } from '@/platform/pages/usePage'

/** Shows a component on a page until the test ends, and waits for what it loads. */
export async function show(component: Component, props: object, path = '/') {
  const app = createApp(() => h(component, props))
  app.provide(pageKey, { path, entry: {}, intent: new Intent(), query: {}, international: isInternational(path), events: { show: new Set(), hide: new Set() } } as any)
  app.mount(document.body.appendChild(document.createElement('div')))
  onTestFinished(() => app.unmount())
  await vi.dynamicImportSettled()
}

/** Taps texts one after the other, of equal ones the last; the empty text is what lies beside a sheet. */
export async function tap(...texts: string[]) {
  for (const text of texts) {
    const found = [...document.querySelectorAll<HTMLElement>('button, li, a, .van-overlay')].filter(element => element.textContent!.trim() === text)
    expect(found, text).not.toHaveLength(0)
    found.at(-1)!.click()
    await nextTick()
    await nextTick()
  }
}
