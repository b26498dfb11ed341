/** The money of the back office. */
export const finance = {
  /** GET: the day's money, what is waiting, and who is at work. */
  financeHome: 'ApiAdminFinance/index',
  /** GET and POST: the accounts to which the platform pays out what it holds for a merchant, or for a store. */
  merchantAccounts: 'ApiAdminFinance/txset',
  branchAccounts: 'ApiAdminFinance/mdtxset',
  /** POST: what a store has withdrawn, what a merchant has of its subsidies, and what became of its gold. */
  branchPayouts: 'ApiAdminFinance/mdwithdrawlog',
  subsidyPayouts: 'ApiAdminCouponmoney/withdrawlog',
  merchantGoldLog: 'ApiAdminFinance/goldlog',
  /** GET: what a store has, and the others; POST: gives `money` of it to one of them, `mdid`. */
  branchTransfer: 'ApiAdminFinance/transfermendianmoney',

  /** GET: what a member wants to withdraw, and where to; POST: its new `status`, with the `reason` of a refusal. */
  balanceRequest: 'ApiAdminFinance/withdrawdetail',
  commissionRequest: 'ApiAdminFinance/comwithdrawdetail',
  interestRequest: 'ApiAdminFinance/yuebaowithdrawdetail',

  /** POST: what has come into the funds of all members and gone out of them, with its `count`. */
  memberBalances: 'ApiAdminFinance/moneylog',
  memberCommissions: 'ApiAdminFinance/commissionlog',
  memberScores: 'ApiAdminFinance/scorelog',
  memberInterests: 'ApiAdminFinance/yuebaolog',
  memberRecharges: 'ApiAdminFinance/rechargelog',

  /** POST: what the business has spent. GET: one expense, and the categories; POST: saves it. POST: deletes it. */
  expenses: 'ApiAdminFinance/expend',
  expense: 'ApiAdminFinance/expendEdit',
  removeExpense: 'ApiAdminFinance/expendDel',
  /** POST: what was put into the lockers from which customers take their goods. */
  restocks: 'ApiAdminFinance/pickupdeviceaddstocklog',
}
