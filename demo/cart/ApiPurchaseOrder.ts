import { memberOf, refuse, type Ask } from '../ask'
import { purchaseList } from './purchase-list'
import { specWith } from '../goods/specs'

/** The list takes any quantity; stock counts when the order is made. */
export function addcart(ask: Ask) {
  const { id: mid } = memberOf(ask)
  const spec = specWith(ask.data.ggid) ?? refuse('商品规格不存在')
  const num = Number(ask.data.num)
  if (!(num >= 1)) refuse('数量不正确')
  purchaseList.unshift({ mid, proid: spec.good.id, ggid: spec.id, num })
  return { status: 1, msg: '添加成功' }
}
