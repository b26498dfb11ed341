import type { Fault } from '@/app/faults'
import { isRefused } from '@/app/refusal'
import type { Answer } from '@/app/request'
import { hasPlace } from '@/app/show-map'
import { filled, same, toNumber } from '@/app/values'
import type { ErrandOrder } from '@/records/errand'

type Loose = number | string

/** One end of an errand's way. */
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

/** Where the rider fetches it, and where it is brought. */
export type End = 'take' | 'send'

export const endWords: Record<End, string> = { take: '取件地址', send: '收件地址' }

/** All empty: at once. */
export interface PickupTime {
  dayVal: string
  hourVal: string
  minuteVal: string
}

export const atOnce: PickupTime = { dayVal: '', hourVal: '', minuteVal: '' }

const atOnceWords = '立即取件'

/** What stands in the three wheels; one of the entries may say "立即取件". */
export function pickupTime([dayVal, hourVal, minuteVal]: string[]): PickupTime {
  return [hourVal, minuteVal].includes(atOnceWords) ? atOnce : { dayVal, hourVal, minuteVal }
}

export function timeWords({ dayVal, hourVal, minuteVal }: PickupTime): string {
  return filled`${dayVal} ${hourVal}:${minuteVal}` || atOnceWords
}

export interface Errand {
  /** 1: something is fetched from the customer, 2: it is brought to them. */
  btntype: 1 | 2
  take: ErrandPlace
  send: ErrandPlace
  time: PickupTime
  name: string
  pic: string
  weight: number
  tip_fee: Loose
  remark: string
}

const tipOf = ({ tip_fee }: Errand) => Math.max(0, toNumber(tip_fee))

/** The end where the customer is; the pin on the map chooses it. */
export function ownEnd({ btntype }: Pick<Errand, 'btntype'>): End {
  return same(btntype, 1) ? 'take' : 'send'
}

/** What the price depends on; nothing while an end is missing. */
export function priceKeys(errand: Errand) {
  const { btntype, take, send, weight, time } = errand
  if (!hasPlace(take) || !hasPlace(send)) return undefined
  return {
    btntype,
    take_longitude: take.longitude,
    take_latitude: take.latitude,
    send_longitude: send.longitude,
    send_latitude: send.latitude,
    weight,
    tip_fee: tipOf(errand),
    ...time,
  }
}

/** Both ends need somebody whom the rider can call, as only saved addresses have. */
export function faultOf(errand: Errand): Fault {
  const missing = (['take', 'send'] as const).find((end) => !Number(errand[end].id) || !hasPlace(errand[end]))
  return missing && `请完善${endWords[missing]}`
}

/** The errand as the server takes it. */
export function orderOf(errand: Errand) {
  const { take, send, time, ...others } = errand
  return {
    ...others,
    tip_fee: tipOf(errand),
    ...time,
    ...named('take', take),
    ...named('send', send),
  }
}

function named(end: End, place: ErrandPlace): Record<string, Loose> {
  return Object.fromEntries(
    Object.keys(noPlace).map((key) => [`${end}_${key}`, place[key as keyof ErrandPlace]]),
  )
}

/** What the server answers about a point of the map. */
export interface FoundAddress {
  data?: {
    /** Region and street. */
    address: string
    formatted_addresses: string
    latitude: Loose
    longitude: Loose
  }
}

export const unknownPlace = '没有找到这个位置的地址'

/** The place that it has found; nobody is known there. */
export function foundPlace(answer: Answer<FoundAddress>): ErrandPlace | undefined {
  const { data } = answer
  if (!data || isRefused(answer, '1')) return undefined
  const { address: area, formatted_addresses: address, latitude, longitude } = data
  return { ...noPlace, area, address, latitude, longitude }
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

/** The server and its links number the ends. */
export const endNumbers: Record<End, number> = { take: 11, send: 12 }
