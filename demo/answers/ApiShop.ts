/*
 * Prices the lines a member wants to buy, and turns them into an order with a pay order. Both
 * endpoints read the lines and add them up through the same helpers, so preview and order agree,
 * and prices come from the product rows, never from the request.
 */
import { memberOf, refuse, type Ask } from '../ask'
import { placeOrder, type OrderLine } from '../shop/orders'
import { newPayOrder } from '../shop/pay-orders'
import { goodWith, productRow } from '../shop/product'

export function buy(ask: Ask) {
  memberOf(ask)
  const prodata = linesOf(ask)
  return { status: 1, prodata, totalprice: totalOf(prodata) }
}

export function createOrder(ask: Ask) {
  const { id: mid } = memberOf(ask)
  const prolist = linesOf(ask)
  const order = placeOrder({ mid, bid: 0, prolist, totalprice: totalOf(prolist) })
  return { status: 1, payorderid: newPayOrder(mid, [order]).id }
}

/** Product id, spec id and quantity joined by ",", the lines by "-". */
function linesOf({ data, root }: Ask): OrderLine[] {
  return String(data.prodata ?? '')
    .split('-')
    .map((line, place) => {
      const [proid, ggid, num] = line.split(',').map(Number)
      const { name, pic, sell_price } = productRow(goodWith(proid) ?? refuse('商品不存在'), root)
      // A quantity that is missing, 0 or no number counts as 1.
      return { id: place + 1, proid, ggid, name, ggname: '', pic, sell_price, num: num || 1 }
    })
}

function totalOf(lines: OrderLine[]): string {
  return lines.reduce((sum, { sell_price, num }) => sum + Number(sell_price) * num, 0).toFixed(2)
}
