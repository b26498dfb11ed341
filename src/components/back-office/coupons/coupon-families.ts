import { assumed, t } from '@/app'

/** The staff keep the coupons of the shop and those of the restaurant apart. */
export const couponFamilies = {
  shop: {
    module: 'ApiAdminCoupon',
    sale: assumed.couponSale,
    settings: assumed.couponSettings,
    edit: 'edit',
    what: () => `该${t('优惠券')}`,
  },
  restaurant: {
    module: 'ApiAdminRestaurantCoupon',
    sale: assumed.restaurantCouponSale,
    settings: assumed.restaurantCouponSettings,
    edit: 'edit?restaurant=1',
    what: () => '该优惠券',
  },
}

export type CouponFamily = keyof typeof couponFamilies
