import { apiOf, ask, get } from '@/utils/script/table'

/** Refused while a version is under store review; `data` is that version. */
export const shenheStatus = get<string>('/api/v3.center/shenheStatus', 'reply')

/** What both editions ask of the Chinese one. */
export const common = apiOf({
  /** The picture of the code that opens a screen; `page` is its path with the query. */
  qrcodes: ask<string>('/api/v3.qrcode/qrcodes', 'reply'),
})
