import antfu from '@antfu/eslint-config'

export default antfu({
  vue: true,
  typescript: true,
  markdown: false,
  jsonc: false,
  yaml: false,
  toml: false,
  ignores: ['public'],
})
