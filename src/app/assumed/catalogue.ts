/** What the staff keep of merchants and goods. */
export const catalogue = {
  /** POST: the merchants with what they may sell, and have sold. */
  salesQuotas: 'ApiAdminBusiness/index',
  /** POST: how much a merchant (`bid`) may sell, as `sales_quota`. */
  salesQuota: 'ApiAdminBusiness/setquota',
  /** GET and POST: the settings of a merchant's category of goods; `clist` are those that it may stand under. */
  merchantCategory: 'ApiAdminProductCategory2/edit',
  /** GET and POST: the settings of a coupon of the shop, and of the restaurant; the fields are those of `StaffCoupon`. */
  couponSettings: 'ApiAdminCoupon/edit',
  restaurantCouponSettings: 'ApiAdminRestaurantCoupon/edit',
  /** POST: whether members can take a coupon (`id`), as `st`. */
  couponSale: 'ApiAdminCoupon/setst',
  restaurantCouponSale: 'ApiAdminRestaurantCoupon/setst',
  /** GET and POST: the settings of what is exchanged for points. */
  pointsGoodSettings: 'ApiAdminScoreshopProduct/edit',
}
