import process from 'node:process'
import { defineConfig } from '@playwright/test'

/** Flows in a real browser against the built app; each test has a platform server of its own. */
export default defineConfig({
  testDir: 'tests',
  testMatch: '*.spec.ts',
  fullyParallel: true,
  workers: process.env.CI ? '100%' : 4,
  // A flow that needs its second try is reported as flaky.
  retries: process.env.CI ? 1 : 0,
  // A busy machine takes its time. What hangs ends much sooner, at the tap or the text that doesn't come.
  timeout: 180_000,
  expect: { timeout: 15_000 },
  reporter: process.env.CI ? 'dot' : 'list',
  use: {
    actionTimeout: 15_000,
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    locale: 'zh-CN',
    contextOptions: { reducedMotion: 'reduce' },
    launchOptions: {
      executablePath: process.env.CHROMIUM || undefined,
      // Windows wouldn't find the second person's address by itself.
      args: ['--host-resolver-rules=MAP 0.0.0.0 127.0.0.1', '--use-fake-device-for-media-stream', '--use-fake-ui-for-media-stream'],
    },
  },
})
