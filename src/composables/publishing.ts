import type { PageHandle } from '@/platform/pages/usePage'
import { present } from '@/platform/sheets/present'
import { sleep } from '@/platform/sleep'
import { toast } from '@/platform/toast'
import { myAuth } from '@/utils/script/auth'
import { apiOf } from '@/utils/script/table'

/** What comes of a new record. */
export interface Published {
  /** tells of points earned */
  jifen?: string
}

/** Tells of points earned, over whatever screen is open. */
export async function showPoints(text: string) {
  const tip = present(() => import('@/components/sheet/PointsTip.vue'), { text }, { stays: true })
  await sleep(1500)
  tip.close()
}

/** The end of publishing: the server's word, then the edition's mine tab or another `home` with a screen of the user's own on it. */
export function finishPublish(
  form: PageHandle,
  { msg, data }: { msg: string, data?: Published },
  path: string,
  { delay = 1500, home = form.international ? '/en_pages/en_app?index=4' : '/pages/index/mine' } = {},
) {
  toast(msg)
  if (data?.jifen)
    showPoints(data.jifen)
  return form.endForm(path, delay, home)
}

/** Offers WeChat notices about what has been published to who has none yet. */
export async function offerNotices(page: PageHandle, state: 'order' | 'joinus') {
  const { data } = await apiOf(myAuth).getpushAndsms()
  if (data.openid1 === '')
    page.togo('/packageManage/wx-news/wx-news', { state })
}
