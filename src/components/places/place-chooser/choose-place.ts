import type { OpenPage } from '@/app'
import PlaceChooser from './place-chooser.vue'

/** A point of the map with the words for it. */
export interface ChosenPlace {
  latitude: number
  longitude: number
  /** Province, city and district. */
  address: string
  /** What the member searched for, or "". */
  name: string
  /** What the address was where the map began. */
  before?: string
}

/**
 * The address for a form in which it was written by hand: that stays, unless it came from the map as well, or something
 * was searched for, which says more than the district.
 */
export function addressAt({ address, name, before }: ChosenPlace, written = ''): string {
  if (!name) return written && written !== before ? written : address
  // Who searches for a whole address begins with the city.
  const city = /^.+?[省市区县]/.exec(name)?.[0]
  const start = city ? address.indexOf(city) : -1
  return (start < 0 ? address : address.slice(0, start)) + name
}

/** Lets the member choose a point on the map, beginning at `latitude`, `longitude` or where the phone is. */
export function choosePlace(page: OpenPage, start: { latitude?: unknown; longitude?: unknown } = {}) {
  return page.openDialog<ChosenPlace>(PlaceChooser, start)
}
