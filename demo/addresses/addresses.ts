import type { Fields } from '../ask'
import type { Member } from '../members'

/** A member's address as the server sends it. Kind 1 is a point on the map. */
export interface Address extends Fields {
  id: number
  type: 0 | 1
  name: string
  tel: string
  area: string
  address: string
  latitude: number | ''
  longitude: number | ''
  isdefault: 0 | 1
}

const books = new Map<Member, Address[]>()
let last = 0

/** Every new member of the demo has one address of each kind. */
export function addressesOf(member: Member): Address[] {
  const known = books.get(member)
  if (known) return known
  const book: Address[] = []
  books.set(member, book)
  const person = { name: '林晓夏', tel: member.tel }
  saveAddress(member, { ...person, type: 0, area: '浙江省,杭州市,西湖区', address: '文三路 478 号 3 幢 501' })
  saveAddress(member, {
    ...person,
    type: 1,
    area: '浙江省杭州市上城区湖滨街道',
    address: '平海路 53 号 2 单元 202',
    latitude: 30.2535,
    longitude: 120.1642,
  })
  return book
}

export function defaultAddress(member: Member, type: number): Address | undefined {
  const ofKind = addressesOf(member).filter((address) => address.type === type)
  return ofKind.find(({ isdefault }) => isdefault) ?? ofKind[0]
}

export function makeDefault(member: Member, id: number): boolean {
  const book = addressesOf(member)
  const chosen = book.find((address) => address.id === id)
  if (!chosen) return false
  for (const address of book) if (address.type === chosen.type) address.isdefault = address.id === id ? 1 : 0
  return true
}

export function removeAddress(member: Member, id: number) {
  const book = addressesOf(member)
  book.splice(0, Infinity, ...book.filter((address) => address.id !== id))
}

/** Adds an address, or replaces the one with the given id; a new one becomes the default of its kind. */
export function saveAddress(member: Member, entry: Fields, id = 0): Address {
  const book = addressesOf(member)
  const [province = '', city = '', district = ''] = String(entry.area).split(',')
  const saved: Address = {
    id: id || ++last,
    type: Number(entry.type) === 1 ? 1 : 0,
    name: entry.name,
    tel: entry.tel,
    company: entry.company ?? '',
    area: entry.area,
    address: entry.address,
    ...(city && { province, city, district }),
    latitude: Number(entry.latitude) || '',
    longitude: Number(entry.longitude) || '',
    isdefault: 0,
  }
  const place = book.findIndex((address) => address.id === id)
  if (place < 0) book.unshift(saved)
  else book[place] = { ...saved, isdefault: book[place].isdefault }
  if (place < 0) makeDefault(member, saved.id)
  return saved
}
