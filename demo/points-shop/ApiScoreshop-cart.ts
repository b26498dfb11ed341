/*
 * Shows and fills the cart of gifts that are exchanged for points. A stored line holds only the
 * spec's id and the quantity, so linesOf looks up the spec and its merchant on each reading, and
 * cart then groups the lines by merchant.
 */
import { memberOf, refuse, type Ask } from '../ask'
import { sellerOf } from '../merchants/merchants'
import { specWith } from '../goods/specs'
import { giftCart } from './cart'
import { chooseGift, giftDetail } from './gifts'
import { cartChanges } from '../cart/cart-changes'

const linesOf = (ask: Ask) =>
  giftCart
    .of(ask)
    .rows.map((line) => ({ ...line, spec: specWith(line.ggid)!, bid: specWith(line.ggid)!.good.bid }))

export function cart(ask: Ask) {
  const lines = linesOf(ask)
  // A Set keeps the order of first appearance, so merchants are listed as their first lines stand
  // in the cart.
  const bids = [...new Set(lines.map(({ bid }) => bid))]
  return {
    status: 1,
    cartlist: bids.map((bid) => ({
      bid,
      checked: true,
      binfo: sellerOf(bid),
      prolist: lines
        .filter((line) => line.bid === bid)
        .map(({ id, num, spec }) => {
          const { product, guigelist } = giftDetail(spec.good, memberOf(ask))
          return { id, num, checked: true, product, guige: guigelist[spec.ks] }
        }),
    })),
  }
}

export function addcart(ask: Ask) {
  const { proid, ggid, num } = ask.data
  const cart = giftCart.of(ask)
  const { spec } = chooseGift(proid, ggid, num)
  const known = cart.rows.find((line) => line.ggid === spec.id)
  // The stock has to cover the line as a whole: with 2 in the cart and a stock of 4, adding 3 is
  // refused, because 5 is more than 4.
  const all = (known?.num ?? 0) + Number(num)
  if (all > spec.stock) refuse('库存不足')
  if (known) known.num = all
  else cart.add({ ggid: spec.id, num: all })
  return { status: 1, msg: '添加成功' }
}

export const { cartChangenum, cartdelete } = cartChanges(giftCart)
