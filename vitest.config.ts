import { defineConfig } from 'vitest/config'

export default defineConfig({
  test: {
    // A busy machine takes its time.
    testTimeout: 20_000,
    projects: [
      {
        extends: './vite.config.ts',
        test: {
          name: 'app',
          include: ['src/**/*.test.ts'],
          environment: 'happy-dom',
          // its modules load style sheets
          server: { deps: { inline: ['vant'] } },
        },
      },
      // Each test makes a platform of its own, so that the files can share the modules.
      { test: { name: 'server', include: ['server/**/*.test.ts'], isolate: false } },
    ],
  },
})
