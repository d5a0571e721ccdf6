import { existsSync } from 'node:fs'
import { fileURLToPath } from 'node:url'
import { VantResolver } from '@vant/auto-import-resolver'
import vue from '@vitejs/plugin-vue'
import pxToRem from 'postcss-pxtorem'
import UnoCSS from 'unocss/vite'
import AutoImport from 'unplugin-auto-import/vite'
import Components from 'unplugin-vue-components/vite'
import { defineConfig } from 'vite'
import { compressed } from './build/compressed.ts'
import { documentData } from './build/documentData.ts'
import { fieldNames } from './build/fieldNames.ts'
import { firstScreen } from './build/firstScreen.ts'
import { kitStyles } from './build/kitStyles.ts'
import project from './package.json' with { type: 'json' }

/** What nearly every screen needs is found by its name, as components are. */
const common = {
  'vue': ['computed', 'nextTick', 'onBeforeUnmount', 'onMounted', 'onUnmounted', 'reactive', 'ref', 'shallowRef', 'toRef', 'useTemplateRef', 'watch'],
  '@/platform/pages/usePage': ['usePage'],
  '@/composables/api': ['useApi'],
  '@/composables/detail': ['useDetail'],
  '@/composables/edition': ['useEdition'],
  '@/composables/pagedList': ['usePagedList'],
  '@/composables/sending': ['useSending'],
}

/** Files of src/ as a pattern. One that has been renamed would silently be split in another way. */
function files(...names: string[]) {
  for (const name of names) {
    if (!['', '.ts', '.vue'].some(ending => existsSync(fileURLToPath(new URL(`src/${name}${ending}`, import.meta.url)))))
      throw new Error(`codeSplitting names src/${name}, which isn't there`)
  }
  return `src.(?:${names.join('|').replaceAll('/', '.')})`
}

/** What screens share, but for what forms add to it. */
const forForms = files('components/form', ...['countdown', 'publishing', 'rules', 'steps', 'submit', 'upload'].map(name => `composables/${name}`), 'platform/fields', 'platform/phone/pictures', 'utils/signature')

export default defineConfig({
  resolve: {
    alias: [
      { find: '@', replacement: fileURLToPath(new URL('./src', import.meta.url)) },
      // the one for phones that aren't new
      { find: /^pdfjs-dist$/, replacement: 'pdfjs-dist/legacy/build/pdf.mjs' },
      // by the names that `optimizeDeps` finds them under
      { find: /^(vant\/es\/.+\/style\/index)$/, replacement: '$1.mjs' },
    ],
  },
  plugins: [
    vue({ template: { compilerOptions: { nodeTransforms: [fieldNames] } } }),
    kitStyles(),
    firstScreen(),
    compressed(),
    documentData(),
    UnoCSS(),
    AutoImport({ imports: [common], dts: 'src/imports.d.ts' }),
    Components({ dirs: ['src/components'], resolvers: [VantResolver()], dts: 'src/components.d.ts' }),
  ],
  // Found one by one while screens open, these would reload the page each time.
  optimizeDeps: { include: [...Object.keys(project.dependencies), 'vant/es', 'vant/es/*/style/index.mjs'] },
  build: {
    license: { fileName: 'licenses/packages.txt' },
    // the oldest phones that it runs on
    target: ['safari15.4', 'chrome99'],
    rolldownOptions: {
      checks: { bundlerTimings: false },
      // The kit's definitions do nothing until they are used.
      treeshake: { manualPureFunctions: ['defineComponent', 'createNamespace', 'withInstall'] },
      // A slow network pays for each file, a slow phone for each line: one file has what every start needs, one what
      // screens share, one what forms add to it, and a feature's pieces stay with it.
      output: {
        codeSplitting: {
          groups: [
            { name: 'start', tags: ['$initial'], priority: 2 },
            { name: 'html', test: new RegExp(`dompurify|${files('components/record/RichText', 'utils/html')}`), priority: 1 },
            { name: 'pages', test: /src.pages.index.[a-z]/ },
            { name: 'en_pages', test: /src.en_pages/ },
            { name: 'shared', test: new RegExp(`node_modules.@?vant.(?!es.(?:cell|field|form|picker))|(?!${forForms})src.(?:components|composables|platform|utils)`), minShareCount: 12, priority: 1 },
            { name: 'fields', test: /vant.es.(?:cell|field)/, priority: 1 },
            { name: 'forms', test: /vant.es.(?:form|picker)|src.(?:components.form|composables)/, minShareCount: 12 },
          ],
        },
      },
    },
  },
  worker: { format: 'es', rolldownOptions: { checks: { bundlerTimings: false } } },
  css: {
    postcss: {
      // Sizes are written for a screen 375 px wide; a tenth of it is the root font size.
      plugins: [pxToRem({ rootValue: 37.5, propList: ['*'], minPixelValue: 1.1 })],
    },
  },
})
