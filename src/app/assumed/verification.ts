/** What the staff have verified, the store centre, and members whom the staff look up. */

/** POST: what the staff member has verified, all of it, of a customer or of a `month` in a `year`. */
export const verifications = 'ApiAdminHexiao/record'
/** GET: the years and months in which there is something. */
export const verificationYears = 'ApiAdminHexiao/recordgroup'

/** GET: the member's application for a store as `info`; POST: the application. Status 2: they have one. */
export const storeApplication = 'ApiMendianup/apply'
/** GET: the store that the member runs. */
export const storeCentre = 'ApiMendianCenter/my'
/** POST: what was verified in the store. */
export const storeVerifications = 'ApiMendianup/hexiaolog'
/** GET: the store's commission, and how it can be paid out; POST: a withdrawal, as `money` and `paytype`. */
export const storeWithdrawal = 'ApiMendianCenter/withdraw'
/** POST: moves `money` of the commission into the balance. */
export const storeTransfer = 'ApiMendianCenter/transfer'
/** POST: earlier withdrawals. GET and POST: the accounts that they are paid to. */
export const storeWithdrawals = 'ApiMendianCenter/withdrawlog'
export const storeAccounts = 'ApiMendianCenter/mdtxset'

/** POST: the members whom a `keyword` finds; GET: one of them, by `mid`. */
export const memberSearch = 'ApiSearchmember/searchmember'
export const foundMember = 'ApiSearchmember/memberdetail'
/** POST: the cards for several uses that a member (`mid`) has, and what was filled in under a phone number (`tel`). */
export const memberCards = 'ApiSearchmember/couponrecord'
export const memberFiles = 'ApiSearchmember/formlog'

/** POST: an application to the payment provider; those that were sent. */
export const payeeApplication = 'ApiSxpay/apply'
export const payeeApplications = 'ApiSxpay/myapply'
