import { getCache, setCache } from '@/app/cache'
import { launchData } from '@/app/launch-data'
import type { Options } from '@/app/links'
import { getLocationCache, setLocationCache, setLocationCacheData } from '@/app/member-place'
import { isOn, isSet, same } from '@/app/values'
import type { HomeAnswer, SiteSettings } from '@/records/home'

/** For how many minutes the shop's lists go by what the home page has found out. */
const lifetime = 10
const regionsOfAnArea = 2

/** Where the member is and shops, as far as it is known. */
export interface Place {
  latitude: number | string
  longitude: number | string
  /** Province and city joined by a comma. */
  area: string
  address: string
  mendian_id: number | string
  /** 1: the store was found without knowing where the member is. One that they have chosen themselves stays. */
  mendian_isinit: number | string
}

export const nowhere: Place = {
  latitude: '',
  longitude: '',
  area: '',
  address: '',
  mendian_id: 0,
  mendian_isinit: 0,
}

/** What other pages have settled since; what they left open stays. */
export function newestPlace(place: Place): Place {
  const { latitude, longitude, area, address, mendian_id, mendian_isinit = 0 } = getLocationCache()
  return {
    ...place,
    ...(isSet(latitude) && { latitude, longitude }),
    ...(area && { area, address: address ?? '' }),
    ...(isSet(mendian_id) && { mendian_id, mendian_isinit }),
  }
}

/** What the home page asks for. */
export function homeKeys(opt: Options, place: Place) {
  const { id = 0, select_bid, trid = launchData.trid, mode = '' } = opt
  if (select_bid) setCache('select_bid', select_bid)
  const { latitude, longitude, area, mendian_id, mendian_isinit } = place
  const { pid } = launchData
  return {
    id,
    latitude,
    longitude,
    area,
    select_bid: getCache('select_bid'),
    pid,
    mendian_id,
    mendian_isinit,
    trid,
    mode,
  }
}

/** A shop for whole cities does not ask for districts; less than a city is no area. */
export function shortenArea(sysset: SiteSettings = {}) {
  const area = getLocationCache('area')
  if (!area || !same(sysset.mode, 2) || !same(sysset.loc_range_type, 0)) return
  const regions = area.split(',')
  const kept = regions.length < regionsOfAnArea ? '' : regions.slice(0, regionsOfAnArea).join(',')
  setLocationCache('area', kept, lifetime)
}

/** Keeps for the shop's lists what this answer says, and answers where the member is now. */
export function settlePlace(place: Place, answer: HomeAnswer): Place {
  const { sysset, mendian, business } = answer
  if (same(sysset?.mode, 1) && business && !getCache('select_bid')) {
    setCache('select_bid', business.id)
  }
  if (same(sysset?.mode, 2)) return place
  if (!same(sysset?.mode, 3)) {
    setLocationCache('mendian_id', 0)
    setLocationCache('mendian_name', '')
    return place
  }
  const { latitude, longitude } = place
  const here = { ...place, area: '', address: '' }
  if (!mendian) return here
  const isChosen = same(place.mendian_id, mendian.id) && !isOn(place.mendian_isinit)
  const mendian_isinit = (latitude === '' || longitude === '') && !isChosen ? 1 : 0
  const store = {
    area: '',
    address: '',
    latitude,
    longitude,
    mendian_id: mendian.id,
    mendian_name: mendian.name,
    mendian_isinit,
  }
  const community = {
    mendian_address: mendian.address,
    mendian_xqname: mendian.xqname,
    mendian_pic: mendian.pic,
    headimg: mendian.headimg,
  }
  setLocationCacheData(isOn(answer.mendian_upgrade) ? { ...store, ...community } : store, lifetime)
  return { ...here, mendian_id: mendian.id, mendian_isinit }
}
