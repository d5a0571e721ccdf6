import type { Pair } from '@/composables/edition'
import { settings } from '@/platform/settings'

/** What readers are told below each article. */
export const rights: Pair[] = [
  [
    `① 凡注明来源为“${settings.operator}”的作品，版权均属于${settings.operator}，转载请注明来源。`,
    `① Works marked with "${settings.operator}" as their source belong to ${settings.operator}. Please credit the source when reprinting.`,
  ],
  [
    '② 凡注明其他来源的作品，均转载自其他媒体，目的在于传递更多信息，并不代表本平台赞同其观点。再次转载时请保留注明的来源。',
    '② Works marked with another source are reprinted from other media for information only. This doesn\'t mean that we endorse them. Please credit that source when reprinting.',
  ],
  [
    '③ 如作品内容侵犯了您的权益，请与我们联系，我们会及时修改或删除。',
    '③ If a work infringes your rights, please contact us. We will correct or remove it promptly.',
  ],
]
