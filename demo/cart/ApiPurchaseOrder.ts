/*
 * Keeps a purchase list per member, apart from the cart but with lines of the same shape, so
 * cartGroups and cartChanges serve it too. The same spec added twice becomes one line with the
 * sum.
 */
import { refuse, type AnswerOf, type Ask } from '../ask'
import { specWith } from '../goods/specs'
import { ofMember } from '../records'
import { cartGroups } from './cart-groups'
import { cartChanges } from './cart-changes'

/** What members will ask the seller for together. */
const lists = ofMember<{ id: number; proid: number; ggid: number; num: number }>()

/** The list takes any quantity; stock counts when the order is made. */
export function addcart(ask: Ask) {
  const spec = specWith(ask.data.ggid) ?? refuse('商品规格不存在')
  const num = Number(ask.data.num)
  // Negated so that NaN, from a missing or unreadable num, is refused as well.
  if (!(num >= 1)) refuse('数量不正确')
  const list = lists.of(ask)
  const known = list.rows.find(({ ggid }) => ggid === spec.id)
  if (known) known.num += num
  else list.add({ proid: spec.good.id, ggid: spec.id, num })
  return { status: 1, msg: '添加成功' }
}

export function index(ask: Ask): AnswerOf<'ApiPurchaseOrder/index'> {
  return { status: 1, cartlist: cartGroups(lists.of(ask).rows) }
}

export function cartChangenum(ask: Ask) {
  const num = Number(ask.data.num)
  if (!(num >= 1)) refuse('最小数量为1')
  lists.of(ask).change(ask.data.id, { num }, '商品已不在采购单')
  return { status: 1 }
}

/**
 * Only the deletion is shared; the cartChangenum of carts would cut the quantity down to the
 * stock.
 */
export const { cartdelete } = cartChanges(lists)
