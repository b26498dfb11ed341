/** What a restaurant's staff ask for; the module takes the first part of the page's name. */

/** GET: a table (`id`) with its guests and what they have ordered. */
export const waitersTable = 'ApiAdminRestaurantTable/waiterDetail'
/** POST: guests (`renshu`) sit down at a table (`id`). */
export const openTable = 'ApiAdminRestaurantTable/open'
/** POST: a table (`id`) is ready for the next guests. */
export const clearTable = 'ApiAdminRestaurantTable/clear'
/** GET: what a table owes; POST: it has paid the `totalprice` that was shown. */
export const payTable = 'ApiAdminRestaurantTable/waiterPay'
/** GET and POST: a table's settings; its `status` is -1 while it is out of use, else 0. */
export const tableSettings = 'ApiAdminRestaurantTable/edit'
/** GET and POST: the same of a category of tables. */
export const tableCategory = 'ApiAdminRestaurantTableCategory/edit'
/** POST: the tables, and whether they can be booked at a `time` for `renshu` guests. */
export const tablesForGuests = 'ApiAdminRestaurantBooking/tableList'
/** GET: one booking, as `detail`. */
export const guestsBooking = 'ApiAdminRestaurantBookingOrder/detail'
/** GET: an order, as `detail`. */
export const dineIn = 'ApiAdminRestaurantShopOrder/detail'
export const takeaway = 'ApiAdminRestaurantTakeawayOrder/detail'
/** POST: an order (`orderid`) has come to the state `st`: 12 accepted, 2 out of the kitchen, 3 completed. */
export const moveDineIn = 'ApiAdminRestaurantShopOrder/setst'
export const moveTakeaway = 'ApiAdminRestaurantTakeawayOrder/setst'
/** GET: a stored item, as `info`. */
export const guestsItem = 'ApiAdminRestaurantDepositOrder/detail'
/** POST: whether an item (`orderid`) is kept, as `type`: "access" or "refuse". */
export const checkItem = 'ApiAdminRestaurantDepositOrder/check'
/** GET: the queues, each with its `next` number and those that were `called`. */
export const staffQueue = 'ApiAdminRestaurantQueue/index'
/** POST, each with the `id` of a number: it is called, its guests didn't come, or sit down. */
export const callNumber = 'ApiAdminRestaurantQueue/jiaohao'
export const passNumber = 'ApiAdminRestaurantQueue/guohao'
export const seatNumber = 'ApiAdminRestaurantQueue/ruzuo'
/** GET and POST: the settings of a queue. */
export const queueCategory = 'ApiAdminRestaurantQueue/categoryEdit'
/** GET and POST: the settings of a dish; `clist` are the categories. */
export const dishSettings = 'ApiAdminRestaurantProduct/edit'
/** GET and POST: the same of a category of dishes. */
export const dishCategory = 'ApiAdminRestaurantCategory/edit'
