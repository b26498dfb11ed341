import type { CartGroup, CartLineRecord } from '@/records/cart'
import { productRow } from '../goods/product'
import { specWith } from '../goods/specs'
import { sellerOf } from '../merchants/merchants'
import type { CartLine } from './cart'

/** Lines of a cart, or of a list that is kept like one. */
type Line = Pick<CartLine, 'id' | 'ggid' | 'num'> & { glass_record_id?: number }

export const bidOf = ({ ggid }: Pick<Line, 'ggid'>) => specWith(ggid)!.good.bid

/** As carts show them: merchant by merchant, everything ticked. */
export function cartGroups(lines: Line[]): CartGroup[] {
  return [...new Set(lines.map(bidOf))].map((bid) => ({
    bid,
    binfo: sellerOf(bid),
    prolist: lines.filter((line) => bidOf(line) === bid).map(lineRow),
  }))
}

function lineRow({ id, num, ggid, glass_record_id }: Line): CartLineRecord {
  const { good, name, price, stock, limit_start } = specWith(ggid)!
  return {
    id,
    num,
    checked: true,
    product: productRow(good),
    guige: { id: ggid, name, sell_price: price.toFixed(2), stock, limit_start },
    ...(glass_record_id && { glassrecord: { id: glass_record_id } }),
  }
}
