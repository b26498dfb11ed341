import type { AddressRecord } from '@/records/address'
import type { Ask, Fields } from '../ask'
import type { Member } from '../members'
import { ofMember } from '../records'

/** Kind 0 is chosen by region, kind 1 is a point on the map. */
export interface Address extends AddressRecord {
  type: 0 | 1
  latitude: number | ''
  longitude: number | ''
  isdefault: 0 | 1
}

export const addresses = ofMember<Address>(({ tel }) => [
  {
    ...read({
      type: 1,
      name: '林晓夏',
      tel,
      area: '浙江省杭州市上城区湖滨街道',
      address: '平海路 53 号 2 单元 202',
      latitude: 30.2535,
      longitude: 120.1642,
    }),
    isdefault: 1,
  },
  {
    ...read({
      type: 0,
      name: '林晓夏',
      tel,
      area: '浙江省,杭州市,西湖区',
      address: '文三路 478 号 3 幢 501',
    }),
    isdefault: 0,
  },
])

function read({ type, name, tel, company = '', area, address, latitude, longitude, ...more }: Fields) {
  const { product_thali_student_name, product_thali_school } = more
  const pupil = product_thali_student_name ? { product_thali_student_name, product_thali_school } : {}
  const [province = '', city = '', district = ''] = String(area).split(',')
  return {
    type: Number(type) === 1 ? 1 : 0,
    name,
    tel,
    company,
    area,
    address,
    ...(city && { province, city, district }),
    latitude: Number(latitude) || '',
    longitude: Number(longitude) || '',
    ...pupil,
  } satisfies Partial<Address>
}

export function defaultAddress(member: Member, kind: number): Address | undefined {
  const ofKind = addresses.of(member).rows.filter(({ type }) => type === kind)
  return ofKind.find(({ isdefault }) => isdefault) ?? ofKind[0]
}

export function makeDefault(ask: Ask, wanted: unknown) {
  const own = addresses.of(ask)
  const chosen = own.find(wanted, '地址不存在')
  for (const row of own.rows) row.isdefault = row === chosen ? 1 : 0
}

/**
 * Adds an address, or replaces the one with `addressid`; a new one becomes the default. Answers its id.
 */
export function saveAddress(ask: Ask): number {
  const { addressid } = ask.data
  const own = addresses.of(ask)
  if (Number(addressid)) return own.change(addressid, read(ask.data)).id as number
  const { id } = own.add({ ...read(ask.data), isdefault: 0 })
  makeDefault(ask, id)
  return id as number
}
