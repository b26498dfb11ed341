import { toList, toNumber } from '@/app'
import type { LineOrderRecord } from '@/records/line-order'
import type { Loose } from '@/records/loose'
import type { OrderLineRecord } from '@/records/order'

/** The one product that most orders hold, as `OrderLine` draws it. */
export const productLine = (order: LineOrderRecord): Partial<OrderLineRecord> => ({
  proid: order.proid,
  name: order.proname,
  pic: order.propic,
  sell_price: order.sell_price,
  num: order.num ?? 1,
})

/** How many pieces an order of several goods holds, without those that were given back. */
export const piecesIn = ({ prolist }: { prolist?: { num?: Loose; refund_num?: Loose }[] | '' }): number =>
  toList(prolist).reduce((sum, { num, refund_num }) => sum + toNumber(num) - toNumber(refund_num), 0)
