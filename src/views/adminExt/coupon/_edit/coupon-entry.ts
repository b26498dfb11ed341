import { isSet, same, toList, toNumber, type Fault } from '@/app'
import type { CouponGood, StaffCoupon } from '@/records/staff-coupon'
import type { kindOf } from './coupon-kinds'

type Kind = ReturnType<typeof kindOf>

/** Where the goods stand that a coupon is for. */
export const goodsFields = ['products', 'services', 'categories'] as const
export type GoodsField = (typeof goodsFields)[number]

const text = (value: unknown) => String(value ?? '')
/** What may be left out is no 0 to correct. */
const some = (value: unknown) => (isSet(value) ? String(value) : '')

/** A coupon as it is entered. */
export const entryOf = (coupon: StaffCoupon) => ({
  name: text(coupon.name),
  money: text(coupon.money),
  /** As customers know it: 8.5 for what is kept as 85. */
  discount: toNumber(coupon.discount) ? String(toNumber(coupon.discount) / 10) : '',
  limit_count: text(coupon.limit_count),
  minprice: some(coupon.minprice),
  stock: text(coupon.stock),
  perlimit: some(coupon.perlimit),
  price: some(coupon.price),
  score: some(coupon.score),
  starttime: text(coupon.starttime).slice(0, 10),
  endtime: text(coupon.endtime).slice(0, 10),
  yxqdays: text(coupon.yxqdays),
  isOnSale: !same(coupon.status, 0),
  products: toList(coupon.products),
  services: toList(coupon.services),
  categories: toList(coupon.categories),
})
export type CouponEntry = ReturnType<typeof entryOf>

export function faultOf(entry: CouponEntry, kind: Kind): Fault {
  const { name, money, discount, limit_count, stock, starttime, endtime, yxqdays, products, services } = entry
  if (!name) return '请输入名称'
  if (kind?.worth === 'money' && !(Number(money) > 0)) return '请输入面额'
  if (kind?.worth === 'discount' && !(Number(discount) > 0 && Number(discount) < 10))
    return ['请输入 0 到 10 之间的折扣', '折扣']
  if (kind?.worth === 'limit_count' && !(Number(limit_count) > 0)) return '请输入可用次数'
  if (!stock) return '请输入库存'
  if (!starttime) return '请选择开始日期'
  if (!endtime) return '请选择结束日期'
  if (endtime < starttime) return ['结束日期不能早于开始日期', '结束日期']
  if (!(Number(yxqdays) > 0)) return '请输入有效天数'
  return kind?.gives && !products.length && !services.length && '请添加可兑换的商品'
}

/** What is sent: nothing that this kind of coupon doesn't have. */
export function couponOf(entry: CouponEntry, kind: Kind) {
  const { isOnSale, money, discount, limit_count, minprice, perlimit, price, score, ...rest } = entry
  const worth = { money, discount: Math.round(Number(discount) * 10), limit_count }
  const namesOf = (goods: CouponGood[]) => goods.map(({ id, give_num = 1 }) => ({ id, give_num }))
  return {
    ...rest,
    ...{ perlimit: perlimit || 0, price: price || 0, score: score || 0 },
    ...(kind?.worth && { [kind.worth]: worth[kind.worth] }),
    ...(kind?.threshold && { minprice: minprice || 0 }),
    ...Object.fromEntries(goodsFields.map((field) => [field, namesOf(entry[field])])),
    status: isOnSale ? 1 : 0,
  }
}
