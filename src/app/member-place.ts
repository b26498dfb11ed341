import { isSet } from './values'
import { getCache, setCache } from './cache'

/** The member's position and choices, sent along by every shop list. */
export interface LocationCache {
  latitude?: number | string
  longitude?: number | string
  area?: string
  address?: string
  mendian_id?: number | string
  mendian_name?: string
  mendian_isinit?: number | string
  mendian_address?: string
  mendian_xqname?: string
  mendian_pic?: string
  headimg?: string
  /** The depth of regions that the cart's place is cut to. */
  showlevel?: number | string
  /** Places near the member. */
  poilist?: object[]
  /** The region whose articles the member reads. */
  article_area?: string
  /** The table at which the member dines, the merchant whose it is, 1 for one cart of all, and by its id how many sit there. */
  tableid?: number | string
  tablebid?: number | string
  tableshared?: number | string
  [headcount: `${number}_renshu`]: number | string | undefined
}

export function getLocationCache(): LocationCache
export function getLocationCache<Field extends keyof LocationCache>(
  field: Field,
): NonNullable<LocationCache[Field]> | ''
export function getLocationCache(field?: keyof LocationCache) {
  const record = (getCache('locationCache') || {}) as LocationCache
  return field ? (record[field] ?? '') : record
}

export function setLocationCache<Field extends keyof LocationCache>(
  field: Field,
  value: LocationCache[Field],
  minutes = 0,
) {
  setLocationCacheData({ ...getLocationCache(), [field]: value }, minutes)
}

export function setLocationCacheData(record: LocationCache, minutes = 0) {
  setCache('locationCache', record, minutes)
}

/** Where the member is and which store they have chosen, as shop lists send it. */
export function memberPlace() {
  const { latitude = '', longitude = '', area = '', mendian_id } = getLocationCache()
  return { latitude, longitude: isSet(latitude) ? longitude : '', area, mendian_id: mendian_id || 0 }
}
