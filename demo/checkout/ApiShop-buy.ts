/*
 * Shows the checkout, checks promotions and discount codes, and places the orders. Showing and
 * ordering both go through basketsOf, which splits the goods by merchant, but createOrder keeps
 * nothing from buy: it reads each merchant's entry again with readPart, then spreads the
 * deductions over the parts and makes one order of each. Amounts are counted in cents and turned
 * into text by fromCents for the answer.
 */
import type { BuyShop } from '@/records/shop-checkout'
import { memberOf, refuse, type AnswerOf, type Ask, type Fields } from '../ask'
import { levelRate } from '../member/levels'
import type { Member } from '../members'
import { fromCents } from '../texts'
import { defaultAddress } from '../addresses/addresses'
import { basketsOf, type Basket } from './baskets'
import { checkoutExtras } from './checkout-extras'
import { deductionsOf } from './deductions'
import { deliveriesOf, type Way } from './deliveries'
import { codePriceOf, hasCode } from './discount-codes'
import { payPeriods } from '../orders/instalments'
import { orderOf } from './new-order'
import { couponLimit, couponsFor, invoiceRates, memberDiscountOf, readPart } from './order-parts'
import { packagingsOf } from './packagings'
import { askToPay } from '../payment/pay-orders'
import { madeTo } from '../glasses/prescriptions'
import { productRow } from '../goods/product'
import { sellerOf } from '../merchants/merchants'
import { promotionsOf, promotionWith } from './promotions'
import { worthOfPoints } from './spending'
import { contactOf } from '../addresses/receivers'

export function buy(ask: Ask): AnswerOf<'ApiShop/buy'> {
  const member = memberOf(ask)
  const baskets = basketsOf(ask.data.prodata)
  // The bid 0 stands for the operator's own goods, the ones offered with city delivery, so a
  // single such basket decides which default address is shown.
  const hasCityDelivery = baskets.some(({ bid }) => bid === 0)
  const address = defaultAddress(member, hasCityDelivery ? 1 : 0)
  return {
    status: 1,
    allbuydata: Object.fromEntries(baskets.map((basket) => [basket.bid, shopOf(basket, ask, member)])),
    address: address ?? [],
    havetongcheng: hasCityDelivery ? 1 : 0,
    ...contactOf(member),
    needLocation: 1,
    userinfo: {
      discount: levelRate(member),
      money: member.funds.money.toFixed(2),
      score: member.funds.score,
      ...worthOfPoints(member),
    },
    scorebdkyf: '0',
    moneydec: true,
    ...checkoutExtras(baskets),
  }
}

/**
 * The prodatastr built here has the form that basketsOf reads, such as "34,7,2" for two pieces of
 * spec 7; a fourth number follows only if there is a prescription.
 */
function shopOf(basket: Basket, ask: Ask, member: Member): BuyShop {
  const { bid, lines, sum, rest } = basket
  // A basket with a rest has a single line, since basketsOf refuses deposit goods beside others of
  // the same merchant, so the note lands on the right spec.
  const later = rest ? `（发货后支付尾款￥${fromCents(rest)}）` : ''
  const coupons = couponsFor(member, basket)
  const promotions = promotionsOf(basket)
  const address = defaultAddress(member, bid === 0 ? 1 : 0)
  return {
    bid,
    business: {
      ...sellerOf(lines[0].good.bid),
      invoice: bid in invoiceRates ? 1 : 0,
      invoice_rate: invoiceRates[bid] ?? 0,
      invoice_type: [1, 2],
    },
    prodata: lines.map(({ good, spec, num, price, glass_record_id }) => ({
      num,
      product: {
        ...productRow(good),
        ...packagingsOf(good.id),
        price_discount_code_zc: codePriceOf(good),
        ...madeTo(ask, glass_record_id),
      },
      guige: { id: spec.id, name: spec.name + later, pic: '', sell_price: fromCents(price) },
    })),
    prodatastr: lines
      .map(({ good, spec, num, glass_record_id }) =>
        [good.id, spec.id, num, glass_record_id || []].flat().join(),
      )
      .join('-'),
    product_price: fromCents(sum),
    leveldk_money: fromCents(memberDiscountOf(member, basket)),
    manjian_money: 0,
    freightList: deliveriesOf(basket, address).map((option) => withStore(option, ask.data.mendian_id)),
    freightkey: 0,
    couponList: coupons,
    coupon_peruselimit: couponLimit(bid),
    cuxiaolist: promotions,
    money_dec_rate: 50,
  }
}

/** Proposes the store that the member uses. */
function withStore(option: Way, id: unknown): Way {
  // Without stores this is undefined, and with an unknown id it is -1; neither is above 0, so the
  // option keeps its storekey, as it does for the first store.
  const storekey = option.storedata?.findIndex((store: Fields) => store.id === Number(id))
  return storekey > 0 ? { ...option, storekey } : option
}

export function getcuxiaoinfo({ data }: Ask) {
  // One id or a list of them is handled alike, and a single promotion that has ended refuses the
  // whole request.
  const infos = [data.id].flat().map((id) => promotionWith(id) ?? refuse('促销活动已结束'))
  return { status: 1, info: Array.isArray(data.id) ? infos : infos[0] }
}

export function checkDiscountCodeZc({ data }: Ask) {
  // Tells only that the code exists, not that it lowers the price of anything in the basket.
  return hasCode(data.discount_code_zc) ? { status: 1 } : refuse('优惠代码无效')
}

export function createOrder(ask: Ask) {
  const member = memberOf(ask)
  const { buydata = [] } = ask.data
  // Every part is read before the first order is made, so a refusal for the second merchant leaves
  // stock, cart and coupons of the first untouched.
  const parts = (buydata as Fields[]).map((entry) => readPart(ask, member, entry))
  if (!parts.length) refuse('没有要购买的商品')
  const extras = checkoutExtras(parts.map(({ basket }) => basket))
  if (extras.show_product_xieyi && !ask.data.isagree_pro) refuse('请先阅读并同意协议')
  // Points and balance belong to the whole purchase, so they are shared out in one go: with parts
  // of 3000 and 5000 cents, points worth 4000 take 3000 from the first and 1000 from the second.
  const deductions = deductionsOf(parts, ask.data, extras, member)
  const orders = parts.map((part, place) => orderOf(ask, member, part, deductions[place]))
  const [order] = orders
  // Instalments need goods that offer them, a chosen type and exactly one order; otherwise all
  // orders are paid together.
  if (!extras.fenqi_data || !ask.data.fenqi_type || orders.length > 1)
    return { status: 1, payorderid: askToPay(member, { orders }) }
  order.is_fenqi = 1
  order.payorderid = payPeriods(member, order, false)
  return { status: 1, payorderid: order.payorderid }
}
