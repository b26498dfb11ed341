/** What the back office asks about orders. */

/** GET: a shop order with goods sold by weight; POST: ships it with what was picked, as `prolist`. */
export const shipByWeight = 'ApiAdminOrder/weightOrderFahuo'
/** GET: one request for the money of an order. */
export const refundRequest = 'ApiAdminOrder/shopRefundOrderDetail'
/** The deliveries of an order that comes again and again, and one of them; POST to the last sends one. */
export const periodicPlan = 'ApiAdminOrder/cycleplanlist'
export const periodicDelivery = 'ApiAdminOrder/cycleplandetail'
/** GET: one stay, the refund of its deposit, and one sign-up. */
export const stay = 'ApiAdminHotelOrder/orderdetail'
export const depositRefund = 'ApiAdminHotelOrder/refundyajinDetail'
export const signup = 'ApiAdminHuodongOrder/orderdetail'
