/** What the staff keep of merchants and goods. */
export const catalogue = {
  /** POST: the merchants with what they may sell, and have sold. */
  salesQuotas: 'ApiAdminBusiness/index',
  /** POST: how much a merchant (`bid`) may sell, as `sales_quota`. */
  salesQuota: 'ApiAdminBusiness/setquota',
}
