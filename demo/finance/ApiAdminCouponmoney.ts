/*
 * Builds both withdrawal endpoints for coupon money with the makers from `./purses`.
 */
import { payoutOf, payoutsOf } from './purses'

export const withdraw = payoutOf('couponmoney', 'merchant', 'couponmoney', { couponwithdrawfee: 1 })
export const withdrawlog = payoutsOf('couponmoney')
