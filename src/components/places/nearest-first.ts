import { getDistance } from '@/app/geo'
import type { Loose } from '@/records/loose'

interface Spot {
  latitude?: Loose
  longitude?: Loose
}

/** The places nearest to the member first, each with its distance in kilometres; "" and last where nobody knows it. */
export function nearestFirst<Place extends Spot>(
  places: Place[],
  from: Required<Spot>,
): { place: Place; km: string }[] {
  const far = (km: string) => Number(km || Infinity)
  return places
    .map((place) => ({
      place,
      km: getDistance(from.latitude, from.longitude, place.latitude, place.longitude),
    }))
    .sort((a, b) => far(a.km) - far(b.km) || 0)
}
