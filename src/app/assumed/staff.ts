/** What the back office asks for its own pages. Others of it have files of their own beside this one. */

/** POST: logs staff in, by `un` and `pwd`. */
export const staffLogin = 'ApiAdminIndex/login'
/** GET: who is at work, what they may do, and how much is waiting. */
export const backOffice = 'ApiAdminIndex/index'
/** GET: the account at work. */
export const staffAccount = 'ApiAdminIndex/setpage'
/** POST: whether the store takes orders, as `is_open`. */
export const storeOpen = 'ApiAdminIndex/setopen'
/** GET and POST: what a merchant says of its store. */
export const storeSettings = 'ApiAdminIndex/setinfo'
/** GET: the merchant's balance; POST: tops it up and answers a `payorderid`. */
export const storeRecharge = 'ApiAdminIndex/recharge'
/** POST: another password. */
export const staffPassword = 'ApiAdminIndex/setpwd'
