/** What the staff have verified, the store centre, and members whom the staff look up. */
export const verification = {
  /** POST: what the staff member has verified, all of it, of a customer or of a `month` in a `year`. */
  verifications: 'ApiAdminHexiao/record',
  /** GET: the years and months in which there is something. */
  verificationYears: 'ApiAdminHexiao/recordgroup',

  /** GET: the member's application for a store as `info`; POST: the application. Status 2: they have one. */
  storeApplication: 'ApiMendianup/apply',
  /** GET: the store that the member runs. */
  storeCentre: 'ApiMendianCenter/my',
  /** POST: what was verified in the store. */
  storeVerifications: 'ApiMendianup/hexiaolog',
  /** GET: the store's commission, and how it can be paid out; POST: a withdrawal, as `money` and `paytype`. */
  storeWithdrawal: 'ApiMendianCenter/withdraw',
  /** POST: moves `money` of the commission into the balance. */
  storeTransfer: 'ApiMendianCenter/transfer',
  /** POST: earlier withdrawals. GET and POST: the accounts that they are paid to. */
  storeWithdrawals: 'ApiMendianCenter/withdrawlog',
  storeAccounts: 'ApiMendianCenter/mdtxset',

  /** POST: the members whom a `keyword` finds; GET: one of them, by `mid`. */
  memberSearch: 'ApiSearchmember/searchmember',
  foundMember: 'ApiSearchmember/memberdetail',
  /** POST: the cards for several uses that a member (`mid`) has, and what was filled in under a phone number (`tel`). */
  memberCards: 'ApiSearchmember/couponrecord',
  memberFiles: 'ApiSearchmember/formlog',

  /** POST: an application to the payment provider; those that were sent. */
  payeeApplication: 'ApiSxpay/apply',
  payeeApplications: 'ApiSxpay/myapply',
}
