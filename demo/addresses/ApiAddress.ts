/*
 * Answers for a member's address book and for finding places on the map. Saved addresses are
 * listed, read and stored through `addresses`. `shibie` splits pasted text by means of the region
 * tree, while the last two functions translate between words and coordinates using the known
 * places.
 */
import { refuse, type AnswerOf, type Ask } from '../ask'
import { answersOf, choiceOf } from '../records'
import { isParent } from '../school/schools'
import { nearestFirst } from '../merchants/distance'
import { knownPlaces } from './known-places'
import { addresses, saveAddress } from './addresses'
import { regions, type RegionNode } from './regions'

export function address(ask: Ask): AnswerOf<'ApiAddress/address'> {
  const { type, keyword = '' } = ask.data
  // Name and phone number are joined, so a keyword can match in either. `toSorted` makes a copy
  // and leaves the stored order alone; within the two groups that order stays.
  const data = addresses
    .of(ask)
    .rows.filter(
      (row) => (type === '' || row.type === Number(type)) && `${row.name}${row.tel}`.includes(keyword),
    )
    // The member's own stand above those of others.
    .toSorted((a, b) => Number(!!a.source) - Number(!!b.source))
  return { status: 1, data }
}

export const setdefault = choiceOf(addresses, 'addressid')
export const { del } = answersOf(addresses, 'addressid')

export const addressadd = {
  get(ask: Ask) {
    // Without an id the form starts empty, for a new address.
    const known = ask.data.id ? addresses.of(ask).find(ask.data.id, '地址不存在') : {}
    return { status: 1, data: { ...known, product_thali: isParent(ask.session.member) ? 1 : 0 } }
  },
  post(ask: Ask) {
    const { name, tel, area, address } = ask.data
    // Checked before anything is saved, so an address that lacks one of the four is never stored.
    if (!name || !tel || !area || !address) refuse('请填写完整信息')
    return { status: 1, msg: '保存成功', addressid: saveAddress(ask) }
  },
}

/** Finds a name, a phone number and an address in a text that was pasted. */
export function shibie({ data }: Ask) {
  let text = String(data.addressxx ?? '')
  const phonenum = /1[3-9]\d{9}/.exec(text)?.[0] ?? ''
  // What is recognised gives way to a space, so that it doesn't turn up in the detail and the
  // words beside it stay apart.
  text = text.replace(phonenum, ' ')
  const found: string[] = []
  let level: RegionNode[] | undefined = regions
  // Goes down one level for each region found and stops at the first level where none is. A city
  // without its province is therefore not recognised and stays in the remaining text.
  while (level) {
    const here: RegionNode | undefined = level.find((region) => text.includes(region.text))
    if (here) text = text.replace(here.text, ' ')
    if (here) found.push(here.text)
    level = here?.children
  }
  const [province = '', city = '', county = ''] = found
  // From "小林 文三路 5 号", the person is 小林 and the detail becomes 文三路5号.
  const words = text.split(/[\s,，;；]+/).filter(Boolean)
  // The first word of at most eight characters without digits or signs of a street or building
  // counts as the name.
  const person = words.find((word) => word.length <= 8 && !/[\d路街道巷弄号幢楼室村镇]/.test(word)) ?? ''
  return {
    status: 1,
    province,
    city,
    county,
    person,
    phonenum,
    detail: words.filter((word) => word !== person).join(''),
  }
}

/** The cities around, where nothing nearer is known. */
const cities: Record<string, [latitude: number, longitude: number]> = {
  宁波市: [29.87, 121.55],
  温州市: [27.99, 120.7],
  绍兴市: [30.03, 120.58],
  嘉兴市: [30.75, 120.76],
  湖州市: [30.89, 120.09],
  金华市: [29.08, 119.65],
}

/** A whole address, or a part of one that is known. */
export function addressToZuobiao({ data }: Ask): AnswerOf<'ApiAddress/addressToZuobiao'> {
  const words = String(data.address ?? '').replaceAll(' ', '')
  // Matches in both directions: a long address that contains a place's name, or a fragment of the
  // place's full address.
  const known = knownPlaces.find(
    ({ name, area, address }) =>
      words.includes(name) || `${area}${name}${address}`.replaceAll(',', '').includes(words),
  )
  const city = Object.keys(cities).find((name) => words.includes(name))
  // The centre of a city is used only if no known place matches, since a place is more exact.
  if (city && !known) return { status: 1, latitude: cities[city][0], longitude: cities[city][1] }
  // Empty text is part of every address and would match the first place, so it is ruled out
  // separately.
  if (!words || !known) return { status: 0, msg: '没有找到这个地点' }
  return { status: 1, latitude: known.latitude, longitude: known.longitude }
}

export function getAreaByLocation(ask: Ask): AnswerOf<'ApiAddress/getAreaByLocation'> {
  const { latitude, longitude } = ask.data
  // Within half a degree of this point the nearest place's district is given. At latitude 30.80,
  // 0.53 away, province and city remain but the district is left blank.
  const isNear = Math.abs(latitude - 30.27) < 0.5 && Math.abs(longitude - 120.15) < 0.5
  const [nearest] = nearestFirst(knownPlaces, ask)
  const [province, city, district] = nearest.area.split(',')
  return { status: 1, province, city, district: isNear ? district : '' }
}
