/*
 * Carries a coupon from its record into a form and back. `entryOf` makes editable text and lists
 * of it, `faultOf` names the first thing wrong with them, and `couponOf` builds what is sent. The
 * kind decides which worth and threshold take part; without a known kind no worth is checked, and
 * neither of the two is sent.
 */
import { isSet, same, toList, toNumber, type Fault } from '@/app'
import type { CouponGood, StaffCoupon } from '@/records/staff-coupon'
import type { CouponKind } from './coupon-kinds'
import type { GoodsField } from './coupon-pickers'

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
type CouponEntry = ReturnType<typeof entryOf>

export function faultOf(entry: CouponEntry, kind?: CouponKind): Fault {
  const { name, money, discount, limit_count, stock, starttime, endtime, yxqdays, products, services } = entry
  if (!name) return '请输入名称'
  if (kind?.worth === 'money' && !(Number(money) > 0)) return '请输入面额'
  // One digit with at most one decimal, and above 0: '8.5' passes, while '10', '8.55', '0' and ''
  // don't.
  if (kind?.worth === 'discount' && !(/^\d(\.\d)?$/.test(discount) && Number(discount) > 0))
    return '请输入 0.1 到 9.9 的折扣'
  if (kind?.worth === 'limit_count' && !(Number(limit_count) > 0)) return '请输入可用次数'
  if (!stock) return '请输入库存'
  if (!starttime) return '请选择开始日期'
  if (!endtime) return '请选择结束日期'
  // Both are year-month-day text of equal length, so comparing them as strings orders them by
  // date; the same day passes.
  if (endtime < starttime) return ['结束日期不能早于开始日期', '结束日期']
  if (!(Number(yxqdays) > 0)) return '请输入有效天数'
  // Either products or services will do; categories don't count, as they name no certain goods.
  return kind?.gives && !products.length && !services.length && '请添加可兑换的商品'
}

/** What is sent: nothing that this kind of coupon doesn't have. `named` are the sorts of goods that it may be for. */
export function couponOf(entry: CouponEntry, named: GoodsField[], kind?: CouponKind) {
  const { name, stock, starttime, endtime, yxqdays, money, discount, limit_count } = entry
  // Undoes the division by 10 in `entryOf`, so 8.5 is sent as 85; rounding removes what binary
  // fractions may add. An empty discount becomes 0 here, but is sent only if the kind is worth a
  // discount.
  const worth = { money, discount: Math.round(Number(discount) * 10), limit_count }
  const idsOf = (goods: CouponGood[]) => goods.map(({ id, give_num = 1 }) => ({ id, give_num }))
  return {
    name,
    stock,
    starttime,
    endtime,
    yxqdays,
    status: entry.isOnSale ? 1 : 0,
    perlimit: entry.perlimit || 0,
    price: entry.price || 0,
    score: entry.score || 0,
    ...(kind?.worth && { [kind.worth]: worth[kind.worth] }),
    ...(kind?.threshold && { minprice: entry.minprice || 0 }),
    ...Object.fromEntries(named.map((field) => [field, idsOf(entry[field])])),
  }
}
