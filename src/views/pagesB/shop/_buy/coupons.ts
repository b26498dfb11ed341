/*
 * Turns coupon ids into the shop's coupons, works out what they take off, and decides what a tap
 * on one does. The ids come from the member's choice or else from the proposal. A tap that adds a
 * coupon is tried out by running the new set through effectOf, whose undefined means that the set
 * can't be used.
 */
import { cents, isOn, same, toList, toNumber } from '@/app'
import type { ShopChoice } from './choices'
import { priceOf } from './lines'
import type { BuyCoupon, BuyShop, Checkout } from '@/records/shop-checkout'

/** What coupons do to a shop's order. */
interface CouponEffect {
  /** Cents. */
  money: number
  freeFreight: boolean
  /** The member discount doesn't count beside them. */
  noDiscount: boolean
}

/** In the order in which they were chosen. */
export function chosenCoupons({ couponList, couponrids }: BuyShop, { coupons }: ShopChoice): BuyCoupon[] {
  const offered = toList(couponList)
  // Ids that the shop doesn't offer drop out, so they take up no room under the limit. An empty
  // choice is still a choice; only a missing one falls back to the proposal.
  return (coupons ?? toList(couponrids)).flatMap((id) => offered.find((coupon) => same(coupon.id, id)) ?? [])
}

/** Nothing when a coupon for one unit of a product finds no unit left. */
export function effectOf(
  coupons: BuyCoupon[],
  { prodata }: BuyShop,
  { prices }: ShopChoice,
): CouponEffect | undefined {
  // Units already taken, by product id, so that two coupons can't take the same single piece.
  const used = new Map<string, number>()
  let money = 0
  for (const coupon of coupons) {
    if (same(coupon.type, 4)) continue
    if (same(coupon.type, 11)) {
      const products = [coupon.productids ?? []].flat().flatMap((ids) => String(ids).split(','))
      const place = prodata.findIndex(({ product, num }) => {
        const id = String(product.id)
        return products.includes(id) && toNumber(num) > (used.get(id) ?? 0)
      })
      if (place < 0) return undefined
      const id = String(prodata[place].product.id)
      used.set(id, (used.get(id) ?? 0) + 1)
      money += priceOf(prodata[place], prices[place])
    } else if (same(coupon.type, 10)) {
      // A discount of 85 leaves 85%: of 200.00 it takes 20000 * 15 / 100 = 3000.
      money += Math.round((cents(coupon.thistotalprice) * (100 - toNumber(coupon.discount))) / 100)
    } else {
      money += cents(coupon.couponmoney)
    }
  }
  return {
    money,
    freeFreight: coupons.some(({ type }) => same(type, 4)),
    noDiscount: isOn(coupons.at(-1)?.not_select_coupon),
  }
}

/** The coupons after a tap on one, or why it can't be used. */
export function tapCoupon(
  checkout: Pick<Checkout, 'ismultiselect'>,
  shop: BuyShop,
  choice: ShopChoice,
  id: number | string,
): BuyCoupon[] | string {
  const chosen = chosenCoupons(shop, choice)
  // Taking one away comes before the limit and the combining rules, so neither can refuse it.
  if (chosen.some((coupon) => same(coupon.id, id))) return chosen.filter((coupon) => !same(coupon.id, id))

  const tapped = toList(shop.couponList).find((coupon) => same(coupon.id, id))!
  const most = toNumber(shop.coupon_peruselimit)
  const hasRoom = chosen.length < most
  if (!hasRoom && most > 1) return `最多只能选用${most}张`
  // With a limit of 1 the tapped coupon replaces the chosen one.
  const others = hasRoom ? chosen : []
  if (isOn(checkout.ismultiselect) && others.length) {
    // A single earlier coupon may itself refuse company; with more of them, only the tapped one is
    // tested.
    const alone = others.length === 1 && !standsBesideOthers(others[0])
    if (alone || !standsBesideOthers(tapped)) return '不可一起使用'
  }
  const coupons = [...others, tapped]
  return effectOf(coupons, shop, choice) ? coupons : '已抵扣完成'
}

function standsBesideOthers({ type, is_multiselect }: BuyCoupon): boolean {
  return same(type, 1) && !same(is_multiselect, 0)
}
