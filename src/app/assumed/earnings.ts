/** What members earn beside their commission: shares of what the operator, a team or a region takes in. */

/** POST: a kind of dividend with what it has come to so far. */
export const shareholderDividends = 'ApiAgent/fenhong'
export const teamDividends = 'ApiAgent/teamfenhong'
export const areaDividends = 'ApiAgent/areafenhong'
export const investorDividends = 'ApiAgent/touzifenhong'
export const returnDividends = 'ApiAgent/fenhong_huiben'
export const merchantTeamDividends = 'ApiAgent/business_teamfenhong'
/** POST: the orders that dividends were paid for; what the member's orders have come to; who earns most. */
export const sharedOrders = 'ApiAgent/fhorder'
export const orderPerformance = 'ApiAgent/orderYeji'
export const commissionRanking = 'ApiAgent/commissionranking'
export const dividendRanking = 'ApiAgent/fenhongranking'
/** POST: commission that is held back until an order form has been confirmed. */
export const heldCommission = 'ApiAgent/baodanfreezelog'
