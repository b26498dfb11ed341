/*
 * Makes a pay order of 18 with no orders behind it, for the merchant found by dropping the last
 * digit of the id: 25 means merchant 2.
 */
import { memberOf, refuse, type Ask } from '../ask'
import { merchants } from '../shop/goods'
import { newPayOrder } from '../shop/pay-orders'

/** What guests pay a merchant at once. */
export function createpayorder(ask: Ask) {
  const { id: mid } = memberOf(ask)
  const bid = Math.floor(Number(ask.data.id) / 10)
  if (!merchants.some(({ id }) => id === bid)) refuse('收款项目不存在')
  return {
    status: 1,
    payorderid: newPayOrder(mid, [], { money: 18, tourl: `/pages/shop/fastbuy2?bid=${bid}` }).id,
  }
}
