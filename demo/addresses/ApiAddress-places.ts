import { pageOf, type Ask } from '../ask'
import { nearestFirst } from '../merchants/distance'
import { knownPlaces } from './known-places'

/** Places near the member, of a region or with a word in their name. */
export function places(ask: Ask) {
  const { keyword = '', area = '' } = ask.data
  const found = knownPlaces.filter((place) => place.name.includes(keyword) && place.area.startsWith(area))
  return { status: 1, data: pageOf(nearestFirst(found, ask), ask) }
}
