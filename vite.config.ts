import { fileURLToPath } from 'node:url'
import { VantResolver } from '@vant/auto-import-resolver'
import vue from '@vitejs/plugin-vue'
import pxToRem from 'postcss-pxtorem'
import UnoCSS from 'unocss/vite'
import Components from 'unplugin-vue-components/vite'
import { defineConfig } from 'vite'
import { kitFont } from './build/kitFont.ts'
import settings from './package.json' with { type: 'json' }

export default defineConfig({
  resolve: {
    alias: [
      { find: '@', replacement: fileURLToPath(new URL('./src', import.meta.url)) },
      // by the names that `optimizeDeps` finds them under
      { find: /^(vant\/es\/.+\/style\/index)$/, replacement: '$1.mjs' },
    ],
  },
  plugins: [
    vue(),
    kitFont(),
    UnoCSS(),
    Components({ dirs: ['src/components'], resolvers: [VantResolver()], dts: 'src/components.d.ts' }),
  ],
  // Found one by one while screens open, these would reload the page each time.
  optimizeDeps: { include: [...Object.keys(settings.dependencies), 'vant/es', 'vant/es/*/style/index.mjs'] },
  build: {
    rolldownOptions: {
      checks: { bundlerTimings: false },
      // What several screens share is one file: on a slow network each more costs a journey.
      output: { codeSplitting: { groups: [{ name: 'shared', minShareCount: 4 }] } },
    },
  },
  css: {
    postcss: {
      // Sizes are written for a screen 375 px wide; a tenth of it is the root font size.
      plugins: [pxToRem({ rootValue: 37.5, propList: ['*'], minPixelValue: 1.1 })],
    },
  },
})
