/*
 * Lets a member order the sending of a parcel, follow or cancel it, and look up other parcels by
 * number. A stored parcel holds no status: `followed` works out number, status and trace from the
 * order time whenever one is read, so parcels move on without a timer. The addresses picked
 * through `setdefault` are kept per member and read by `mail` and `address`.
 */
import type { ParcelRecord } from '@/records/parcel'
import { memberOf, pageOf, refuse, type AnswerOf, type Ask } from '../ask'
import { addresses, defaultAddress, type Address } from '../addresses/addresses'
import { addressadd as form } from '../addresses/ApiAddress'
import { ofMember, oneOfMember } from '../records'
import { now, timeText } from '../texts'
import { sentAs } from '../orders/sent'
import { couriers, isThere, traceOf, traceSince } from '../orders/tracking'

export { del } from '../addresses/ApiAddress'

/**
 * `kuaidinum` is left out of what is stored because `followed` derives it.
 */
interface Parcel extends Omit<ParcelRecord, 'kuaidinum'> {
  /** When it was ordered, in Unix seconds. */
  ordered: number
  /** What its trace says last, where its sender has called it off. */
  calledOff?: { time: string; context: string }
}

const parcels = ofMember<Parcel>()
/** What has been looked up, the last first. */
const queries = ofMember<{ id: number; company: string; num: string; text: string }>()
/** The addresses to begin with, by their id. */
const chosen = oneOfMember<{ send?: number; receive?: number }>(() => ({}))

export const addressadd = {
  ...form,
  // `source` is written last, so it overrides one sent by the caller, and the copies leave the
  // original `ask` unchanged.
  post: (ask: Ask) => form.post({ ...ask, data: { ...ask.data, source: 'parcel' } }),
}

function regionAddresses(ask: Ask): Address[] {
  return addresses.of(ask).rows.filter(({ type }) => type === 0)
}

/** Until the courier comes, in seconds. */
const patience = 60

/** A parcel with its trace, as they stand by now. */
function followed({ ordered, calledOff, ...parcel }: Parcel) {
  const begin = { time: timeText(new Date(ordered * 1000)), context: '已下单，等待快递员上门取件' }
  // Returns before the clock is consulted, so a cancelled parcel never moves on. Traces run newest
  // first, hence the order.
  if (calledOff) return { ...parcel, kuaidinum: '', sta: '已取消', cancancel: 0, trace: [calledOff, begin] }
  // Ordered at second 1000, a parcel has a trace that begins at 1060. While this list is empty,
  // the parcel counts as not fetched and can be cancelled.
  const way = traceSince(ordered + patience)
  const isFetched = way.length > 0
  // The number is the order number with another prefix: JJ123 becomes KD123. `isThere` is asked
  // first because a delivered parcel has been fetched as well.
  return {
    ...parcel,
    kuaidinum: isFetched ? String(parcel.ordernum).replace('JJ', 'KD') : '',
    sta: isThere(way) ? '已签收' : isFetched ? '运输中' : '待取件',
    cancancel: isFetched ? 0 : 1,
    trace: [...way, begin],
  }
}

const parcelOf = (ask: Ask) => parcels.of(ask).find(ask.data.id, '寄件记录不存在')

export function index(ask: Ask): AnswerOf<'ApiExpress/index'> {
  const sent = parcels
    .of(ask)
    .rows.map(followed)
    .map((parcel) => ({ ...parcel, status: parcel.sta }))
  // Only the text '2' asks for the member's own parcels; anything else, also nothing, gives the
  // look-ups.
  const datalist = ask.data.st === '2' ? pageOf(sent, ask) : pageOf(queries.of(ask).rows, ask)
  return { status: 1, expressdata: couriers, datalist }
}

export function logistics(ask: Ask): AnswerOf<'ApiExpress/logistics'> {
  const { com, num } = ask.data
  const sent = parcels.of(ask).rows.map(followed)
  const datalist = sent.find(({ kuaidinum }) => kuaidinum === num)?.trace ?? traceOf(sentAs(ask, num))
  const own = queries.of(ask)
  const known = own.rows.find((query) => query.num === num)
  // Dropping the earlier look-up of this number before adding the new one keeps a number from
  // being listed twice and refreshes its text.
  if (known) own.remove(known.id)
  own.add({ company: com, num, text: datalist[0]?.context ?? '暂未查找到物流信息' })
  return { status: 1, datalist }
}

export function mail(ask: Ask): AnswerOf<'ApiExpress/mail'> {
  const { send, receive } = chosen.of(ask)
  const rows = regionAddresses(ask)
  return {
    status: 1,
    expressdata: couriers,
    // At first the member's own.
    send: rows.find(({ id }) => id === send) ?? defaultAddress(memberOf(ask), 0),
    receive: rows.find(({ id }) => id === receive),
  }
}

export function createOrder(ask: Ask) {
  const { sendid, receiveid, company } = ask.data
  // Both ids must be among the member's own addresses, or the order is refused. The same id twice
  // finds the same row, which the comparison below catches.
  const [from, to] = [sendid, receiveid].map((id) => addresses.of(ask).find(id, '地址不存在'))
  if (from === to) refuse('寄件人和收件人不能相同')
  const { id } = parcels.of(ask).add({
    company,
    ordernum: `JJ${Date.now()}`,
    ordered: now(),
    sendManPrintCity: from.city ?? '',
    sendManName: from.name,
    recManPrintCity: to.city ?? '',
    recManName: to.name,
  })
  return { status: 1, msg: '下单成功', id }
}

export function kddetail(ask: Ask): AnswerOf<'ApiExpress/kddetail'> {
  const data = followed(parcelOf(ask))
  return { status: 1, data, datalist: data.trace }
}

export function cancel(ask: Ask) {
  const parcel = parcelOf(ask)
  // Uses the same rule as the display. A parcel already cancelled has `cancancel` 0 and is refused
  // too.
  if (!followed(parcel).cancancel) refuse('快递员已取件，不能取消')
  // Set on the row that `parcelOf` found, not on the copy made by `followed`, so that later reads
  // see it.
  parcel.calledOff = { time: timeText(), context: `已取消：${ask.data.remark}` }
  return { status: 1, msg: '已取消' }
}

export function address(ask: Ask) {
  const { send } = chosen.of(ask)
  const data = regionAddresses(ask)
    .filter(({ name, tel }) => `${name}${tel}`.includes(ask.data.keyword ?? ''))
    .map((row) => ({ ...row, isdefault: row.id === send ? 1 : 0 }))
  return { status: 1, data }
}

export function setdefault(ask: Ask) {
  const { addressid, mailtype } = ask.data
  // Any type but 'receive' counts as sending. The id is made a number because `mail` and `address`
  // compare with ===.
  chosen.of(ask)[mailtype === 'receive' ? 'receive' : 'send'] = Number(addressid)
  return { status: 1 }
}
