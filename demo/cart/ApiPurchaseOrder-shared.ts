/*
 * Turns a choice of goods into a purchase order that others can open until it expires. share reads
 * prodata and stores the order with the member; posterpurchaseorder looks it up among the orders
 * of all members, while the other endpoints stay within the member's own. The expiry date is not
 * stored but computed from createtime and validity_day, so changing the days moves it at once.
 */
import { memberOf, oneOf, pageOf, refuse, type AnswerOf, type Ask } from '../ask'
import { specWith } from '../goods/specs'
import { answersOf, ofMember } from '../records'
import { dayText, secondsOf, timeText } from '../texts'
import { posterOf } from '../drawings/poster'

interface SharedOrder {
  id: number
  ordernum: string
  title: string
  totalnum: number
  validity_day: number
  createtime: string
  remark: string
  /** As the checkout takes it. */
  prodata: string
}

const shared = ofMember<SharedOrder>(() => [
  {
    ordernum: 'CG20261210001',
    title: '办公室茶歇采购',
    totalnum: 24,
    validity_day: 30,
    createtime: '2026-12-10 09:12:00',
    remark: '',
    prodata: '1,101,24',
  },
  {
    ordernum: 'CG20261118004',
    title: '团建露营物资',
    totalnum: 8,
    validity_day: 15,
    createtime: '2026-11-18 16:40:22',
    remark: '王经理确认过',
    prodata: '2,201,8',
  },
])

/**
 * Created on 2026-12-10 with 30 days, an order expires on 2027-01-09, the last day on which it
 * still opens.
 */
function expiryOf({ createtime, validity_day }: SharedOrder): string {
  const end = secondsOf(createtime) + validity_day * 86_400
  return timeText(new Date(end * 1000)).slice(0, 10)
}

export function share(ask: Ask) {
  // Lines are joined by "-", each with product id, spec id and quantity: "1,101,24-2,201,8" gives
  // two lines and a totalnum of 32.
  const lines = String(ask.data.prodata)
    .split('-')
    .map((line) => line.split(','))
  // The first line lends its good's name to the title, so an unknown spec there is refused before
  // anything is stored.
  const { good } = specWith(lines[0][1]) ?? refuse('请先选择产品')
  const order = shared.of(ask).add({
    ordernum: `CG${Date.now()}`,
    title: lines.length > 1 ? `${good.name}等${lines.length}种商品` : good.name,
    totalnum: lines.reduce((sum, [, , num]) => sum + Number(num), 0),
    validity_day: 30,
    createtime: timeText(),
    remark: '',
    prodata: ask.data.prodata,
  })
  return { status: 1, orderid: order.id }
}

/** Whoever has the link sees it. */
export function posterpurchaseorder(ask: Ask): AnswerOf<'ApiPurchaseOrder/posterpurchaseorder'> {
  memberOf(ask)
  // Both sides are dates as YYYY-MM-DD text, which sorts like the calendar, and >= keeps the last
  // day in.
  const orders = shared.all.flatMap(({ rows }) => rows).filter((order) => expiryOf(order) >= dayText())
  const { id, title, totalnum, prodata } = oneOf(orders, ask.data.orderid, '采购单不存在或已失效')
  // The text before the first comma is the product id of the first line, which stands for the
  // order on the poster.
  const [proid] = prodata.split(',')
  return { status: 1, title, prodata, poster: posterOf(ask, 'purchaseorder', id, proid, totalnum) }
}

export function shareRecord(ask: Ask): AnswerOf<'ApiPurchaseOrder/shareRecord'> {
  const { keyword = '' } = ask.data
  // Number and title are searched as one text; without a keyword every order matches.
  const found = shared.of(ask).rows.filter(({ ordernum, title }) => `${ordernum}${title}`.includes(keyword))
  const data = pageOf(found, ask).map((order) => ({ ...order, expiring_date: expiryOf(order) }))
  return { status: 1, data }
}

export const { del } = answersOf(shared, 'orderid')

export function updateValidityDay(ask: Ask) {
  shared.of(ask).change(ask.data.orderid, { validity_day: Number(ask.data.validity_day) })
  return { status: 1, msg: '修改成功' }
}

export function updateRemark(ask: Ask) {
  shared.of(ask).change(ask.data.orderid, { remark: ask.data.remark })
  return { status: 1, msg: '修改成功' }
}
