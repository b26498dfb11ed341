import type { Ask } from '../ask'
import type { Store } from '../merchants/stores'
import type { HeldOrder } from '../orders/all-orders'
import { ordersFor } from '../staff/order-answers'

/** What customers will fetch at a store. Goods that may have to be paid back stay there. */
export const waitingAt = ({ id: mdid, bid }: Store, ask: Ask): HeldOrder[] =>
  ordersFor({ bid, mdid }, 'shop', ask).filter(
    ({ order }) => [1, 2, 8].includes(order.status) && order.refund_status !== 1,
  )
