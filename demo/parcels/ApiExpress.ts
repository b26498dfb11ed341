import { memberOf, pageOf, refuse, type Ask, type Fields } from '../ask'
import type { Member } from '../members'
import { addressesOf, removeAddress, saveAddress, type Address } from '../addresses/addresses'
import { timeText } from '../texts'

const couriers = ['青鸟速递', '飞鱼快运', '山河物流']

interface Parcel extends Fields {
  id: number
  sta: string
  trace: { time: string; context: string }[]
}

interface Mailer {
  send?: number
  receive?: number
  queries: { company: string; num: string; text: string }[]
  parcels: Parcel[]
}

const mailers = new Map<Member, Mailer>()

function mailerOf(ask: Ask): Mailer {
  const member = memberOf(ask)
  const mailer = mailers.get(member) ?? { queries: [], parcels: [] }
  mailers.set(member, mailer)
  return mailer
}

function regionAddresses(ask: Ask): Address[] {
  return addressesOf(memberOf(ask)).filter(({ type }) => type === 0)
}

export function index(ask: Ask) {
  const { queries, parcels } = mailerOf(ask)
  const rows = ask.data.st === '2' ? parcels.map((parcel) => ({ ...parcel, status: parcel.sta })) : queries
  return { status: 1, expressdata: couriers, datalist: pageOf<Fields>(rows, ask) }
}

export function logistics(ask: Ask) {
  const { com, num } = ask.data
  const mailer = mailerOf(ask)
  const parcel = mailer.parcels.find(({ kuaidinum }) => kuaidinum === num)
  const datalist = parcel?.trace ?? []
  const text = datalist[0]?.context ?? '暂未查找到物流信息'
  mailer.queries = [{ company: com, num, text }, ...mailer.queries.filter((query) => query.num !== num)]
  return { status: 1, datalist }
}

export function mail(ask: Ask) {
  const { send, receive } = mailerOf(ask)
  const find = (wanted?: number) => regionAddresses(ask).find(({ id }) => id === wanted)
  return {
    status: 1,
    expressdata: couriers,
    send: find(send) ?? regionAddresses(ask).at(-1),
    receive: find(receive),
  }
}

export function createOrder(ask: Ask) {
  const mailer = mailerOf(ask)
  const find = (wanted: unknown) =>
    regionAddresses(ask).find(({ id }) => id === Number(wanted)) ?? refuse('地址不存在')
  const [from, to] = [find(ask.data.sendid), find(ask.data.receiveid)]
  if (from === to) refuse('寄件人和收件人不能相同')
  const id = mailer.parcels.length + 1
  mailer.parcels.unshift({
    id,
    company: ask.data.company,
    kuaidinum: '',
    ordernum: `JJ${Date.now()}`,
    sta: '待取件',
    cancancel: 1,
    sendManPrintCity: from.city,
    sendManName: from.name,
    recManPrintCity: to.city,
    recManName: to.name,
    trace: [{ time: timeText(), context: '已下单，等待快递员上门取件' }],
  })
  return { status: 1, msg: '下单成功', id }
}

export function kddetail(ask: Ask) {
  const data = mailerOf(ask).parcels.find(({ id }) => id === Number(ask.data.id)) ?? refuse('寄件记录不存在')
  return { status: 1, data, datalist: data.trace }
}

export function cancel(ask: Ask) {
  const parcel = mailerOf(ask).parcels.find(({ id }) => id === Number(ask.data.id))
  if (!parcel?.cancancel) return refuse('快递员已取件，不能取消')
  Object.assign(parcel, { sta: '已取消', cancancel: 0 })
  parcel.trace.unshift({ time: timeText(), context: `已取消：${ask.data.remark}` })
  return { status: 1, msg: '已取消' }
}

export function address(ask: Ask) {
  const { send } = mailerOf(ask)
  const data = regionAddresses(ask)
    .filter(({ name, tel }) => `${name}${tel}`.includes(ask.data.keyword ?? ''))
    .map((row) => ({ ...row, isdefault: row.id === send ? 1 : 0 }))
  return { status: 1, data }
}

export function setdefault(ask: Ask) {
  const { addressid, mailtype } = ask.data
  mailerOf(ask)[mailtype === 'receive' ? 'receive' : 'send'] = Number(addressid)
  return { status: 1 }
}

export function del(ask: Ask) {
  removeAddress(memberOf(ask), Number(ask.data.addressid))
  return { status: 1, msg: '删除成功' }
}

export function addressadd(ask: Ask) {
  const { id, addressid, name } = ask.data
  if (name === undefined)
    return { status: 1, data: regionAddresses(ask).find((row) => row.id === Number(id)) ?? {} }
  saveAddress(memberOf(ask), ask.data, Number(addressid) || 0)
  return { status: 1, msg: '保存成功' }
}
