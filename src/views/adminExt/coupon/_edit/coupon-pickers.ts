import type { CouponFamily } from '@/components/back-office/coupons/coupon-families'
import type { CouponKind } from './coupon-kinds'

/** Where each sort of goods is chosen that a coupon may be for. */
const pickers = {
  shop: [
    { field: 'products', text: '添加商品', link: '/admin/order/dkfastbuy?coupon=1' },
    { field: 'services', text: '添加服务', link: 'prolist?' },
    { field: 'categories', text: '添加分类', link: 'category?' },
  ],
  restaurant: [
    { field: 'products', text: '添加菜品', link: '/admin/restaurant/product/index?coupon=1' },
    { field: 'categories', text: '添加菜品分类', link: '/admin/restaurant/category/index?coupont=1' },
  ],
} as const

export type GoodsField = (typeof pickers)[CouponFamily][number]['field']

/** A coupon that gives goods names each of them. */
export const pickersOf = (family: CouponFamily, kind?: CouponKind) =>
  pickers[family].filter(({ field }) => !kind?.gives || field !== 'categories')
