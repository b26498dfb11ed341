/*
 * Redeems gift codes, which give something at once or goods to be ordered. `index` gives points,
 * coupons or a link in one request, but for goods it only answers status 2; `prodh` then shows the
 * goods with their deliveries, and `createOrder` places the order. All three begin with `giftOf`,
 * which refuses an empty, unknown or used code. What makes a code used is the row that `keep`
 * adds, so it is written only once nothing else can be refused for the member's input.
 */
import { defaultAddress } from '../addresses/addresses'
import { memberOf, pageOf, refuse, type AnswerOf, type Ask, type Endpoint, type Fields } from '../ask'
import type { Basket } from '../checkout/baskets'
import { deliveriesOf } from '../checkout/deliveries'
import { deliveryFields, readDelivery } from '../checkout/delivery-choice'
import { giveCoupon } from '../coupons/coupons'
import { earn } from '../funds'
import { productRow } from '../goods/product'
import { specWith } from '../goods/specs'
import type { Member } from '../members'
import { sellerOf } from '../merchants/merchants'
import { lineOf, newOrder } from '../orders/order'
import { orders } from '../orders/orders'
import { askToPay } from '../payment/pay-orders'
import { ofMember } from '../records'
import { fromCents, timeText } from '../texts'
import { contactOf } from '../addresses/receivers'

/** What a code gives: something at once, or goods (specs), all or one of them. */
interface Gift {
  name: string
  /**
   * `index` passes this on to the page. 2 stands for goods, the one case in which `index` leaves
   * the code unused.
   */
  status: 1 | 2 | 3 | 6
  give?: (member: Member) => void
  url?: string
  /**
   * Ids of specs, not of goods; `basketOf` looks them up and takes one of each.
   */
  goods?: number[]
  choose?: boolean
}

const gifts: Record<string, Gift> = {
  XM100: { name: '100 积分', status: 1, give: (member) => earn(member, 'score', 100, '兑换码') },
  XMCUP: { name: '早餐杯礼盒', status: 2, goods: [101, 301] },
  XMONE: { name: '任选一件好物', status: 2, goods: [101, 201, 301, 401], choose: true },
  XMQUAN: { name: '全场满减券', status: 3, give: (member) => giveCoupon(member, 2) },
  XMTEA: { name: '春茶专场', status: 6, url: '/pages/shop/prolist?bid=1' },
}

const desc = `每个兑换码可使用一次。演示兑换码：${Object.entries(gifts)
  .map(([code, { name }]) => `\n${code}　${name}`)
  .join('')}`

/** What members have redeemed. */
const redeemed = ofMember<{ id: number; code: string; remark: string; createtime: string }>()

/** A code that the member hasn't used yet. */
function giftOf(ask: Ask): [code: string, gift: Gift] {
  // The keys are in capitals without spaces, so a typed " xmtea " still finds XMTEA.
  const code = String(ask.data.dhcode ?? '')
    .trim()
    .toUpperCase()
  if (!Object.hasOwn(gifts, code)) refuse(code ? '兑换码不存在' : '请输入兑换码')
  // Use is looked up among the member's own rows, so one member's use doesn't spend the code for
  // another.
  if (redeemed.of(ask).rows.some((row) => row.code === code)) refuse('该兑换码已使用')
  return [code, gifts[code]]
}

/**
 * The added row is returned because `createOrder` needs its id to take the row away again.
 */
function keep(member: Member, code: string) {
  return redeemed.of(member).add({ code, remark: `兑换${gifts[code].name}`, createtime: timeText() })
}

export const index: Endpoint = {
  get: (): AnswerOf<'ApiLipin/index'> => ({ status: 1, lipinset: { needno: 0, desc } }),
  post(ask) {
    const member = memberOf(ask)
    const [code, { name, status, give, url }] = giftOf(ask)
    // Leaving before `keep` matters: otherwise `giftOf` would refuse the same code in `prodh` and
    // `createOrder`.
    if (status === 2) return { status, msg: '请确认要兑换的商品' }
    // Giving comes before keeping, so a gift that throws doesn't use up the code. XMTEA has
    // nothing to give and only sends the member to its `url`.
    give?.(member)
    keep(member, code)
    return { status, msg: `兑换成功，您获得了${name}`, url }
  },
}

const basketOf = (ggids: number[]): Basket => ({
  bid: 0,
  areGifts: true,
  lines: ggids.map((id) => {
    // The code pays for the goods, so their price is 0 here and the basket's sum as well; only
    // freight can cost something.
    const spec = specWith(id)!
    return { good: spec.good, spec, num: 1, price: 0, glass_record_id: 0 }
  }),
  sum: 0,
})

/**
 * Shows the order before it is placed and stores nothing. For a code with a choice it lists all
 * the goods with `needChoose` 1, as the choice arrives only with `createOrder`.
 */
export function prodh(ask: Ask): AnswerOf<'ApiLipin/prodh'> {
  const member = memberOf(ask)
  const [, { goods = [], choose }] = giftOf(ask)
  const basket = basketOf(goods)
  const address = defaultAddress(member, 1)
  const freightList = deliveriesOf(basket, address)
  return {
    status: 1,
    needaddress: 1,
    havetongcheng: 1,
    address: address ?? [],
    ...contactOf(member),
    needChoose: choose ? 1 : 0,
    allbuydata: {
      0: {
        bid: 0,
        business: sellerOf(0),
        prodata: basket.lines.map(({ good, spec }) => ({
          product: productRow(good),
          guige: { name: spec.name, sell_price: fromCents(spec.price * 100), score_price: 0 },
          num: 1,
          price: '0.00',
          score: 0,
        })),
        product_price: '0.00',
        score_price: 0,
        freightList,
        freightkey: 0,
      },
    },
    hdinfo: { freight_status: 1, fee_items: [] },
    alltotalprice: fromCents(freightList[0].freight_price * 100),
  }
}

/** The goods are paid with the code, their freight isn't. */
export function createOrder(ask: Ask) {
  const { data } = ask
  const member = memberOf(ask)
  const [code, { goods = [], choose }] = giftOf(ask)
  // The index counts from 0 within the gift's goods: with XMONE, 2 picks spec 301 and 4 is
  // refused. Codes without a choice give all their goods.
  const chosen = choose ? [goods[data.chooseIndex] ?? refuse('请选择要兑换的商品')] : goods
  const basket = basketOf(chosen)
  const [entry = {}] = (data.buydata ?? []) as Fields[]
  const delivery = readDelivery(ask, member, entry, basket)
  // The code is used up only now, after the choice and the delivery have been read, so a refusal
  // in either leaves it valid. The id lets `undo` remove exactly this row.
  const { id } = keep(member, code)
  const order = orders.of(member).add(
    newOrder({
      bid: 0,
      prolist: basket.lines.map(({ spec, num }) => lineOf(spec, num)),
      product_price: '0.00',
      freight_price: fromCents(delivery.price),
      totalprice: fromCents(delivery.price),
      ...deliveryFields(delivery, ask),
      // An order that is closed unpaid gives the code back.
      undo: () => redeemed.of(member).remove(id),
    }),
  )
  // Any freight is paid like another order's, and the order waits for that payment.
  if (delivery.price) return { status: 1, payorderid: askToPay(member, { orders: [order] }) }
  // With no freight there is no payment that could move the order on, so it is marked as paid
  // right here.
  Object.assign(order, { status: 1, paytype: '礼品兑换', paytime: timeText() })
  return { status: 1, msg: '兑换成功' }
}

export function dhlog(ask: Ask) {
  return { status: 1, data: pageOf(redeemed.of(ask).rows, ask) }
}
