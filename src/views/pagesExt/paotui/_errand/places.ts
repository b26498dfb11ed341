import { isRefused, type Answer } from '@/app'
import type { AddressRecord, FoundAddress } from '@/records/address'
import type { ErrandOrder } from '@/records/errand'
import type { Loose } from '@/records/loose'

/** Where the rider of an errand fetches something, and where it is brought. */
export type End = 'take' | 'send'

export const endWords: Record<End, string> = { take: '取件地址', send: '收件地址' }

/** The server and its links number the ends. */
export const endNumbers: Record<End, number> = { take: 11, send: 12 }

/** What is known of such an end. */
export interface ErrandPlace {
  /** Of the address book; 0 while only the point is known, and nobody there. */
  id: Loose
  /** Region and street. */
  area: string
  address: string
  name: string
  tel: string
  longitude: Loose
  latitude: Loose
}

export const noPlace: ErrandPlace = {
  id: 0,
  area: '',
  address: '',
  name: '',
  tel: '',
  longitude: '',
  latitude: '',
}

export const unknownPlace = '没有找到这个位置的地址'

/** The place that it has found; nobody is known there. */
export function foundPlace(answer: Answer<FoundAddress>): ErrandPlace | undefined {
  const { data } = answer
  if (!data || isRefused(answer, '1')) return undefined
  const { address: area, formatted_addresses: address, latitude, longitude } = data
  return { ...noPlace, area, address, latitude, longitude }
}

/** Somebody of the address book. */
export function placeFrom(record: AddressRecord): ErrandPlace {
  const { id, name, tel, area, address, latitude = '', longitude = '' } = record
  return { id, name, tel, area, address, latitude, longitude }
}

/** One end of an order, whose fields stand in the order itself. */
export function placeOf(order: ErrandOrder, end: End): ErrandPlace {
  const fields = Object.keys(noPlace).map((key) => [key, order[`${end}_${key}`] ?? ''])
  return Object.fromEntries(fields) as ErrandPlace
}

/** What the page that asks for an address hands back. */
export interface ChosenAddress {
  end: End
  place: ErrandPlace
}
