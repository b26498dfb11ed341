import type { ParcelRecord } from '@/records/parcel'
import { memberOf, pageOf, refuse, type AnswerOf, type Ask } from '../ask'
import { addresses, type Address } from '../addresses/addresses'
import { ofMember, oneOfMember } from '../records'
import { timeText } from '../texts'
import { couriers } from '../orders/tracking'

export { addressadd, del } from '../addresses/ApiAddress'

interface Parcel extends ParcelRecord {
  sta: string
  cancancel: 0 | 1
  trace: { time: string; context: string }[]
}

const parcels = ofMember<Parcel>()
/** What has been looked up, the last first. */
const queries = ofMember<{ id: number; company: string; num: string; text: string }>()
/** The addresses to begin with, by their id. */
const chosen = oneOfMember<{ send?: number; receive?: number }>(() => ({}))

function regionAddresses(ask: Ask): Address[] {
  return addresses.of(ask).rows.filter(({ type }) => type === 0)
}

export function index(ask: Ask): AnswerOf<'ApiExpress/index'> {
  const sent = parcels.of(ask).rows.map((parcel) => ({ ...parcel, status: parcel.sta }))
  const datalist = ask.data.st === '2' ? pageOf(sent, ask) : pageOf(queries.of(ask).rows, ask)
  return { status: 1, expressdata: couriers, datalist }
}

export function logistics(ask: Ask): AnswerOf<'ApiExpress/logistics'> {
  const { com, num } = ask.data
  const datalist = parcels.of(ask).rows.find(({ kuaidinum }) => kuaidinum === num)?.trace ?? []
  const own = queries.of(ask)
  const known = own.rows.find((query) => query.num === num)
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
    send: rows.find(({ id }) => id === send) ?? rows.find(({ tel }) => tel === memberOf(ask).tel),
    receive: rows.find(({ id }) => id === receive),
  }
}

export function createOrder(ask: Ask) {
  const { sendid, receiveid, company } = ask.data
  const [from, to] = [sendid, receiveid].map((id) => addresses.of(ask).find(id, '地址不存在'))
  if (from === to) refuse('寄件人和收件人不能相同')
  const { id } = parcels.of(ask).add({
    company,
    kuaidinum: '',
    ordernum: `JJ${Date.now()}`,
    sta: '待取件',
    cancancel: 1,
    sendManPrintCity: from.city ?? '',
    sendManName: from.name,
    recManPrintCity: to.city ?? '',
    recManName: to.name,
    trace: [{ time: timeText(), context: '已下单，等待快递员上门取件' }],
  })
  return { status: 1, msg: '下单成功', id }
}

export function kddetail(ask: Ask): AnswerOf<'ApiExpress/kddetail'> {
  const data = parcels.of(ask).find(ask.data.id, '寄件记录不存在')
  return { status: 1, data, datalist: data.trace }
}

export function cancel(ask: Ask) {
  const parcel = parcels.of(ask).find(ask.data.id, '寄件记录不存在')
  if (!parcel.cancancel) refuse('快递员已取件，不能取消')
  Object.assign(parcel, { sta: '已取消', cancancel: 0 })
  parcel.trace.unshift({ time: timeText(), context: `已取消：${ask.data.remark}` })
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
  chosen.of(ask)[mailtype === 'receive' ? 'receive' : 'send'] = Number(addressid)
  return { status: 1 }
}
