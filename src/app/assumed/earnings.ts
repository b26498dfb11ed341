/** What members earn beside their commission: shares of what the operator, a team or a region takes in. */
export const earnings = {
  /** POST: a kind of dividend with what it has come to so far. */
  shareholderDividends: 'ApiAgent/fenhong',
  teamDividends: 'ApiAgent/teamfenhong',
  areaDividends: 'ApiAgent/areafenhong',
  investorDividends: 'ApiAgent/touzifenhong',
  returnDividends: 'ApiAgent/fenhong_huiben',
  merchantTeamDividends: 'ApiAgent/business_teamfenhong',
  /** POST: the orders that dividends were paid for; what the member's orders have come to; who earns most. */
  sharedOrders: 'ApiAgent/fhorder',
  orderPerformance: 'ApiAgent/orderYeji',
  commissionRanking: 'ApiAgent/commissionranking',
  dividendRanking: 'ApiAgent/fenhongranking',
  /** POST: commission that is held back until an order form has been confirmed. */
  heldCommission: 'ApiAgent/baodanfreezelog',
}
