import { isOn, isSet, same, toNumber } from '@/app'
import { metresBetween } from '@/app/geo'
import { isErrand } from '@/components/orders/delivery-tracking/delivery'
import type { JobRecord } from '@/records/job'

/** How much time there is until the customer expects it; `late` says that there is none. `now` is the server's clock, 0 unknown. */
export function timeWords(
  { yujitime, leftminute }: JobRecord,
  now: number,
  late: (minutes: number) => string,
): string {
  const left = now && toNumber(yujitime) ? Math.trunc((toNumber(yujitime) - now) / 60) : toNumber(leftminute)
  return left > 0 ? `${left}分钟内 送达` : late(Math.abs(left))
}

/** From here to the customer, with one decimal, in metres up to a kilometre; "" when a place is unknown. */
export function distanceText(
  here: { latitude: number; longitude: number } | undefined,
  { latitude2, longitude2 }: JobRecord,
): string {
  const metres = metresBetween(here?.latitude, here?.longitude, latitude2, longitude2)
  if (metres === undefined) return ''
  return metres > 1000 ? `${(metres / 1000).toFixed(1)}km` : `${metres.toFixed(1)}m`
}

/** What answers with jobs say of the server's clock. */
export interface JobClock {
  nowtime?: number | string
  /** New jobs can be taken only after a while. */
  isdelayed?: number | string
}

/** How far the server's clock is in front, in seconds. */
export const aheadOf = ({ nowtime }: JobClock) => (isSet(nowtime) ? toNumber(nowtime) - Date.now() / 1000 : 0)

/**
 * When a job can be taken, in Unix seconds by the phone's clock: 0 when it can be already, Infinity when nobody knows.
 * `ahead` tells how far the server's clock is in front, where jobs are held back for a while.
 */
export function opensAt({ isqd, createtime, delayedtime }: JobRecord, ahead: number | undefined): number {
  if (isOn(isqd)) return 0
  return ahead === undefined ? Infinity : toNumber(createtime) + 60 * toNumber(delayedtime) - ahead
}

/** With its places in it, where they stand only beside the people there. */
export function placed<Job extends JobRecord>(job: Job): Job {
  const { longitude, latitude, longitude2, latitude2, binfo, orderinfo } = job
  return {
    ...job,
    longitude: isSet(longitude) ? longitude : binfo?.longitude,
    latitude: isSet(latitude) ? latitude : binfo?.latitude,
    longitude2: isSet(longitude2) ? longitude2 : orderinfo?.longitude,
    latitude2: isSet(latitude2) ? latitude2 : orderinfo?.latitude,
  }
}

/** Words that name both ends of the way: an errand has neither merchant nor customer there. */
export const namingEnds = (job: JobRecord, words: string) =>
  isErrand(job) ? words.replace('商家', '取件地').replace(/顾客|用户/, '收件地') : words

/** Nobody has taken it yet. */
export const isOpen = ({ status }: JobRecord) => same(status, 0)

/** Who can be called, by the words of the button. Before a job is taken nobody is bothered. */
export function phonesOf(job: JobRecord, people: Record<string, string | undefined>): [string, string][] {
  if (isOpen(job)) return []
  return Object.entries(people).filter((entry): entry is [string, string] => !!entry[1])
}

/** Work on a car is done where the car stands: nobody goes to the merchant. */
export const isAtCar = ({ orderinfo }: JobRecord) => toNumber(orderinfo?.protype) > 0

export const isHomeVisit = ({ fwtype }: JobRecord) => same(fwtype, 2)

export const leadsToCustomer = (job: JobRecord) => isAtCar(job) || isHomeVisit(job)
