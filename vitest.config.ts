import { defineConfig } from 'vitest/config'

/** A busy machine takes its time. */
const testTimeout = 20_000

export default defineConfig({
  test: {
    projects: [
      {
        extends: './vite.config.ts',
        test: {
          name: 'app',
          include: ['src/**/*.test.ts'],
          environment: 'happy-dom',
          testTimeout,
          // its modules load style sheets
          server: { deps: { inline: ['vant'] } },
        },
      },
      // Each test makes a platform of its own, so that the files can share the modules.
      { test: { name: 'server', include: ['server/**/*.test.ts'], isolate: false, testTimeout } },
    ],
  },
})
