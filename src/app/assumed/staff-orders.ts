/** What the back office asks about orders. */
export const staffOrders = {
  /** GET: a shop order with goods sold by weight; POST: ships it with what was picked, as `prolist`. */
  shipByWeight: 'ApiAdminOrder/weightOrderFahuo',
  /** GET: one request for the money of an order. */
  refundRequest: 'ApiAdminOrder/shopRefundOrderDetail',
  /** The deliveries of an order that comes again and again, and one of them; POST to the last sends one. */
  periodicPlan: 'ApiAdminOrder/cycleplanlist',
  periodicDelivery: 'ApiAdminOrder/cycleplandetail',
  /** GET: one stay, the refund of its deposit, and one sign-up. */
  stay: 'ApiAdminHotelOrder/orderdetail',
  depositRefund: 'ApiAdminHotelOrder/refundyajinDetail',
  signup: 'ApiAdminHuodongOrder/orderdetail',
}
