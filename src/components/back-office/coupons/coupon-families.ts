import { assumed, isOn, t } from '@/app'

/** The staff keep the coupons of the shop and those of the restaurant apart. */
export const couponFamilies = {
  shop: {
    module: 'ApiAdminCoupon',
    sale: assumed.couponSale,
    settings: assumed.couponSettings,
    list: '/adminExt/coupon/index',
    edit: 'edit',
    what: () => `该${t('优惠券')}`,
  },
  restaurant: {
    module: 'ApiAdminRestaurantCoupon',
    sale: assumed.restaurantCouponSale,
    settings: assumed.restaurantCouponSettings,
    list: '/adminExt/coupon/restaurantList',
    edit: 'edit?restaurant=1',
    what: () => '该优惠券',
  },
}

export type CouponFamily = keyof typeof couponFamilies

/** Whose coupons the link of a page means: with `restaurant` those of the restaurant. */
export const familyIn = ({ restaurant }: { restaurant?: string }): CouponFamily =>
  isOn(restaurant) ? 'restaurant' : 'shop'
