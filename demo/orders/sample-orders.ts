/*
 * Fills a member's records with made-up past orders, so that pages and staff have something to
 * show in each state. A list of short descriptions goes through addSamples, which gives each its
 * age, to addSample, which builds the lines, stores the order and then adds what its state calls
 * for: a payment request or a paid mark, times, a store, parcels. The stored order is changed in
 * place after it was added, so the later steps depend on the object that `own.add` returns.
 */
import type { Fields } from '../ask'
import { goodWith } from '../goods/product'
import { specsOf } from '../goods/specs'
import type { Member } from '../members'
import { stores } from '../merchants/stores'
import { askToPay } from '../payment/pay-orders'
import type { Records } from '../records'
import { timeText } from '../texts'
import { oweRest } from './deposits'
import { lineOf, newOrder, type Order, type OrderLine } from './order'
import { byParcel, contactOf } from '../addresses/receivers'

const hour = 3600_000

/**
 * The fields without a comment, and any further ones, are copied onto the order as they are; the
 * commented ones only steer addSample.
 */
interface Sample extends Fields {
  status: number
  /**
   * The first spec of each product is taken.
   */
  goods: [id: number, num: number][]
  bid?: number
  /** Yuan. */
  freight?: number
  /** What has been paid ahead; the rest is due once the goods are there. */
  deposit?: number
  /** On its way while its buyer looks for the first time. */
  justSent?: boolean
  /** So much of it was ordered by weight. */
  jin?: number
}

/** One order of every kind that a member can meet. */
const samples: Sample[] = [
  { status: 0, goods: [[1, 2]] },
  { status: 0, goods: [[14, 1]], paytypeid: 5, paytype: '转账汇款', transfer_check: 1 },
  { status: 0, goods: [[20, 1]], is_fenqi: 1 },
  { status: 1, goods: [[3, 1], [4, 2]], transfer_order_parent_check: 1, crk_givenum: 1 },
  { status: 1, goods: [[6, 3]], freight_type: 1, freight_text: '到店自提' },
  { status: 2, goods: [[7, 1]], express_com: '青鸟速递', express_no: 'QN20261220001', order_refund_tips: '拆封后如有破损，请在 48 小时内申请售后。' },
  { status: 2, goods: [[8, 1], [10, 1]], parcels: 1, justSent: true },
  { status: 2, goods: [[12, 1]], freight_type: 2, freight_text: '同城配送', freight: 6, express_com: '同城配送', express_no: 'PS20261217001', justSent: true },
  { status: 2, goods: [[16, 1]], freight_type: 3, freight_text: '自动发货', freight_content: '兑换码 8K2M-77QX，使用说明见 https://example.com/guide', payafterbtntext: '保养方法', payaftertourl: '/pagesExt/article/detail?id=1' },
  { status: 3, goods: [[18, 1]], bid: 1, express_com: '飞鱼快运', express_no: 'FY20261201009' },
  { status: 4, goods: [[21, 1]] },
  { status: 8, goods: [[19, 2]], freight_type: 1, freight_text: '到店自提' },
  { status: 2, goods: [[2, 1]], yuding_type: 1, deposit: 100, express_com: '飞鱼快运', express_no: 'FY20261130007' },
  { status: 3, goods: [[13, 6]], ishand: 1, canhand: 1, hand_num: 0, express_com: '飞鱼快运', express_no: 'FY20261128003' },
] // prettier-ignore

/** What waits for the staff in ways of its own: with a rider, by freight, and on the scales. */
const waiting: Sample[] = [
  { status: 1, goods: [[8, 1], [10, 2]], freight_type: 2, freight_text: '同城配送', freight: 6 },
  { status: 1, goods: [[5, 1]], freight_type: 10, freight_text: '货运托运', freight: 40 },
  { status: 1, goods: [[23, 1]], bid: 1, jin: 3 },
] // prettier-ignore

