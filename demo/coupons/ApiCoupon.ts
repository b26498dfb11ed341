import { memberOf, type Ask } from '../ask'
import { takeCoupon } from './coupons'

export function getcoupon(ask: Ask) {
  takeCoupon(memberOf(ask), ask.data.id)
  return { status: 1, msg: '领取成功' }
}
