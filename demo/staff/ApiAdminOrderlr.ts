/*
 * Lets staff enter an order on behalf of a member: they fill a cart, pick a way to pay and an
 * address, and createOrder turns the result into an order. The items come from the request's
 * prodata text, not from the cart, which is merely emptied afterwards. The carts are shared with
 * the stock entry of the store and kept apart by the member id in the request.
 */
import { oneOf, refuse, type AnswerOf, type Ask, type Fields } from '../ask'
import { addresses } from '../addresses/addresses'
import { deliveriesOf } from '../checkout/deliveries'
import { pay } from '../funds'
import { specWith } from '../goods/specs'
import { lineOf, newOrder, type OrderLine } from '../orders/order'
import { orders } from '../orders/orders'
import { askToPay } from '../payment/pay-orders'
import { push } from '../socket'
import { timeText } from '../texts'
import { changeCart, entryCart, shownLines, sumOf } from './entry-carts'
import { namedMember } from './known-members'
import { isTheirs, staffOf } from './staff'

/**
 * Asked with no lines and a sum of 0, so what is offered depends on the merchant alone;
 * createOrder checks the chosen id against the same list.
 */
const waysOf = (bid: number) => deliveriesOf({ bid, lines: [], sum: 0 })

export function cart(ask: Ask): AnswerOf<'ApiAdminOrderlr/cart'> {
  const own = staffOf(ask, 'order')
  const held = entryCart(ask)
  return {
    status: 1,
    cartlist: shownLines(held),
    cart: { totalprice: sumOf(held) },
    freightList: waysOf(own.bid),
  }
}

export function addcart(ask: Ask) {
  changeCart(ask)
  return { status: 1, msg: '添加成功' }
}

/** One line, or with `cartid` "" all of them. */
export function cartdelete(ask: Ask) {
  const held = entryCart(ask)
  const { cartid } = ask.data
  if (cartid) held.remove(cartid)
  else held.rows.splice(0)
  return { status: 1, msg: '删除成功' }
}

/**
 * The labels are values as well: createOrder compares the paytype it receives with these texts and
 * stores it on the order, so changing a label changes what a client has to send.
 */
const ways = { cash: '现金收款', money: '会员余额', online: '会员手机支付' }

export function getpaytype(ask: Ask): AnswerOf<'ApiAdminOrderlr/getpaytype'> {
  staffOf(ask, 'order')
  return { status: 1, datalist: ways }
}

export function address(ask: Ask): AnswerOf<'ApiAdminOrderlr/address'> {
  staffOf(ask, 'order')
  const { mid, keyword = '' } = ask.data
  const own = addresses.of(namedMember(ask, mid)).rows
  // Name and phone are joined before the search, so a keyword may match either; an empty one keeps
  // each address.
  return { status: 1, data: own.filter(({ name, tel }) => `${name}${tel}`.includes(keyword)) }
}

/** "12,1201,2,88.5-13,1301,1,20": what is bought, and what has been agreed on for a piece. */
function readLine(text: string): OrderLine {
  // The leading field is skipped, since the spec already leads to its good. The agreed price is
  // turned into cents, so "12,1201,2,88.5" gives two pieces of spec 1201 at 8850 each.
  const [, ggid, num, price] = text.split(',')
  const spec = specWith(ggid) ?? refuse('商品规格不存在')
  if (!/^\d+(\.\d+)?$/.test(price)) refuse('商品价格不正确')
  if (Number(num) > spec.stock) refuse(`“${spec.good.name.slice(0, 10)}”库存不足`)
  return lineOf(spec, Number(num), Math.round(Number(price) * 100))
}

export function createOrder(ask: Ask) {
  const own = staffOf(ask, 'order')
  const { data } = ask
  const member = namedMember(ask, data.mid)
  if (!data.prodata) refuse('请添加商品')
  if (!data.linkman || !data.tel) refuse('请填写联系人信息')
  if (!/^\d+(\.\d{1,2})?$/.test(data.totalprice)) refuse('订单总价不正确')
  const way: Fields = oneOf(waysOf(own.bid), data.freight_id, '请选择配送方式')
  // Way type 1 is the one that does without an address.
  if (way.pstype !== 1 && !data.address) refuse('请填写收货地址')
  const prolist = String(data.prodata).split('-').map(readLine)
  const bid = specWith(prolist[0].ggid)!.good.bid
  if (!isTheirs(own, { bid })) refuse('只能选择本店的商品')

  const paytype = data.paytype || ways.online
  // Stands after the checks above, so that a refused request leaves the member's balance
  // untouched.
  if (paytype === ways.money) pay(member, 'money', Number(data.totalprice), '门店代客下单')
  const order = orders.of(member).add(
    newOrder({
      bid,
      prolist,
      product_price: Number(data.goodsprice).toFixed(2),
      totalprice: Number(data.totalprice).toFixed(2),
      freight_price: '0.00',
      freight_type: way.pstype,
      freight_text: way.name,
      mdid: Number(data.storeid) || 0,
      linkman: data.linkman,
      tel: data.tel,
      area: [data.province, data.city, data.district].filter(Boolean).join(','),
      address: data.address,
      remark: data.remark,
      handled: true,
    }),
  )
  // Stock goes down as soon as the order exists, also when the member has yet to pay online.
  for (const { ggid, num } of prolist) specWith(ggid)!.stock -= num
  entryCart(ask).rows.splice(0)
  // Online payment leaves the order open for the member to settle; cash and balance count as paid
  // at once.
  if (paytype === ways.online) askToPay(member, { orders: [order] })
  else Object.assign(order, { status: 1, paytypeid: 1, paytype, paytime: timeText() })
  // Has to follow the payment branch, because both the status and payorderid decide where the link
  // leads.
  const url = order.status
    ? `/pagesExt/order/detail?id=${order.id}`
    : `/pagesExt/pay/pay?id=${order.payorderid}`
  push(member, 'notice', { title: '门店已为您下单', desc: `￥${order.totalprice}`, tourl: url })
  return { status: 1, msg: '下单成功', url }
}
