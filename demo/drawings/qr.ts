import { renderSVG } from 'uqr'

/** The address of a picture that holds `text` as a QR code. */
export function qrPicture(text: string): string {
  return `/qr/${encodeURIComponent(text)}.svg`
}

export function drawQr(path: string): string {
  return renderSVG(decodeURIComponent(path.replace(/\.svg$/, '')))
}