export function addSamples(own: Records<Order>, member: Member, some = samples) {
  // Each sample is 20 hours older than the one before: the first is made now, the fourth 60 hours
  // ago. Sent or completed ones can't stand first, as their send_time (8 hours on) or collect_time
  // (16 hours on) would lie in the future.
  some.forEach((sample, age) => addSample(own, member, sample, Date.now() - age * 20 * hour))
}

export const addWaiting = (own: Records<Order>, member: Member) => addSamples(own, member, waiting)

function addSample(
  own: Records<Order>,
  member: Member,
  { goods, parcels, freight = 0, deposit, justSent, jin, ...sample }: Sample,
  made: number,
) {
  // Every id in the lists must be that of an existing product with at least one spec; the `!` lets
  // a missing one through unchecked.
  const prolist = goods.map(([id, num]) => lineOf(specsOf(goodWith(id)!)[0], num))
  // Must precede the sum, since it turns the price of one jin into that of the whole line.
  if (jin) for (const line of prolist) weigh(line, jin)
  const sum = prolist.reduce((total, { sell_price, num }) => total + Number(sell_price) * num, 0)
  // `sample` is spread after the defaults, so its bid or freight_type wins. freight_type has to be
  // in the entry already, because newOrder derives the pickup codes from it. With a deposit,
  // totalprice is the deposit alone.
  const order = own.add(
    newOrder({
      bid: 0,
      prolist,
      totalprice: (deposit ?? sum + freight).toFixed(2),
      product_price: sum.toFixed(2),
      freight_price: freight.toFixed(2),
      ...byParcel,
      ...contactOf(member),

      ...sample,
      createtime: timeText(new Date(made)),
    }),
  )
  const transfer = order.transfer_check ? { pics: [], check_status: 0 } : undefined
  // Unpaid orders get a payment request, closed ones nothing. The others are only marked as paid,
  // without touching the balance, 6 minutes after they were made but no later than now.
  if (order.status === 0) askToPay(member, { orders: [order], transfer })
  else if (order.status !== 4)
    Object.assign(order, {
      paytypeid: 1,
      paytype: '余额支付',
      paytime: timeText(new Date(Math.min(made + hour / 10, Date.now()))),
    })
  // Goods of 300.00 with a deposit of 100 would leave 200 owed.
  if (deposit) oweRest(member, order, sum - deposit)
  // `justSent` starts the trace at the moment of creation, so the parcel is still travelling for
  // the next minute, however old its order is.
  if ([2, 3, 8].includes(order.status))
    order.send_time = timeText(new Date(justSent ? Date.now() : made + 8 * hour))
  if (order.status === 3) order.collect_time = timeText(new Date(made + 16 * hour))
  if (order.freight_type === 1) order.mdid = stores[0].id
  // Each line travels in a parcel of its own, with a number ending in 1, 2 and so on. They are
  // kept as JSON text, in which sentAs looks for a parcel number.
  if (parcels) {
    const content = prolist.map(({ id }, place) => ({
      express_com: '山河物流',
      express_no: `SH2026121800${place + 1}`,
      express_ogids: String(id),
    }))
    order.express_content = JSON.stringify(content)
  }
}

/** The price of such goods is that of a jin. */
function weigh(line: OrderLine, jin: number) {
  // Both prices are worked out before the line is overwritten: at 12.00 a jin, 3 jin give
  // real_sell_price 12.00 and sell_price 36.00. num stays the same, so price times num is still
  // the line's total.
  const price = { real_sell_price: line.sell_price, sell_price: (Number(line.sell_price) * jin).toFixed(2) }
  // The picked weight equals the ordered one until the staff weigh the goods.
  const weight = { total_weight: String(jin), real_total_weight: String(jin) }
  Object.assign(line, {
    product_type: 2,
    ggname: '散装',
    ...price,
    ...weight,
    real_totalprice: price.sell_price,
  })
}
