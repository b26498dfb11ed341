/** What the staff keep of merchants and goods. */

/** POST: the merchants with what they may sell, and have sold. */
export const salesQuotas = 'ApiAdminBusiness/index'
/** POST: how much a merchant (`bid`) may sell, as `sales_quota`. */
export const salesQuota = 'ApiAdminBusiness/setquota'
/** GET and POST: the settings of a merchant's category of goods; `clist` are those that it may stand under. */
export const merchantCategory = 'ApiAdminProductCategory2/edit'
/** GET and POST: the settings of a coupon of the shop, and of the restaurant; the fields are those of `StaffCoupon`. */
export const couponSettings = 'ApiAdminCoupon/edit'
export const restaurantCouponSettings = 'ApiAdminRestaurantCoupon/edit'
/** POST: whether members can take a coupon (`id`), as `st`. */
export const couponSale = 'ApiAdminCoupon/setst'
export const restaurantCouponSale = 'ApiAdminRestaurantCoupon/setst'
/** GET and POST: the settings of what is exchanged for points. */
export const pointsGoodSettings = 'ApiAdminScoreshopProduct/edit'
