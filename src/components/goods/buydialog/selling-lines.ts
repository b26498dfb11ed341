import { same, toNumber } from '@/app/values'
import { soldOut, type Bound, type Limits } from '@/components/goods/quantity-field/quantity'
import type { ProductRecord, SpecRecord } from '@/records/product'

/** What a button of the dialog does: into the cart, to the checkout, back to the page, or order and pay at once. */
export type Deed = 'add' | 'buy' | 'choose' | 'pay'

export interface DeedButton {
  deed: Deed
  text: string
}

/** How the purchase dialog differs between the platform's selling lines. */
export interface SellingLine {
  checkout?: string
  /** The buttons for `btntype` 0, 1, 2 and 3; the first ones for any other. */
  deeds: Deed[][]
  /** What buying is called, "立即购买" unless said, and the quantity. */
  buying?: string
  counting?: string
  limits(product: ProductRecord, spec: SpecRecord): Limits
  /** The quantity to begin with, where it isn't the least one. */
  start?(product: ProductRecord, spec: SpecRecord): number
  /** Its list also takes what isn't in stock or has no price yet. */
  takesAll?: boolean
  /** A pair of glasses goes into its cart with the prescription. */
  glasses?: boolean
  /** Its goods have no specifications, and its checkout is told of none. */
  plain?: boolean
  /** The dialog is still there when the member comes back from the checkout. */
  stays?: boolean
}

const one: Bound = { num: 1 }

const shop: SellingLine = {
  checkout: '/pages/shop/buy',
  deeds: [['add', 'buy'], ['add'], ['buy'], ['pay']],
  glasses: true,
  limits: (product, spec) => ({
    least: leastOf(product, spec),
    stock: stockOf(product, spec),
    most: mostOf(product.perlimitdan, (num) => `每单限购${num}件`),
  }),
}

/** By endpoint module. A line without a row sells like the shop, but has no checkout of its own. */
const lines: Record<string, SellingLine> = {
  ApiShop: shop,
  ApiSeckill: { ...shop, checkout: '/activity/seckill/buy' },
  ApiRestaurantShop: { ...shop, checkout: '/restaurant/shop/buy' },
  ApiRestaurantTakeaway: { ...shop, checkout: '/restaurant/takeaway/buy' },
  ApiTuangou: {
    checkout: '/activity/tuangou/buy',
    plain: true,
    deeds: [['buy']],
    limits: (product, spec) => ({
      least: leastOf(product, spec),
      stock: toNumber(product.stock),
      unchecked: 'least',
    }),
  },
  ApiYuyue: {
    checkout: '/activity/yuyue/buy',
    stays: true,
    deeds: [['add', 'buy'], ['add'], ['choose']],
    buying: '立即预约',
    limits: ({ minbuynum }) => {
      const num = toNumber(minbuynum) || 1
      return { least: { num, told: `该服务最少购买${num}份` } }
    },
  },
  ApiHuodongBaoming: {
    checkout: '/pagesB/huodongbaoming/buy',
    stays: true,
    deeds: [['buy']],
    counting: '数量：',
    limits: ({ perlimit }) => ({
      least: one,
      most: mostOf(perlimit, (num) => `该服务最多购买${num}份`),
      unchecked: 'most',
    }),
  },
  /** The member's list of things to order later; nothing holds its quantities. */
  ApiPurchaseOrder: {
    deeds: [['add']],
    limits: () => ({ least: one }),
    start: (product, spec) => leastOf(product, spec).num,
    takesAll: true,
  },
}

export function lineOf(controller: string): SellingLine {
  return lines[controller] ?? { ...shop, checkout: undefined }
}

/** One button is always a plain "确 定". What isn't shipped can't wait in a cart. */
export function buttonsOf(line: SellingLine, btntype: unknown, product: ProductRecord): DeedButton[] {
  const asked = line.deeds[Number(btntype)] ?? line.deeds[0]
  if (asked.length === 1) return [{ deed: asked[0], text: '确 定' }]
  return asked
    .filter((deed) => deed !== 'add' || !isUnshipped(product))
    .map((deed) => ({ deed, text: deed === 'add' ? '加入购物车' : (line.buying ?? '立即购买') }))
}

function isUnshipped({ freighttype }: ProductRecord): boolean {
  return same(freighttype, 3) || same(freighttype, 4)
}

/** Guests may be shown words in place of the price. */
export function isPriced({ sell_price }: SpecRecord): boolean {
  return !isNaN(Number(sell_price))
}

/** The specification's own minimum, else the product's. */
export function leastOf(product: ProductRecord, spec: SpecRecord): Bound {
  const own = toNumber(spec.limit_start)
  const num = own > 0 ? own : toNumber(product.limit_start) || 1
  return { num, told: `该${own > 0 ? '规格' : '商品'}${num}件起售` }
}

/** What can be ordered of it, ahead of its arrival too. */
export function stockOf(
  { shop_yuding, yuding_stock }: ProductRecord,
  { stock }: Pick<SpecRecord, 'stock'>,
): number {
  return Math.max(toNumber(stock), toNumber(shop_yuding) ? toNumber(yuding_stock) : 0)
}

export function mostOf(limit: unknown, told: (num: number) => string): Bound | undefined {
  const num = toNumber(limit)
  return num > 0 ? { num, told: told(num) } : undefined
}

/** Why this many can't be bought now. */
export function refusalOf({ limitdata }: ProductRecord, { stock = Infinity }: Limits, num: number) {
  if (num > stock) return soldOut
  if (!toNumber(limitdata?.ismemberlevel_limit)) return undefined
  return `该商品${limitdata!.days}天内限购${limitdata!.limit_num}件`
}
