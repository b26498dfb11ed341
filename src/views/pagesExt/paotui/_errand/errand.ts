import { filled, hasPlace, same, toNumber, type Fault } from '@/app'
import { endWords, noPlace, type End, type ErrandPlace } from './places'
import type { Loose } from '@/records/loose'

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
  /** In kilos, as typed. */
  weight: string
  tip_fee: string
  remark: string
}

const tipOf = ({ tip_fee }: Errand) => Math.max(0, toNumber(tip_fee))

/** The end where the customer is; the pin on the map chooses it. */
export const ownEnd = ({ btntype }: Errand): End => (same(btntype, 1) ? 'take' : 'send')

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
    weight: toNumber(weight),
    tip_fee: tipOf(errand),
    ...time,
  }
}

/** Both ends need somebody whom the rider can call, as only saved addresses have. */
export function faultOf(errand: Errand): Fault {
  const missing = (['take', 'send'] as const).find((end) => !Number(errand[end].id) || !hasPlace(errand[end]))
  if (missing) return `请完善${endWords[missing]}`
  return !(toNumber(errand.weight) > 0) && '请填写物品重量'
}

/** The errand as the server takes it. */
export function orderOf(errand: Errand) {
  const { take, send, time, ...others } = errand
  return {
    ...others,
    weight: toNumber(errand.weight),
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
