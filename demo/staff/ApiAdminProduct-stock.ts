import { refuse, type Ask } from '../ask'
import { specWith } from '../goods/specs'
import { entryCart } from './entry-carts'
import { staffOf } from './staff'

/** All that is in the staff's own cart has come into the store. */
export function shopstock(ask: Ask) {
  staffOf(ask, 'order')
  const { rows } = entryCart({ ...ask, data: {} })
  if (!rows.length) refuse('请先选择商品')
  for (const { ggid, num } of rows.splice(0)) specWith(ggid)!.stock += num
  return { status: 1, msg: '录入成功' }
}
