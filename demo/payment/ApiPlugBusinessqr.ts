/*
 * Opens a pay order of 18 that stands for no orders and leads back to the merchant's page.
 */
import { memberOf, refuse, type Ask } from '../ask'
import { merchants } from '../merchants/merchants'
import { askToPay } from './pay-orders'

/** What guests pay a merchant at once. */
export function createpayorder(ask: Ask) {
  const member = memberOf(ask)
  // The last digit of the id is cut off: 123 gives merchant 12.
  const bid = Math.floor(Number(ask.data.id) / 10)
  if (!merchants.some(({ id }) => id === bid)) refuse('收款项目不存在')
  const tourl = `/pages/shop/fastbuy2?bid=${bid}`
  return { status: 1, payorderid: askToPay(member, { title: '到店茶位', money: 18, tourl }) }
}
