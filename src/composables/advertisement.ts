import type { usePage } from '@/platform/pages/usePage'
import { computed, ref } from 'vue'
import { fullUrl } from '@/platform/settings'
import { cache } from '@/utils/script/cache'
import { useEventually } from './eventually'

/** A picture of the platform's that leads somewhere. */
export interface Advertisement {
  local_url: string
  title?: string
  /** a screen, with the text that follows its path */
  open_win?: string
  parameter?: string
  /** a web address, with the number that its page offers to call */
  static_url?: string
  lx_phone?: string
  /** set when it leads to the WeChat mini program */
  open_fn?: string
}

export function withFullPicture<T extends Advertisement>(ad: T): T {
  return { ...ad, local_url: fullUrl(ad.local_url) }
}

/** The slides of a screen; `keptAs` names them on the phone. `slidesExpected`: there are some, or may be in a moment. */
export function useSlides(ask: () => Promise<Advertisement[]>, keptAs?: string) {
  const expected = ref(!keptAs || cache.get(keptAs) === '')
  const slides = useEventually(async () => {
    let found: Advertisement[] = []
    try {
      found = await ask()
    }
    finally {
      expected.value &&= !!found.length
    }
    return found.map(withFullPicture)
  }, keptAs)
  return { slides, slidesExpected: computed(() => slides.value.length > 0 || expected.value) }
}

/** Opens what an advertisement leads to; true when it asks for the mini program instead. */
export function followAd(page: Pick<ReturnType<typeof usePage>, 'jump' | 'togo'>, ad: Advertisement | undefined): boolean {
  if (ad?.open_win)
    page.jump(ad.open_win + (ad.parameter ?? ''))
  else if (ad?.static_url)
    page.togo('/packageJichu/webView/webView', { url: ad.static_url, phone: ad.lx_phone })
  else
    return !!ad?.open_fn
  return false
}
