import { reactive, watch } from 'vue'
import { App, isSet, same, thisPage, timeText, today, type Answer, type Fault } from '@/app'
import { agrees } from '@/app/outcome'
import { partySizes } from '@/components/restaurant/party-sizes'
import type { Loose } from '@/records/loose'
import type { Booked, BookingTime, TableBooking } from '@/records/table-booking'

/** What has been entered to book a table, as the phone keeps it: members and staff share it. */
interface BookingEntry {
  /** The chosen time, and its place among the times on offer. */
  chooseTimeStr: string
  chooseTimeIndex: number
  /** The place among the party sizes. */
  nindex: number
  linkman: string
  tel: string
  message: string
}

const key = 'restaurant_booking'
const noEntry: BookingEntry = {
  chooseTimeStr: '',
  chooseTimeIndex: -1,
  nindex: 0,
  linkman: '',
  tel: '',
  message: '',
}

/** The entry outlives its page for so many `minutes` from the last change, but not for another member. */
export function useBookingEntry(minutes: number) {
  const page = thisPage()
  const entry = reactive<BookingEntry>({ ...noEntry })
  const keep = () => App.setCache(key, { ...entry, mid: App.globalData.mid }, minutes)

  function begin() {
    const { mid, ...kept } = (App.getCache(key) || {}) as Partial<BookingEntry> & { mid?: Loose }
    if (!isSet(mid) || same(mid, App.globalData.mid)) Object.assign(entry, kept)
    watch(entry, keep, { flush: 'sync' })
  }
  // Only the first answer tells who the member is.
  watch(() => page.isload, begin, { once: true, flush: 'sync' })

  function clear() {
    Object.assign(entry, noEntry)
    App.removeCache(key)
  }
  return { entry, clear }
}

/** The chosen time, if it is still on offer: it may have been kept long ago, or elsewhere. Without `times` it is a day. */
export function timeOf({ chooseTimeStr }: BookingEntry, times?: BookingTime[]): string {
  const fits = times
    ? times.some(({ value }) => same(value, chooseTimeStr))
    : /^\d+-\d+-\d+$/.test(chooseTimeStr) && chooseTimeStr >= today()
  return fits ? chooseTimeStr : ''
}

/** What the server is told. */
export function bookingOf(entry: BookingEntry, time: string, tableId: unknown, bid: unknown) {
  const { linkman, tel, message, nindex } = entry
  return { linkman, tel, message, time, tableId, bid, renshu: nindex + 1 }
}

export function faultOf({ time, renshu, tableId, linkman, tel }: ReturnType<typeof bookingOf>): Fault {
  if (!time) return '请选择时间'
  if (!partySizes[renshu - 1]) return '请选择人数'
  if (!Number(tableId)) return '请选择餐桌'
  if (!linkman) return '请填写姓名'
  return !tel && '请填写手机号'
}

/** A table isn't kept before its deposit is paid, also where the answer that says so got lost. */
export const bookedWords = ({ msg, payorderid }: Answer<Booked>) =>
  msg || (isSet(payorderid) ? '请支付定金' : '预定成功')

/** Whether a booking of the list is the one that was sent: the same people may book twice. */
export function isBooked(booking: TableBooking, sent: object): boolean {
  const { info } = sent as { info: ReturnType<typeof bookingOf> }
  const [stored, wanted] = [booking.time, info.time].map((time) => timeText(time).replace(/\D/g, ''))
  // The list may tell it with seconds, or without the year.
  const isThen = stored.includes(wanted) || wanted.includes(stored)
  return isThen && agrees(booking, sent, ['linkman', 'tel', 'renshu', 'tableId'])
}
