import { isOn, same, toNumber } from '@/app'
import { soldOut, type Bound, type Limits } from '@/components/goods/quantity-field/quantity'
import type { ProductDetail, ProductRecord, SpecRecord } from '@/records/product'
import type { DishRecord } from '@/records/dish'
import type { LineName } from './lines'

/** What a button of the dialog does: into the cart, to the checkout, back to the page, or order and pay at once. */
export type BuyStep = 'add' | 'buy' | 'choose' | 'pay'

/**
 * How the purchase dialog sells a line. The server sends many lines the same records: what a row doesn't name is
 * neither shown nor heeded nor sent, whatever the product says.
 */
export interface BuyingRules {
  /** The buttons for `btntype` 0, 1, 2 and 3; the first ones for any other. */
  steps: BuyStep[][]
  /** What a button that stands alone has of its own, by `btntype`. */
  single?: Record<number, Partial<BuyButton>>
  /** What buying is called, "立即购买" unless said, and the quantity. */
  buying?: string
  counting?(detail: ProductDetail): string | undefined
  /** What holds the quantity while it's being chosen. */
  limits(product: ProductRecord, spec: SpecRecord): Limits
  /** How many there are: without any nothing is sold, and the cart takes no more. */
  stock?(product: ProductRecord, spec: SpecRecord): number
  /** The quantity to begin with, where it isn't the least one. */
  start?(product: ProductRecord, spec: SpecRecord): number
  /** Choosing a spec raises the quantity to the spec's own minimum. */
  specMinimum?: boolean
  /** The member's level may hold it back from buying. */
  levelLimit?: boolean
  /** Of goods without a price: the seller is asked, or they are taken all the same. */
  unpriced?: 'ask' | 'take'
  serviceFee?: boolean
  /** It may cost points, with money or without. */
  points?: boolean
  /** It is exchanged for points: prices of their own, and specs only where the product says that it has some. */
  exchange?: boolean
  /** Beside the price stands what it costs otherwise, and under it how many there are. */
  offer?: boolean
  /** A pair of glasses is made to a prescription. */
  glasses?: boolean
  /** Its goods are sold without specs, and its checkout is told of none. */
  plain?: boolean
  /** The checkout is told product, spec, quantity and `btntype` each by its own name. */
  named?: boolean
  /** Its checkout is told the quantity before the spec. */
  numFirst?: boolean
  /** The cart says in its own words that something came into it. */
  answers?: boolean
  /** Only its checkout judges whether there are enough. */
  unheld?: boolean
  /** Its pictures are wide, with words in them: all of one shows. */
  banner?: boolean
  /** The dialog is still there when the member comes back from the checkout. */
  stays?: boolean
  /** What is told when nothing that can be bought is chosen. */
  unchosen?: string
}

const one: Bound = { num: 1 }

const shop: BuyingRules = {
  steps: [['add', 'buy'], ['add'], ['buy'], ['pay']],
  limits: (product, spec) => ({
    least: leastOf(product, spec),
    stock: stockOf(product, spec),
    most: mostOf(product.perlimitdan, (num) => `每单限购${num}件`),
  }),
  stock: stockOf,
  specMinimum: true,
  levelLimit: true,
  unpriced: 'ask',
  serviceFee: true,
  glasses: true,
}

const dishes: BuyingRules = {
  steps: [['add', 'buy'], ['add'], ['buy']],
  limits: (product, spec) => {
    const { least, most } = shop.limits(product, spec)
    const own = mostOf((product as DishRecord).limit_per, (num) => `每人限购${num}份`)
    return { least, stock: inStock(spec), most: own && !(most && most.num <= own.num) ? own : most }
  },
  stock: (_, spec) => inStock(spec),
  specMinimum: true,
  unpriced: 'ask',
}

/** `btntype` 1 alone, 2 as the leader of a new team, 3 in a team that is there. */
const teamwork: BuyingRules = {
  steps: [['buy']],
  single: { 1: { second: true }, 2: { text: '下一步' } },
  limits: (_, spec) => ({ least: one, stock: inStock(spec) }),
  stock: (_, spec) => inStock(spec),
  offer: true,
  named: true,
}

