import { showPlace } from '@/phone/outside'
import { error } from './dialogs'
import { toNumber } from './values'

interface Point {
  latitude?: number | string
  longitude?: number | string
}

/** Whether the server knows where it is: offer a map only then. */
export function hasPlace({ latitude, longitude }: Point): boolean {
  return !!toNumber(latitude) && !!toNumber(longitude)
}

/** Opens the phone's map at a place, from where it can be navigated to. */
export function showMap(place: Point & { name?: string; address?: string }) {
  if (!hasPlace(place)) return error('暂无位置信息')
  showPlace({ ...place, latitude: toNumber(place.latitude), longitude: toNumber(place.longitude) })
}
