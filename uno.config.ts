import type { Preset } from 'unocss'
import { defineConfig, presetWind3, transformerDirectives } from 'unocss'
import { presetIconFont } from './build/iconFont.ts'

/** One unit is one pixel of the 375 px wide design: `p-12` is 12 px. Gradients are such as the oldest phones know, too. */
const ownValues: Preset = {
  name: 'own-values',
  postprocess: ({ entries }) => entries.forEach((entry) => {
    if (typeof entry[1] === 'string')
      entry[1] = entry[1].replace(/(-?[\d.]+)rem/g, (_, rem) => `${rem * 4}px`).replace(' in oklch', '')
  }),
}

export default defineConfig({
  presets: [presetWind3({ preflight: 'on-demand' }), presetIconFont(), ownValues],
  transformers: [transformerDirectives({ enforce: 'pre' })],
  theme: {
    /** The app's text sizes bring their line heights. */
    fontSize: {
      12: ['12px', '18px'],
      14: ['14px', '22px'],
      16: ['16px', '24px'],
      18: ['18px', '26px'],
      24: ['24px', '32px'],
    },
    colors: {
      accent: '#F2270C',
      /** `accent`, unless a part of the app has a colour of its own */
      primary: 'var(--van-primary-color)',
      /** red on `tint`: `accent` is too light there to be read */
      deep: '#c81c05',
      tint: '#ffece7',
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
    /** a ground that begins in light red */
    dawn: 'bg-[linear-gradient(#ffdcd2,#f5f5f5_240px)]',
    /** a red ground of a poster, for white words */
    blaze: 'bg-[linear-gradient(160deg,#f2270c,#ff7a45)]',

    /** names a card, a sheet, a part of a screen */
    title: 'text-16 font-600',
    /** names the record that a screen shows */
    heading: 'text-18 font-600',
    /** names a whole screen that has no title bar, or a form */
    headline: 'text-24 font-600',
    /** what is good to know: a time, a count, a hint */
    note: 'text-12 text-faint',
    /** a word on a ground of its own; `tag text-deep bg-tint` is red, `tag inline py-3` stands in a clamped text, which iPhones would cut early for a box */
    tag: 'inline-block flex-none whitespace-nowrap rounded-4 bg-ground px-6 text-12 text-soft font-400 leading-20',
    /** one of several that can be chosen */
    chip: 'border border-ground rounded-full bg-ground px-14 py-6 text-14 text-soft [&[aria-checked=true]]:border-primary [&[aria-checked=true]]:bg-white [&[aria-checked=true]]:text-primary',
    /** lies over the last lines of what a picture has no room for */
    fading: 'absolute inset-x-0 bottom-0 from-white to-white/0 bg-gradient-to-t',

    /** somebody's words within a card */
    quote: 'whitespace-pre-line rounded-12 bg-ground px-12 py-8 text-14 text-soft',

    /** scrolls a conversation, and counts from its end */
    talk: 'flex flex-col-reverse overflow-x-hidden overflow-y-auto overscroll-contain [overflow-anchor:none]',

    /** red words that lead somewhere: lighter ones are too faint to read */
    link: 'text-primary font-500',
    /** a button that is only an icon */
    tap: 'h-44 w-44 center flex-none',
    /** a round button over the content; it needs a place where no text lies at first sight */
    floating: 'h-48 w-48 center rounded-full bg-white shadow-[0_4px_16px_rgb(0_0_0/14%)]',
    /** a small button that takes taps around it too, where no other is near */
    near: 'relative after:absolute after:-inset-x-4 after:-inset-y-10 after:content-empty',
  },
})
