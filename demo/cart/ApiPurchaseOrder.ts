import { refuse, type Ask } from '../ask'
import { specWith } from '../goods/specs'
import { ofMember } from '../records'

/** What members will ask the seller for together. */
const lists = ofMember<{ id: number; proid: number; ggid: number; num: number }>()

/** The list takes any quantity; stock counts when the order is made. */
export function addcart(ask: Ask) {
  const spec = specWith(ask.data.ggid) ?? refuse('商品规格不存在')
  const num = Number(ask.data.num)
  if (!(num >= 1)) refuse('数量不正确')
  lists.of(ask).add({ proid: spec.good.id, ggid: spec.id, num })
  return { status: 1, msg: '添加成功' }
}
