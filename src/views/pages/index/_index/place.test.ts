/*
 * Checks how the member's place passes between the location cache and the `Place` that the home
 * page holds. `newestPlace` lays the cache over the known place, and `settlePlace` applies the
 * server's answer and writes back what other lists read. The shop's `mode` decides which of these
 * values are kept.
 */
import { beforeEach, expect, it } from 'vitest'
import { App } from '@/app'
import type { HomeAnswer } from '@/records/home'
import { newestPlace, nowhere, settlePlace, shortenArea } from './place'

const answer = (more: object) => ({ pageinfo: { title: '' }, pagecontent: [], ...more }) as HomeAnswer

// The cache outlives a test, so values left by one case would change the next.
beforeEach(() => App.removeCache())

// Only mode 2 with range type 0 cuts the area to two parts; a lone province has fewer than two and
// becomes empty.
it.each([
  ['浙江省,杭州市,西湖区', { mode: '2', loc_range_type: 0 }, '浙江省,杭州市'],
  ['浙江省', { mode: 2, loc_range_type: 0 }, ''],
  ['浙江省,杭州市,西湖区', { mode: 2, loc_range_type: 1 }, '浙江省,杭州市,西湖区'],
  ['浙江省,杭州市,西湖区', {}, '浙江省,杭州市,西湖区'],
])('the area %s of a shop %j becomes "%s"', (area, sysset, kept) => {
  App.setLocationCache('area', area)
  shortenArea(sysset)
  expect(App.getLocationCache('area')).toBe(kept)
})

it('keeps what is known when the cache has nothing newer', () => {
  App.setLocationCache('latitude', 30)
  App.setLocationCache('longitude', 120)
  const known = { ...nowhere, area: '浙江省,杭州市', mendian_id: 3 }
  expect(newestPlace(known)).toEqual({ ...known, latitude: 30, longitude: 120 })
})

it('a store’s shop replaces all that lists go by', () => {
  // An older entry that must be gone afterwards: the store's data replaces the cached location
  // instead of being merged into it.
  App.setLocationCache('poilist', [{}])
  const mendian = { id: 4, name: '湖滨店', address: '小满巷', pic: 'a.png' }
  const place = settlePlace({ ...nowhere, area: '浙江省' }, answer({ sysset: { mode: 3 }, mendian }))
  // `mendian_isinit` is 1 because no coordinates are known and the place had another store, 0.
  const store = { mendian_id: 4, mendian_name: '湖滨店', mendian_isinit: 1 }
  expect(App.getLocationCache()).toEqual({ area: '', address: '', latitude: '', longitude: '', ...store })
  expect(place).toMatchObject({ area: '', mendian_id: 4 })

  // With coordinates known the mark drops to 0, and `mendian_upgrade` adds the store's address to
  // the cache.
  settlePlace(
    { ...place, latitude: 30, longitude: 120 },
    answer({ sysset: { mode: 3 }, mendian, mendian_upgrade: 1 }),
  )
  expect(App.getLocationCache()).toMatchObject({ mendian_isinit: 0, mendian_address: '小满巷' })
})

it('a store that the member has chosen stays chosen, also when the cache has run out', () => {
  App.setLocationCacheData({ mendian_id: 4, mendian_isinit: 0 })
  const shop = answer({ sysset: { mode: 3 }, mendian: { id: 4 } })
  const place = settlePlace(newestPlace(nowhere), shop)
  // The place in memory now is the only record of the choice; settling it again must write the 0
  // back to the cache.
  App.removeCache()
  expect(settlePlace(newestPlace(place), shop)).toMatchObject({ mendian_id: 4, mendian_isinit: 0 })
  expect(App.getLocationCache('mendian_isinit')).toBe(0)
})

it('a merchant’s shop remembers the first merchant, every other shop no store', () => {
  settlePlace(nowhere, answer({ sysset: { mode: 1 }, business: { id: 7 } }))
  // Merchant 8 is ignored, since `select_bid` already holds 7.
  settlePlace(nowhere, answer({ sysset: { mode: 1 }, business: { id: 8 } }))
  expect(App.getCache('select_bid')).toBe(7)
  expect(App.getLocationCache()).toEqual({ mendian_id: 0, mendian_name: '' })
})
