import { fromGcj } from './coordinates'
import { platform } from './device'

/** Opens the phone's dialler with the number; the member places the call. */
export function callPhone(text: string) {
  location.href = `tel:${numberIn(text)}`
}

/** The first number of a text that may hold several; its extension is dialled after a pause. */
export function numberIn(text: string): string {
  const numbers = text
    .normalize('NFKC')
    // Blanks also stand within a number: they part those that are whole.
    .replace(/(\d[\d-]{6,})[\s,]+(?=\d[\d-]{6})/g, '$1/')
    .split(/[/、;或]/)
  const first = numbers.find((part) => /\d/.test(part)) ?? ''
  return first.replace(/(转|分机|ext)+/i, ',').replace(/[^\d+*#,-]/g, '')
}

/** Leaves for the phone's browser or a payment app. */
export function openInSystem(address = '') {
  if (/^(https?|weixin|alipays?):/i.test(address)) window.open(address, '_blank', 'noopener')
}

export interface Place {
  /** gcj02, as everywhere in the app. */
  latitude: number
  longitude: number
  name?: string
  address?: string
}

/** Shows a point in the phone's map, from where it can be navigated to. */
export function showPlace({ latitude, longitude, name = '', address = '' }: Place, zoom = 13) {
  const label = encodeURIComponent(name || address)
  if (platform() === 'android') {
    location.href = `geo:${latitude},${longitude}?q=${latitude},${longitude}(${label})&z=${zoom}`
  } else if (platform() === 'ios') {
    location.href = `https://maps.apple.com/?ll=${latitude},${longitude}&q=${label}&z=${zoom}`
  } else {
    const [lat, lng] = fromGcj(latitude, longitude)
    const point = `mlat=${lat}&mlon=${lng}#map=${zoom + 2}/${lat}/${lng}`
    window.open(`https://www.openstreetmap.org/?${point}`, '_blank', 'noopener')
  }
}
