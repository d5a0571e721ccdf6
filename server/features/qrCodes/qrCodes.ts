import type { Platform } from '../../platform'
import QRCode from 'qrcode'
import { no, ok } from '../../replies'

/** Codes on posters, which lead to a page of the app. */
export function qrCodes({ api }: Platform) {
  api(['qrcode', 'Enqrcode'], {
    qrcodes: ({ fields: { page }, origin }) =>
      QRCode.toDataURL(`${origin}/#/${page.replace(/^\//, '')}`, { margin: 1, width: 320 })
        .then(code => ok(code), () => no(400, ['内容过长，无法生成二维码', 'This is too long for a QR code'])),
  })
}
