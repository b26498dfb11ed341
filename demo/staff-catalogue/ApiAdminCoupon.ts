/*
 * Takes its four endpoints from `couponDesk`, called with `false`.
 */
import { couponDesk } from './coupon-desk'

export const { index, del, setst, edit } = couponDesk(false)
