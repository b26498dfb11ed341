import { getLocationCache } from './cache'

/** Where the member is and which store they have chosen, as shop lists send it. */
export function memberPlace() {
  const { latitude = '', longitude = '', area = '', mendian_id } = getLocationCache()
  return { latitude, longitude: latitude && longitude, area, mendian_id: mendian_id || 0 }
}
