/*
 * Prices a restaurant meal in cents, from the cart lines to the bill. `mealOf` checks the stock
 * and gathers the sum, the level discount and the coupons and promotions within reach; `settle`
 * then applies what the member has picked from these. It also changes state: it spends points and
 * coupon and lowers the stock on the dish objects, and the `undo` it returns reverses both.
 */
import { oneOf, refuse, type Ask, type Fields } from '../ask'
import { reaching } from '../checkout/order-parts'
import { couponsOf } from '../coupons/coupons'
import { namesDish } from '../coupons/reach'
import { levelDiscount, levelRate } from '../member/levels'
import type { Member } from '../members'
import { sellerOf } from '../merchants/merchants'
import { fromCents } from '../texts'
import { dishRow, dishWith, ordinary, stockOfDish } from './dish'
import { chosenDish, dishPrice, totalOf, type DishLine } from './dish-carts'
import { chosenCoupon, paidByPoints, spend, worthOfCoupon, worthOfPoints } from '../checkout/spending'

interface Promotion extends Fields {
  id: number
  /** Yuan. */
  from: number
  atTable?: boolean
}

/**
 * A gift is a dish id, and those follow from the position in `homeDishes`: 1015 is the fifteenth
 * entry, so a dish inserted before it would change the gift.
 */
const promotions: Promotion[] = [
  { id: 1, from: 60, type: 1, tip: '满减', name: '满 60 元减 8 元', money: 8 },
  { id: 2, from: 80, type: 2, tip: '赠品', name: '满 80 元送鲜榨橙汁一杯', gift: 1015 },
  { id: 3, from: 20, type: 7, tip: '折扣', name: '最实惠的一道菜半价', zhekou: 5, atTable: true },
]

/**
 * The threshold is in yuan and the sum in cents, so 60 is reached at 6000. A sum of Infinity, as
 * the dish page passes, leaves only the table condition.
 */
export const promotionsOf = (sum: number, atTable: boolean) =>
  promotions.filter((one) => one.from * 100 <= sum && (atTable || !one.atTable))

/** Dishes of one restaurant; amounts in cents. */
interface Meal {
  bid: number
  lines: DishLine[]
  sum: number
  level: number
  coupons: Fields[]
  promotions: Promotion[]
}

/** Nobody's discount and coupons count where it isn't known who eats. */
export function mealOf(member: Member | undefined, lines: DishLine[], atTable: boolean): Meal {
  if (!lines.length) refuse('这些菜品已经下单')
  for (const { dish } of lines) {
    // Several lines may hold the same dish and all draw on one stock: lines of 12 and 10 together
    // exceed 20 left, though each alone would pass.
    const wanted = lines.reduce((sum, line) => sum + (line.dish === dish ? line.num : 0), 0)
    const left = stockOfDish(dish)
    if (!left) refuse(`${dish.name}已售罄，请换一道菜`)
    if (wanted > left) refuse(`${dish.name}只剩${left}份`)
  }
  const { bid } = lines[0].dish
  const sum = Math.round(totalOf(lines) * 100)
  // At a table coupons of type 4 drop out, elsewhere those of type 10. The level discount is a
  // percentage: 5 on 10000 cents is 500.
  return {
    bid,
    lines,
    sum,
    level: member ? Math.round((sum * levelDiscount(member)) / 100) : 0,
    coupons: reaching(
      (member ? couponsOf(member, bid) : []).filter(({ type }) => type !== (atTable ? 4 : 10)),
      sum,
      lines.map((line) => ({ isNamed: namesDish(line.dish), cents: Math.round(totalOf([line]) * 100) })),
    ),
    promotions: promotionsOf(sum, atTable),
  }
}

