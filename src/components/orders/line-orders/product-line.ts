import type { LineOrderRecord } from '@/records/line-order'
import type { OrderLineRecord } from '@/records/order'

/** The one product that most orders hold, as `OrderLine` draws it. */
export const productLine = (order: LineOrderRecord): Partial<OrderLineRecord> => ({
  proid: order.proid,
  name: order.proname,
  pic: order.propic,
  sell_price: order.sell_price,
  num: order.num ?? 1,
})
