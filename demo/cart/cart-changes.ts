/*
 * Builds the endpoints that change and delete lines for whichever per-member records are passed
 * in, so the cart and the purchase list can share them.
 */
import { refuse, type Ask } from '../ask'
import { specWith } from '../goods/specs'
import type { Records } from '../records'
import { bidOf } from './cart-groups'

/** What carts answer to a change of what is in them. */
export const cartChanges = (carts: { of(ask: Ask): Records<{ id: number; ggid: number; num: number }> }) => ({
  cartChangenum(ask: Ask) {
    const line = carts.of(ask).find(ask.data.id, '商品已不在购物车')
    const num = Number(ask.data.num)
    const { stock } = specWith(line.ggid)!
    if (!(num >= 1)) refuse('最小数量为1')
    // Asked for 8 with 5 in stock, the line gets 5, and status 2 reports that number back.
    line.num = Math.min(num, stock)
    return num > stock ? { status: 2, num: stock, msg: '库存不足' } : { status: 1 }
  },

  /** One line, or all of a merchant. */
  cartdelete(ask: Ask) {
    const { id, bid } = ask.data
    const cart = carts.of(ask)
    // A given id wins; bid counts only without one.
    const isMeant = (line: { id: number; ggid: number }) =>
      id === undefined ? bidOf(line) === Number(bid) : line.id === Number(id)
    for (const line of cart.rows.filter(isMeant)) cart.remove(line.id)
    return { status: 1, msg: '移除成功' }
  },
})
