/** What a restaurant's staff ask for; the module takes the first part of the page's name. */
export const restaurantFloor = {
  /** GET: a table (`id`) with its guests and what they have ordered. */
  waitersTable: 'ApiAdminRestaurantTable/waiterDetail',
  /** POST: guests (`renshu`) sit down at a table (`id`). */
  openTable: 'ApiAdminRestaurantTable/open',
  /** POST: a table (`id`) is ready for the next guests. */
  clearTable: 'ApiAdminRestaurantTable/clear',
  /** GET: what a table owes; POST: it has paid the `totalprice` that was shown. */
  payTable: 'ApiAdminRestaurantTable/waiterPay',
  /** GET and POST: a table's settings; its `status` is -1 while it is out of use, else 0. */
  tableSettings: 'ApiAdminRestaurantTable/edit',
  /** GET and POST: the same of a category of tables. */
  tableCategory: 'ApiAdminRestaurantTableCategory/edit',
  /** POST: the tables, and whether they can be booked at a `time` for `renshu` guests. */
  tablesForGuests: 'ApiAdminRestaurantBooking/tableList',
  /** GET: one booking, as `detail`. */
  guestsBooking: 'ApiAdminRestaurantBookingOrder/detail',
  /** GET: an order, as `detail`. */
  dineIn: 'ApiAdminRestaurantShopOrder/detail',
  takeaway: 'ApiAdminRestaurantTakeawayOrder/detail',
  /** POST: an order (`orderid`) has come to the state `st`: 12 accepted, 2 out of the kitchen, 3 completed. */
  moveDineIn: 'ApiAdminRestaurantShopOrder/setst',
  moveTakeaway: 'ApiAdminRestaurantTakeawayOrder/setst',
  /** GET: a stored item, as `info`. */
  guestsItem: 'ApiAdminRestaurantDepositOrder/detail',
  /** POST: whether an item (`orderid`) is kept, as `type`: "access" or "refuse". */
  checkItem: 'ApiAdminRestaurantDepositOrder/check',
  /** GET: the queues, each with its `next` number and those that were `called`. */
  staffQueue: 'ApiAdminRestaurantQueue/index',
  /** POST, each with the `id` of a number: it is called, its guests didn't come, or sit down. */
  callNumber: 'ApiAdminRestaurantQueue/jiaohao',
  passNumber: 'ApiAdminRestaurantQueue/guohao',
  seatNumber: 'ApiAdminRestaurantQueue/ruzuo',
  /** GET and POST: the settings of a queue. */
  queueCategory: 'ApiAdminRestaurantQueue/categoryEdit',
  /** GET and POST: the settings of a dish; `clist` are the categories. */
  dishSettings: 'ApiAdminRestaurantProduct/edit',
  /** GET and POST: the same of a category of dishes. */
  dishCategory: 'ApiAdminRestaurantCategory/edit',
}
