import type { Platform } from '../../platform'
import QRCode from 'qrcode'
import { ok } from '../../replies'

/** Codes on posters, which lead to a page of the app. */
export function share({ api }: Platform) {
  api(['qrcode', 'Enqrcode'], {
    qrcodes: async ({ fields: { page }, origin }) =>
      ok(await QRCode.toDataURL(`${origin}/#/${page.replace(/^\//, '')}`, { margin: 1, width: 320 })),
  })
}