const rules = {
  shop,
  // Its orders know neither prescriptions nor service fees.
  seckill: { ...shop, steps: [['add', 'buy'], ['add'], ['buy']], glasses: false, serviceFee: false },
  collage: teamwork,
  luckycollage: teamwork,
  restaurant_shop: dishes,
  restaurant_takeaway: dishes,
  tuangou: {
    steps: [['buy']],
    limits: (product) => ({ least: leastOf(product), stock: inStock(product) }),
    stock: inStock,
    plain: true,
  },
  yuyue: {
    steps: [['add', 'buy'], ['add'], ['choose']],
    buying: '立即预约',
    counting: ({ set }) => set?.yuyue_numtext,
    limits: ({ minbuynum }) => {
      const num = toNumber(minbuynum) || 1
      return { least: { num, told: `该服务最少购买${num}份` } }
    },
    stock: (_, spec) => inStock(spec),
    stays: true,
    unchosen: '请选择服务',
  },
  yueke: {
    steps: [['buy']],
    single: { 2: { second: true } },
    limits: (_, spec) => ({ least: one, stock: inStock(spec) }),
    stock: (_, spec) => inStock(spec),
    stays: true,
  },
  huodongbaoming: {
    steps: [['buy']],
    counting: () => '数量：',
    limits: ({ perlimit }) => ({
      least: one,
      most: mostOf(perlimit, (num) => `该服务最多购买${num}份`),
      mayExceed: true,
    }),
    points: true,
    banner: true,
    stays: true,
    unchosen: '请选择服务',
  },
  cycle: {
    steps: [['choose']],
    single: { 2: { text: '下一步' } },
    limits: (_, spec) => ({ least: one, stock: inStock(spec) }),
    stock: (_, spec) => inStock(spec),
    offer: true,
  },
  scoreshop: {
    steps: [['add', 'buy'], ['add'], ['buy']],
    single: { 1: { second: true } },
    limits: (_, spec) => ({ least: one, stock: inStock(spec), falls: true }),
    stock: (_, spec) => inStock(spec),
    exchange: true,
    numFirst: true,
    answers: true,
    unheld: true,
    stays: true,
  },
  purchaseorder: {
    steps: [['add']],
    limits: () => ({ least: one }),
    start: (product, spec) => leastOf(product, spec).num,
    specMinimum: true,
    unpriced: 'take',
  },
} satisfies Partial<Record<LineName, BuyingRules>>

/** The lines that sell through the purchase dialog. */
export type DialogLine = keyof typeof rules

export function rulesOf(line: DialogLine): BuyingRules {
  return rules[line]
}

interface BuyButton {
  step: BuyStep
  text: string
  /** In the second of the theme's colours. */
  second?: boolean
}

/** A button that stands alone is a plain "确定" unless the line says otherwise. What isn't shipped can't wait in a cart. */
export function buttonsOf(
  { steps, single, buying = '立即购买' }: BuyingRules,
  btntype: unknown,
  product: ProductRecord,
): BuyButton[] {
  const asked = steps[Number(btntype)] ?? steps[0]
  if (asked.length === 1) return [{ step: asked[0], text: '确定', ...single?.[Number(btntype)] }]
  return asked
    .filter((step) => step !== 'add' || !isUnshipped(product))
    .map((step) => (step === 'add' ? { step, text: '加入购物车', second: true } : { step, text: buying }))
}

/** Nothing of it is sent, and it can't wait in a cart. */
export function isUnshipped({ freighttype }: ProductRecord): boolean {
  return same(freighttype, 3) || same(freighttype, 4)
}

/** In place of buying, the seller is asked for the price. */
export function isInquiry({ unpriced }: BuyingRules, { price_type }: ProductRecord): boolean {
  return unpriced === 'ask' && isOn(price_type)
}

/** Guests may be shown words in place of the price. */
export function isPriced({ sell_price }: SpecRecord): boolean {
  return !isNaN(Number(sell_price))
}

/** The spec's own minimum, else the product's. */
export function leastOf(product: ProductRecord, spec?: SpecRecord): Bound {
  const own = toNumber(spec?.limit_start)
  const num = own > 0 ? own : toNumber(product.limit_start) || 1
  return { num, told: `该${own > 0 ? '规格' : '商品'}${num}件起售` }
}

/** What lies ready. A stock that didn't come holds nothing back. */
export function inStock({ stock }: { stock?: number | string }): number {
  return toNumber(stock ?? Infinity)
}

/** What can be ordered of it, ahead of its arrival too. */
export function stockOf(
  { shop_yuding, yuding_stock }: ProductRecord,
  spec: { stock?: number | string },
): number {
  return Math.max(inStock(spec), toNumber(shop_yuding) ? toNumber(yuding_stock) : 0)
}

export function mostOf(limit: unknown, told: (num: number) => string): Required<Bound> | undefined {
  const num = toNumber(limit)
  return num > 0 ? { num, told: told(num) } : undefined
}

/** Why this many can't be bought now. */
export function refusalOf(
  { limits, levelLimit, unheld }: BuyingRules,
  product: ProductRecord,
  spec: SpecRecord,
  num: number,
): string | undefined {
  const { stock = Infinity } = limits(product, spec)
  if (num > stock && !unheld) return soldOut
  const { ismemberlevel_limit, days, limit_num } = (levelLimit && product.limitdata) || {}
  return toNumber(ismemberlevel_limit) ? `该商品${days}天内限购${limit_num}件` : undefined
}
