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
}

/** Lets the member choose a point on the map, beginning at `latitude`, `longitude` or where the phone is. */
export function choosePlace(page: OpenPage, start: { latitude?: unknown; longitude?: unknown } = {}) {
  return page.openDialog<ChosenPlace>(PlaceChooser, start)
}
