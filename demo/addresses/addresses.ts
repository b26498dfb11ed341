import type { AddressRecord } from '@/records/address'
import type { Ask, Fields } from '../ask'
import type { Member } from '../members'
import { ofMember } from '../records'
import { home } from './receivers'

/** Kind 0 is chosen by region, kind 1 is a point on the map. */
export interface Address extends AddressRecord {
  type: 0 | 1
  latitude: number | ''
  longitude: number | ''
  isdefault: number
  /** It was entered for an errand or a parcel, and may be anybody's. */
  source?: string
}

export const addresses = ofMember<Address>(({ tel }) => [
  {
    ...read({
      type: 1,
      name: '林晓夏',
      tel,
      ...home,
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
  return ofKind.find(({ isdefault }) => isdefault) ?? ofKind.find(({ source }) => !source)
}

/**
 * Adds an address, or replaces the one with `addressid`; a new one of the member's own becomes the default. Answers its
 * id.
 */
export function saveAddress(ask: Ask): number {
  const { addressid, source } = ask.data
  const own = addresses.of(ask)
  if (Number(addressid)) return own.change(addressid, read(ask.data)).id as number
  if (!source) for (const row of own.rows) row.isdefault = 0
  return own.add({ ...read(ask.data), source, isdefault: source ? 0 : 1 }).id as number
}
