import { defineConfig } from 'vitest/config'

/** A busy machine takes its time, also to prepare a test. */
const timeouts = { testTimeout: 20_000, hookTimeout: 20_000 }

export default defineConfig({
  test: {
    projects: [
      {
        extends: './vite.config.ts',
        test: {
          name: 'app',
          include: ['src/**/*.test.ts'],
          environment: 'happy-dom',
          ...timeouts,
          // its modules load style sheets
          server: { deps: { inline: ['vant'] } },
        },
      },
      // Each test makes a platform of its own, so that the files can share the modules.
      { test: { name: 'server', include: ['server/**/*.test.ts'], isolate: false, ...timeouts } },
    ],
  },
})
