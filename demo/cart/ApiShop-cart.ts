/*
 * Shows a member's cart grouped by merchant, with up to six goods to suggest, and takes changes to
 * its lines through cartChanges.
 */
import type { AnswerOf, Ask } from '../ask'
import { carts, type CartLine } from './cart'
import { bidOf, cartGroups } from './cart-groups'
import { goods } from '../goods/goods'
import { productRow } from '../goods/product'
import { cartChanges } from './cart-changes'

export function cart(ask: Ask): AnswerOf<'ApiShop/cart'> {
  const lines = linesOf(ask)
  const inCart = new Set(lines.map(({ proid }) => proid))
  // inCart knows only the lines shown, so on a merchant's page goods from other merchants' lines
  // may be suggested.
  const others = goods.filter(({ id, stock, specs }) => !inCart.has(id) && stock > 0 && specs)
  return {
    status: 1,
    cartlist: cartGroups(lines),
    tjdatalist: others.slice(0, 6).map(productRow),
  }
}

export const { cartChangenum, cartdelete } = cartChanges(carts)

/** Of one merchant when the page is. */
function linesOf(ask: Ask): CartLine[] {
  // 0 is a merchant too: a given 0 narrows the lines to it and does not count as left out.
  const { bid = '' } = ask.data
  const lines = carts.of(ask).rows
  return bid === '' ? lines : lines.filter((line) => bidOf(line) === Number(bid))
}
