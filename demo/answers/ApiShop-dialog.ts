/*
 * Answers what the product dialog shows and puts the chosen spec into the member's cart.
 */
import { memberOf, refuse, type Ask } from '../ask'
import { addToCart, cartOf } from '../shop/cart'
import { detailOf, goodWith } from '../shop/product'
import { specWith } from '../shop/specs'

export function getproductdetail({ data, root }: Ask) {
  return { status: 1, ...detailOf(goodWith(data.id) ?? refuse('商品不存在'), root), shopset: {} }
}

export function addcart(ask: Ask) {
  const { proid, ggid, num, glass_record_id = 0 } = ask.data
  const { id: mid } = memberOf(ask)
  const spec = specWith(ggid)
  if (spec?.good.id !== Number(proid)) refuse('商品规格不存在')
  // What the cart already holds counts too: with 3 there and a stock of 5, 2 more pass and 3 are
  // refused.
  const has = cartOf(mid).find((line) => line.ggid === spec!.id)?.num ?? 0
  if (!(num >= 1) || has + Number(num) > spec!.stock) refuse('库存不足')
  addToCart({ mid, proid: Number(proid), ggid: spec!.id, num: Number(num), glass_record_id })
  return { status: 1, msg: '添加成功' }
}
