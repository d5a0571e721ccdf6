import type { UploadRequest } from '@/utils/script/client'
import { usePage } from '@/platform/pages'
import { toast } from '@/platform/toast'
import { Refused } from '@/utils/script/client'
import { enhttp } from '@/utils/script/enhttp'
import { http } from '@/utils/script/http'

/** Sends a file in this page's edition and gives its path on the server. */
export function useUpload() {
  const client = usePage().international ? enhttp : http

  return async (file: Blob, request: Partial<UploadRequest> = {}): Promise<string> => {
    const reply = await client.upload({ url: '/api/v3.auth.center/upload', ...request, file })
    if (reply.code !== 200) {
      toast(reply.msg)
      throw new Refused(reply)
    }
    return reply.data.url
  }
}
