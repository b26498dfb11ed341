import { clearStored, readStored, removeStored, writeStored } from '@/phone/storage'
import { isNull } from './checks'

/** A lifetime in minutes slides: every read that finds the value alive starts it anew. */
export function setCache(key: string, value: unknown, minutes: number | string = 0) {
  const lifetime = (parseInt(String(minutes)) || 0) * 60000
  if (lifetime > 0) {
    writeStored(key + '_expiretime_second', lifetime)
    writeStored(key + '_expiretime', Date.now() + lifetime)
  }
  writeStored(key, value)
}

export function getCache(key: string): unknown {
  const value = readStored(key)
  if (!value) return value
  const expiry = readStored(key + '_expiretime')
  if (!expiry) return value
  if (Number(expiry) < Date.now()) {
    removeCache(key)
    return ''
  }
  writeStored(key + '_expiretime', Date.now() + Number(readStored(key + '_expiretime_second')))
  return value
}

/** Without a key the whole storage goes, the session included. */
export function removeCache(key?: string) {
  if (!key || isNull(key)) return clearStored()
  removeStored(key)
  removeStored(key + '_expiretime')
}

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
  /** The table at which the member dines, the merchant whose it is, and by its id how many sit there. */
  tableid?: number | string
  tablebid?: number | string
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
