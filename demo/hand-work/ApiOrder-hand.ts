/*
 * Lets a member send back finished pieces of an order and see what was sent and earned. Posting
 * writes a record and raises `hand_num` on the order itself, which lowers what `restOf` allows
 * next time. No timer moves a record on: only `handList` turns status 0 into 1, so `handDetail`
 * shows the old status until the list has been asked for.
 */
import type { HandRecord } from '@/records/hand-work'
import { isAsked, pageOf, refuse, type AnswerOf, type Ask, type Endpoint, type Fields } from '../ask'
import { orders } from '../orders/orders'
import { ofMember } from '../records'
import { timeText } from '../texts'

/** What the member gets for each finished piece. */
const fee = 12

const records = ofMember<HandRecord & { id: number }>()

function orderOf(ask: Ask): Fields {
  const order = orders.of(ask).find(ask.data.orderid, '订单不存在')
  return order.ishand ? order : refuse('该订单不能回寄')
}

/**
 * Pieces still to come: an order of 10 with 4 already sent back leaves 6.
 */
const restOf = ({ prolist, hand_num = 0 }: Fields) =>
  prolist.reduce((sum: number, { num }: Fields) => sum + num, 0) - hand_num

export const hand: Endpoint = {
  get(ask): AnswerOf<'ApiOrder/hand'> {
    const order = orderOf(ask)
    const address = {
      id: 1,
      name: '小满手作',
      tel: '0571-00000100',
      area: '浙江省杭州市西湖区',
      address: '文三路 12 号',
    }
    return { status: 1, prolist: order.prolist, num: restOf(order), address }
  },
  post(ask) {
    const order = orderOf(ask)
    const { orderid, num, express_com, express_no, remark } = ask.data
    // Written as a negated range so that a missing or non-numeric `num`, which fails both
    // comparisons, is refused too.
    if (!(num > 0 && num <= restOf(order))) refuse('回寄数量不正确')
    // A record carries the name and picture of the order's first product only.
    const [{ name: proname, pic: propic }] = order.prolist
    records.of(ask).add({
      orderid,
      ordernum: order.ordernum,
      proname,
      propic,
      num: Number(num),
      status: 0,
      money: (num * fee).toFixed(2),
      express_com,
      express_no,
      remark,
      createtime: timeText(),
    })
    // Without this the same pieces could be sent back again, since `restOf` reads `hand_num`.
    Object.assign(order, {
      hand_num: (order.hand_num ?? 0) + Number(num),
      handCount: (order.handCount ?? 0) + 1,
    })
    return { status: 1, msg: '提交成功' }
  },
}

export function handList(ask: Ask): AnswerOf<'ApiOrder/handList'> {
  const { orderid } = ask.data
  // The order id was stored as it was sent, text or number, so both forms are compared.
  const found = records
    .of(ask)
    .rows.filter((one) => !orderid || one.orderid === Number(orderid) || one.orderid === orderid)
  const sum = (status: number) =>
    found.reduce((money, one) => money + (one.status === status ? Number(one.money) : 0), 0).toFixed(2)
  // Chosen before the statuses move, so a record picked as 0 may go out as 1. The sums are taken
  // after that and over all of `found`, so they already count the change.
  const shown = found.filter((one) => isAsked(ask, one.status, `${one.ordernum}${one.proname}`))
  // Who looks again finds that the seller has received it.
  for (const one of shown)
    if (one.status === 0 && Date.now() - Date.parse(one.createtime!) > 60_000) one.status = 1
  return { status: 1, datalist: pageOf(shown, ask), inmoney: sum(0), endmoney: sum(1) }
}

export const handDetail = (ask: Ask): AnswerOf<'ApiOrder/handDetail'> => ({
  status: 1,
  detail: records.of(ask).find(ask.data.id),
})
