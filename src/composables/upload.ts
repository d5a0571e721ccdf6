import type { Sending } from './sending'
import type { Page } from '@/platform/pages/page'
import type { UploadRequest } from '@/utils/script/client'
import { computed, inject, shallowReactive } from 'vue'
import { underWay } from '@/platform/lost'
import { pageKey } from '@/platform/pages/usePage'
import { choosePicture, shrinkPicture } from '@/platform/phone/pictures'
import { NoAnswer } from '@/platform/request'
import { tellOffline, toast } from '@/platform/toast'
import { Refused } from '@/utils/script/client'
import { enhttp } from '@/utils/script/enhttp'
import { http } from '@/utils/script/http'
import { useSending } from './sending'

/** The small letters of a drawing or a licence stay readable. */
const PIXELS = 8_000_000

/** For each file on its way, the page that sends it. */
const senders = shallowReactive<Page[]>([])
underWay.push(() => senders.length > 0)

/** The form of this page isn't complete: a file is on its way. */
export function useUploading() {
  const page = inject(pageKey)!
  return computed(() => senders.some(({ form }) => form === page.form))
}

/** Sends a picture in this page's edition and gives its path on the server. */
export function useUpload() {
  const page = inject(pageKey)!
  const client = page.international ? enhttp : http

  return async (file: Blob, request: Partial<UploadRequest> = {}): Promise<string> => {
    senders.push(page)
    try {
      const reply = await client.upload({ url: '/api/v3.auth.center/upload', ...request, file: await shrinkPicture(file, PIXELS) })
      if (reply.code !== 200) {
        toast(reply.msg)
        throw new Refused(reply)
      }
      return reply.data.url
    }
    catch (e) {
      // The form won't show it, wherever its sender is by then.
      if (e instanceof NoAnswer)
        tellOffline()
      throw e
    }
    finally {
      senders.splice(senders.indexOf(page), 1)
    }
  }
}

/** A button that sends a picture which is picked first. Only sending locks it: not every phone tells that its chooser was closed. */
export function usePicture(send: (picture: File) => Promise<unknown>, pick = () => choosePicture({ square: true })) {
  const sending = useSending(send)

  async function choose() {
    const picture = await pick()
    if (picture)
      await sending(picture)
  }
  return Object.defineProperty(choose, 'busy', { get: () => sending.busy }) as Sending
}
