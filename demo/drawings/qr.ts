import { renderSVG } from 'uqr'

/** The address of a picture that holds `text` as a QR code. */
export function qrPicture(text: string): string {
  return `/qr/${encodeURIComponent(text)}.svg`
}

export function drawQr(path: string): string {
  return renderSVG(decodeURIComponent(path.replace(/\.svg$/, '')))
}

/** What the staff scan to hand something over or let somebody in: a kind of order and its code. */
export const staffCode = (type: string, code: unknown, hxnum?: unknown) =>
  qrPicture(`/admin/hexiao/hexiao?type=${type}&co=${code}${hxnum === undefined ? '' : `&hxnum=${hxnum}`}`)
