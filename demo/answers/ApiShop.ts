import { memberOf, refuse, type Ask } from '../ask'
import { orders, type OrderLine } from '../shop/orders'
import { goodWith, productRow } from '../shop/product'

export function product({ data, root }: Ask) {
  const good = goodWith(data.id) ?? refuse('商品不存在')
  return { status: 1, product: productRow(good, root) }
}

export function buy(ask: Ask) {
  memberOf(ask)
  const lines = linesOf(ask.data.prodata)
  return {
    status: 1,
    prodata: lines.map(({ good }) => productRow(good, ask.root)),
    totalprice: totalOf(lines),
  }
}

export function createOrder(ask: Ask) {
  const { id: mid } = memberOf(ask)
  const lines = linesOf(ask.data.prodata)
  const id = orders.length + 1
  orders.push({ id, mid, status: 0, lines, total: totalOf(lines), created: Date.now() })
  return { status: 1, payorderid: id }
}

/** Product id, spec id and quantity joined by ",", the lines by "-". */
function linesOf(prodata = ''): OrderLine[] {
  return String(prodata)
    .split('-')
    .map((line) => {
      const [id, spec, num] = line.split(',')
      return { good: goodWith(id) ?? refuse('商品不存在'), spec, num: Number(num) || 1 }
    })
}

function totalOf(lines: OrderLine[]): number {
  return lines.reduce((sum, { good, num }) => sum + good.price * num, 0)
}
