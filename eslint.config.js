import antfu from '@antfu/eslint-config'

export default antfu({
  vue: true,
  typescript: true,
  markdown: false,
  jsonc: false,
  yaml: false,
  toml: false,
  ignores: ['public'],
}, {
  // Only the platform knows where the app runs; `main.ts` starts it there.
  files: ['src/**'],
  ignores: ['src/main.ts', 'src/platform/**', '**/*.test.ts', '**/testing.ts'],
  rules: {
    'no-restricted-globals': ['error', 'global', 'globalThis', 'self', 'window', 'document', 'navigator', 'location', 'history', 'localStorage', 'sessionStorage', 'indexedDB', 'fetch', 'XMLHttpRequest', 'WebSocket'],
  },
})
