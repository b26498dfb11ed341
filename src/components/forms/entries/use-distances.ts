import { isSet, placeFinder } from '@/app'
import type { Loose } from '@/records/loose'

/** How far the places of records are comes with a second answer, once the phone knows where it is; nobody waits for it. */
export function useDistances(reload: () => Promise<void>) {
  /** Sent with each question. */
  const place = { latitude: '' as Loose, longitude: '' as Loose }
  const findPlace = placeFinder()
  let isLocating = false

  async function locate() {
    if (isLocating || isSet(place.latitude)) return
    isLocating = true
    const found = await findPlace()
    if (found) {
      Object.assign(place, { latitude: found.latitude, longitude: found.longitude })
      await reload()
    }
    isLocating = false
  }
  return { place, locate }
}
