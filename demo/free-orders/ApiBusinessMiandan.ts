/*
 * Gives members free items of merchants and shows the orders for them with a code to be scanned in
 * the shop. Asking for the code creates the order, and asking again finds the same one. No scan
 * reaches this code, so time stands in for it: the list marks an order as used once it has been
 * seen for long enough.
 */
import { isAsked, pageOf, refuse, type Ask } from '../ask'
import { staffCode } from '../drawings/qr'
import { sellerOf } from '../merchants/merchants'
import { ofAll } from '../records'
import { freeOrders, type FreeOrder } from './free-orders'

interface FreeItem {
  id: number
  bid: number
  name: string
  pic: string
  sell_price: string
}

/** What merchants give away, each to a member once. */
const items = ofAll<FreeItem>([
  { bid: 1, name: '八块装桂花糕一份', pic: '/upload/cake.svg', sell_price: '28.00' },
  { bid: 1, name: '新茶试饮，两位同行', pic: '/upload/teapot.svg', sell_price: '36.00' },
])

export function prolist(ask: Ask) {
  const own = items.rows.filter(({ bid }) => bid === Number(ask.data.bid))
  return { status: 1, datalist: pageOf(own, ask) }
}

/** The code of the member's order of an item, which the first question makes. */
export function gethxqr(ask: Ask) {
  const { bid, name: proname, pic: propic } = items.find(ask.data.id)
  const own = freeOrders.of(ask)
  // Found by the item's name, since the order keeps no item id. A used order is found as well and
  // refused below, which is what limits an item to once a member.
  const order =
    own.rows.find((order) => order.proname === proname) ??
    own.add({ ordernum: `MD${Date.now()}`, bid, status: 0, proname, propic, num: 1, totalprice: '0.00' })
  if (order.status) refuse('您已经使用过了')
  return { status: 1, hexiao_qr: codeOf(order) }
}

const codeOf = ({ ordernum }: FreeOrder) => staffCode('business_miandan', ordernum)

/** Long enough to have the code scanned. */
const timeAtTheShop = 30_000

export function orderlist(ask: Ask) {
  const { rows } = freeOrders.of(ask)
  for (const order of rows) {
    // The clock starts when the list is first asked for, not when the order is made. A later call
    // after more than 30 seconds sets status 1; nothing happens between calls. All rows are
    // handled before the filter, so it sees the new status.
    order.seen ??= Date.now()
    if (Date.now() - order.seen > timeAtTheShop) order.status = 1
  }
  const found = rows.filter(({ status, proname }) => isAsked(ask, status, proname))
  // A used order gets an empty code.
  const shown = pageOf(found, ask).map((order) => ({
    ...order,
    binfo: sellerOf(order.bid),
    hexiao_qr: order.status ? '' : codeOf(order),
  }))
  return { status: 1, datalist: shown }
}
