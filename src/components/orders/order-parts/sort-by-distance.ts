import { getDistance } from '@/app/geo'
import type { PickupStore } from '@/records/line-order'

/** The stores with their distance from the member, the nearest first; those without a place last. */
export function sortByDistance(stores: PickupStore[], from: { latitude: number; longitude: number }) {
  const far = (store: PickupStore) => Number(store.juli || Infinity)
  return stores
    .map((store) => ({
      ...store,
      juli: getDistance(from.latitude, from.longitude, store.latitude, store.longitude),
    }))
    .sort((a, b) => far(a) - far(b) || 0)
}
