import type { OrderLineRecord } from '@/records/order'

/** A line in a request for its money: what counts there is how many of it are given back. */
export const returnedLine = (line: OrderLineRecord): OrderLineRecord => ({
  ...line,
  num: line.refund_num ?? line.num,
  refund_num: 0,
})
