import { trackingIn } from './deliveries'
import { dineInEndpoints, dineInLine } from './orders'
import { reviewsIn } from './reviews'

export const { orderlist, orderdetail, orderCollect, refund } = dineInEndpoints
export const { comment, commentdp, commentps, commentlist } = reviewsIn(dineInLine)
export const logistics = trackingIn(dineInLine)
