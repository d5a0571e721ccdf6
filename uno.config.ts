import type { Preset } from 'unocss'
import { defineConfig, presetIcons, presetWind3, transformerDirectives } from 'unocss'

/** One unit is one pixel of the 375 px wide design: `p-12` is 12 px. */
const unitIsPixel: Preset = {
  name: 'unit-is-pixel',
  postprocess: ({ entries }) => entries.forEach((entry) => {
    if (typeof entry[1] === 'string')
      entry[1] = entry[1].replace(/(-?[\d.]+)rem/g, (_, rem) => `${rem * 4}px`)
  }),
}

export default defineConfig({
  presets: [presetWind3({ preflight: 'on-demand' }), presetIcons(), unitIsPixel],
  transformers: [transformerDirectives({ enforce: 'pre' })],
  theme: {
    colors: {
      accent: '#F2270C',
      /** `accent`, unless a part of the app has a colour of its own */
      primary: 'var(--van-primary-color)',
      ink: '#222',
      soft: '#555',
      faint: '#707070',
      line: '#efefef',
      ground: '#f5f5f5',
    },
  },
  shortcuts: {
    center: 'flex items-center justify-center',
    between: 'flex items-center justify-between',
    card: 'bg-white rounded-12 p-12',
    /** a small button that takes taps around it too */
    near: 'relative after:absolute after:-inset-x-4 after:-inset-y-10 after:content-empty',
  },
})