/** As both checkouts show it. */
export function mealAnswer({ bid, lines, sum, level, coupons, promotions }: Meal): Fields {
  // In `prodatastr` commas part the fields and hyphens the lines: two of dish 1001 in
  // specification 100101 are "1001,100101,2", followed by the line's id only where it has one.
  return {
    bid,
    business: sellerOf(bid),
    prodata: lines.map(chosenDish),
    prodatastr: lines
      .map(({ dish, spec, num, id }) => [dish.id, spec.id, num, id || []].flat().join())
      .join('-'),
    product_price: fromCents(sum),
    leveldk_money: fromCents(level),
    manjian_money: 0,
    couponList: coupons,
    couponrid: 0,
    cuxiaolist: promotions,
  }
}

export const payer = (member: Member): Fields => ({
  discount: levelRate(member),
  score: member.funds.score,
  ...worthOfPoints(member),
})

export function getcuxiaoinfo({ data }: Ask) {
  const { gift, ...info } = oneOf(promotions, data.id, '促销活动已结束')
  const product = dishWith(gift)
  return {
    status: 1,
    info,
    ...(product && { product: dishRow(product), guige: { name: '', sell_price: product.price.toFixed(2) } }),
  }
}

interface Charges {
  /** Amounts in cents: of the dishes' own, and on top of all that is taken off. */
  own: number
  onTop?: number
  /** What a discount coupon counts for beside the dishes. */
  rated?: number
  /** What is added to a bill of this amount. */
  fee?: (due: number) => number
}

/** What a meal costs with what the member has chosen, and how it is taken from them and given back. */
export function settle(member: Member, meal: Meal, data: Fields, entry: Fields, charges: Charges) {
  const { sum, level } = meal
  const coupon = chosenCoupon(meal.coupons, entry.couponrid)
  const { cuxiaoid } = entry
  const promotion = Number(cuxiaoid) ? oneOf(meal.promotions, cuxiaoid, '促销活动不可用') : undefined
  const rated = sum + (charges.rated ?? 0) - level
  const reduction = worthOfCoupon(coupon, rated)
  const onTop = coupon?.type === 4 ? 0 : (charges.onTop ?? 0)
  const promoted = promotion ? worthOf(promotion, meal) : 0
  // From 10000 for the dishes, 500 by level and 800 by promotion leave 8700 if `own` and
  // `reduction` are 0. The floor at zero keeps large reductions from eating into `onTop`, which is
  // added afterwards.
  const dishes = Math.max(0, sum + charges.own - level - reduction - promoted)
  const points = paidByPoints(member, dishes + onTop, data.usescore)
  const due = dishes + onTop - points
  const fee = charges.fee?.(due) ?? 0
  // Coupon and promotion are looked up before anything is taken, so a promotion refused above
  // leaves points and stock as they were.
  const giveBack = spend(member, { points, coupons: [coupon] })
  cook(meal.lines, 1)
  return {
    product_price: fromCents(sum),
    leveldk_money: fromCents(level),
    coupon_money: fromCents(reduction),
    ...(coupon?.type === 4 && { freight_price: fromCents(0) }),
    cuxiao_money: fromCents(-promoted),
    scoredk_money: fromCents(points),
    service_money: fromCents(fee),
    totalprice: fromCents(due + fee),
    undo() {
      giveBack()
      cook(meal.lines, -1)
    },
  }
}

/** So many portions fewer are left, or more. */
function cook(lines: DishLine[], sign: 1 | -1) {
  // An unset stock is written as a number from the first order on: two portions leave 97, and
  // undoing that stores 99.
  for (const { dish, num } of lines) dish.stock = (dish.stock ?? ordinary) - sign * num
}

function worthOf({ type, money = 0, zhekou }: Promotion, { lines }: Meal): number {
  if (type !== 7) return money * 100
  const cheapest = Math.min(...lines.map(dishPrice))
  // With a cheapest price of 18 yuan and `zhekou` 5, 18 * 5 * 10 takes off 900 cents.
  return Math.round(cheapest * (10 - zhekou) * 10)
}
