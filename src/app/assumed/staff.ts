/** What the back office asks for its own pages. Others of it have files of their own beside this one. */
export const staff = {
  /** POST: logs staff in, by `un` and `pwd`. */
  staffLogin: 'ApiAdminIndex/login',
  /** GET: who is at work, what they may do, and how much is waiting. */
  backOffice: 'ApiAdminIndex/index',
  /** GET: the account at work. */
  staffAccount: 'ApiAdminIndex/setpage',
  /** POST: whether the store takes orders, as `is_open`. */
  storeOpen: 'ApiAdminIndex/setopen',
  /** GET and POST: what a merchant says of its store. */
  storeSettings: 'ApiAdminIndex/setinfo',
  /** GET: the merchant's balance; POST: tops it up and answers a `payorderid`. */
  storeRecharge: 'ApiAdminIndex/recharge',
  /** POST: another password. */
  staffPassword: 'ApiAdminIndex/setpwd',
}
