/*
 * Mounts the host with a page whose component throws on rendering, and waits for the failure text
 * to appear.
 */
import { expect, it, vi } from 'vitest'
import { createApp, h } from 'vue'
import { createPage } from './page'
import PageHost from './PageHost.vue'

it('a screen that can\'t be drawn says so', async () => {
  const page = createPage(0, '/pages/guide/guide')
  // `createPage` has begun to load the real screen; arriving later, it would replace the broken
  // one set below.
  await vi.dynamicImportSettled()
  page.component = () => {
    throw new Error('broken')
  }
  const root = document.body.appendChild(document.createElement('div'))
  const app = createApp(() => h(PageHost, { page, onTop: true, visible: true }))
  app.config.errorHandler = app.config.warnHandler = () => {}
  app.mount(root)
  await expect.poll(() => root.textContent).toContain('页面没有加载成功')
})
