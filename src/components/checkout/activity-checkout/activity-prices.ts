import { cents, isOn, isSet, same, toNumber } from '@/app'
import { limited, limitOf } from '@/components/checkout/points'
import { couponOf, optionOf, type LineChoice } from '@/components/checkout/line-checkout/line-choice'
import type { LinePrices } from '@/components/checkout/line-checkout/line-checkout.vue'
import type { ActivityLine } from '@/components/goods/selling-lines/lines'
import type { PointsOffer } from '@/records/checkout'
import type { LineCheckoutAnswer } from '@/records/line-checkout'
import type { Loose } from '@/records/loose'

export interface ActivityCheckoutAnswer extends LineCheckoutAnswer {
  product: LineCheckoutAnswer['product'] & {
    sell_price?: Loose
    /** What the leader of a team saves. */
    leadermoney?: Loose
    /** A flash sale whose price follows the member's level, or that knows no discount. */
    lvprice?: Loose
    no_discount?: Loose
    /** -1: no points here. */
    scoredkmaxset?: Loose
  }
  guige?: { id: Loose; name: string; pic?: string; sell_price: Loose }
  joininfo?: { now_price: Loose }
  product_price?: Loose
  num?: Loose
  totalnum?: Loose
  /** 1 alone, 2 starting a team, 3 joining one. */
  buytype?: Loose
  /** 1: points don't pay the freight. */
  scorebdkyf?: Loose
  price_dollar?: unknown
  /** Yuan per dollar. */
  usdrate?: Loose
}

/** Plans of several deliveries and set meals are reckoned like teams. */
type PricedLine = ActivityLine | 'cycle' | 'taocan'

/** How an activity reckons. */
interface Reckoning {
  /** Of the goods, or with `each` of one piece. */
  price: (answer: ActivityCheckoutAnswer) => Loose | undefined
  each?: boolean
  leader?: boolean
  /** Whether the member's level makes it cheaper. */
  level: (answer: ActivityCheckoutAnswer) => boolean
  /** The share that points may pay is taken of the goods with the freight. */
  shareOfAll?: boolean
  /** What `scoremaxtype` means: the amount that points may pay at most, or nothing where they pay a share. */
  most?: (offer: PointsOffer) => unknown
  /** Whether points are taken at all. */
  takes?: (answer: ActivityCheckoutAnswer) => boolean
}

const mostMoney = (offer: PointsOffer) => (isOn(offer.scoremaxtype) ? offer.scoredkmaxmoney : undefined)

const team: Reckoning = {
  price: ({ product_price }) => product_price,
  leader: true,
  level: () => true,
}

const reckonings: Record<PricedLine, Reckoning> = {
  cycle: team,
  taocan: { ...team, shareOfAll: true },
  collage: { ...team, shareOfAll: true },
  luckycollage: {
    ...team,
    most: (offer) => (same(offer.scoremaxtype, 2) && toNumber(offer.scoredkmaxpercent)) || undefined,
  },
  kanjia: {
    price: ({ joininfo }) => joininfo?.now_price,
    level: () => false,
    shareOfAll: true,
    most: mostMoney,
  },
  seckill: {
    price: ({ guige }) => guige?.sell_price,
    each: true,
    leader: true,
    level: ({ product }) => !toNumber(product.lvprice) && !toNumber(product.no_discount),
    takes: ({ product, userinfo }) =>
      !same(product.scoredkmaxset, -1) && toNumber(userinfo?.scoredkmaxpercent) > 0,
  },
  tuangou: {
    price: ({ product }) => product.sell_price,
    each: true,
    level: () => true,
    most: mostMoney,
    takes: ({ userinfo }) => [0, 1].includes(toNumber(userinfo?.scoremaxtype)),
  },
}

/** What the price of the goods stands on; nothing when a part of that didn't come. */
export function priceOf(line: PricedLine, answer: ActivityCheckoutAnswer) {
  const { price, each } = reckonings[line]
  return each && !isSet(answer.num) ? undefined : price(answer)
}

/** The member's points, with their limit told in the one way of all checkouts. */
export function pointsOf(line: PricedLine, answer: ActivityCheckoutAnswer): PointsOffer | undefined {
  const { most, takes } = reckonings[line]
  const { userinfo } = answer
  if (!userinfo || takes?.(answer) === false) return undefined
  const money = most?.(userinfo)
  return { ...userinfo, scoremaxtype: money === undefined ? 0 : 1, scoredkmaxmoney: money as Loose }
}

export function activityPrices(
  line: PricedLine,
  answer: ActivityCheckoutAnswer,
  choice: LineChoice,
): LinePrices {
  const how = reckonings[line]
  const goods = cents(how.price(answer)) * (how.each ? toNumber(answer.num) : 1)
  const leader = how.leader && same(answer.buytype, 2) ? Math.max(0, cents(answer.product.leadermoney)) : 0
  // "9.8" of ten; whole numbers, so that a half cent is one.
  const rate = Math.round(toNumber(answer.userinfo?.discount) * 100)
  const hasRate = how.level(answer) && rate > 0 && rate < 1000
  const member = hasRate ? Math.round(((goods - leader) * (1000 - rate)) / 1000) : 0

  const found = line === 'kanjia' ? undefined : couponOf(answer, choice)
  const isFreight = same(found?.type, 4)
  const rest = Math.max(0, goods - leader - member)
  const isShare = same(found?.type, 10)
  const worth = isShare ? Math.round(rest * (1 - toNumber(found!.discount) / 100)) : cents(found?.money)
  const coupon = isFreight ? 0 : Math.min(worth, rest)
  const freight = isFreight ? 0 : cents(optionOf(answer, choice)?.freight_price)
  const net = Math.max(0, goods - leader - member - coupon)

  const points = choice.usescore ? pointsMoney(line, answer, net, freight) : 0
  const total = Math.max(0, net + freight - points)
  const { price_dollar, usdrate } = answer
  const dollars = isOn(price_dollar) && toNumber(usdrate) ? Math.round(total / toNumber(usdrate)) : undefined
  return { goods, leader, member, freight, coupon, points, total, dollars }
}

function pointsMoney(line: PricedLine, answer: ActivityCheckoutAnswer, net: number, freight: number) {
  const offer = pointsOf(line, answer)
  if (!offer) return 0
  const keepsFreight = isOn(answer.scorebdkyf)
  const paysAll = reckonings[line].shareOfAll && !(keepsFreight && line === 'collage')
  const worth = Math.min(cents(offer.scoredk_money), keepsFreight ? net : net + freight)
  return limited(worth, paysAll ? net + freight : net, limitOf(offer))
}
