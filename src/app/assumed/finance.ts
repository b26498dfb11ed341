/** The money of the back office. */

/** GET: the day's money, what is waiting, and who is at work. */
export const financeHome = 'ApiAdminFinance/index'
/** GET and POST: the accounts to which the platform pays out what it holds for a merchant, or for a store. */
export const merchantAccounts = 'ApiAdminFinance/txset'
export const branchAccounts = 'ApiAdminFinance/mdtxset'
/** POST: what a store has withdrawn, what a merchant has of its subsidies, and what became of its gold. */
export const branchPayouts = 'ApiAdminFinance/mdwithdrawlog'
export const subsidyPayouts = 'ApiAdminCouponmoney/withdrawlog'
export const merchantGoldLog = 'ApiAdminFinance/goldlog'
/** GET: what a store has, and the others; POST: gives `money` of it to one of them, `mdid`. */
export const branchTransfer = 'ApiAdminFinance/transfermendianmoney'

/** GET: what a member wants to withdraw, and where to; POST: its new `status`, with the `reason` of a refusal. */
export const balanceRequest = 'ApiAdminFinance/withdrawdetail'
export const commissionRequest = 'ApiAdminFinance/comwithdrawdetail'
export const interestRequest = 'ApiAdminFinance/yuebaowithdrawdetail'

/** POST: what has come into the funds of all members and gone out of them, with its `count`. */
export const memberBalances = 'ApiAdminFinance/moneylog'
export const memberCommissions = 'ApiAdminFinance/commissionlog'
export const memberScores = 'ApiAdminFinance/scorelog'
export const memberInterests = 'ApiAdminFinance/yuebaolog'
export const memberRecharges = 'ApiAdminFinance/rechargelog'

/** POST: what the business has spent. GET: one expense, and the categories; POST: saves it. POST: deletes it. */
export const expenses = 'ApiAdminFinance/expend'
export const expense = 'ApiAdminFinance/expendEdit'
export const removeExpense = 'ApiAdminFinance/expendDel'
/** POST: what was put into the lockers from which customers take their goods. */
export const restocks = 'ApiAdminFinance/pickupdeviceaddstocklog'
