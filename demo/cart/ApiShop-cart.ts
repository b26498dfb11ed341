import { oneOf, refuse, type Ask } from '../ask'
import { carts, type CartLine } from './cart'
import { bidOf, cartGroups } from './cart-groups'
import { goods } from '../goods/goods'
import { productRow } from '../goods/product'
import { specWith } from '../goods/specs'

export function cart(ask: Ask) {
  const lines = linesOf(ask)
  const inCart = new Set(lines.map(({ proid }) => proid))
  const others = goods.filter(({ id, stock, specs }) => !inCart.has(id) && stock > 0 && specs)
  return {
    status: 1,
    cartlist: cartGroups(lines),
    tjdatalist: others.slice(0, 6).map(productRow),
  }
}

export function cartChangenum(ask: Ask) {
  const line = oneOf(linesOf(ask), ask.data.id, '商品已不在购物车')
  const num = Number(ask.data.num)
  const { stock } = specWith(line.ggid)!
  if (!(num >= 1)) refuse('最小数量为1')
  line.num = Math.min(num, stock)
  return num > stock ? { status: 2, num: stock, msg: '库存不足' } : { status: 1 }
}

export function cartdelete(ask: Ask) {
  const { id, bid } = ask.data
  const gone = linesOf(ask).filter((line) =>
    id === undefined ? bidOf(line) === Number(bid) : line.id === Number(id),
  )
  for (const line of gone) carts.of(ask).remove(line.id)
  return { status: 1, msg: '移除成功' }
}

/** Of one merchant when the page is. */
function linesOf(ask: Ask): CartLine[] {
  const { id, bid = '' } = { id: undefined, ...ask.data }
  const lines = carts.of(ask).rows
  return bid === '' || id !== undefined ? lines : lines.filter((line) => bidOf(line) === Number(bid))
}
