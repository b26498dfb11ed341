import { cents } from '@/app/money'
import { isOn, same, toNumber } from '@/app/values'
import { pointsPrice } from '@/components/checkout/points'
import {
  couponOf,
  dishBody,
  pricesBefore,
  promotionOf,
  promotionPrice,
  saved,
  type DishChoice,
} from '@/components/restaurant/checkout/dish-order'
import type { Promotion } from '@/records/checkout'
import type { TableCheckout, TableOrder } from '@/records/dish-checkout'

export interface TableChoice {
  /** By the restaurant's `bid`. */
  orders: Record<string, DishChoice & { guests: number }>
  usescore: boolean
}

/** The dishes join the order that the table has, rather than making a new one. */
export const isAdded = ({ ordertype }: TableCheckout) => ordertype === 'edit_order'

/** What it comes to, in cents, until the server has worked it out. */
export function tablePrices(checkout: TableCheckout, choice: TableChoice) {
  const { allbuydata, userinfo } = checkout
  const orders = Object.fromEntries(
    Object.entries(allbuydata).map(([key, order]) => [key, orderPrices(order, choice.orders[key])]),
  )
  const sum = Object.values(orders).reduce((sum, { total }) => sum + total, 0)
  const points = choice.usescore ? pointsPrice(sum, 0, userinfo) : 0
  const fee = feeBelowMinimum(checkout, sum - points)
  return { orders, points, fee, total: sum - points + fee }
}

function orderPrices(order: TableOrder, choice: TableChoice['orders'][string]) {
  const before = pricesBefore(order)
  const { goods, member, reduction } = before
  const tea = cents(order.tea_fee) * (choice.guests || 1)
  const coupon = couponPrice(order, choice)
  const promotion = tablePromotionPrice(order, promotionOf(order, choice))
  const total = Math.max(0, goods + tea - member - reduction - coupon + promotion)
  return { ...before, tea, coupon, promotion, total }
}

/** A rate counts for the dishes and the tea of one guest. */
function couponPrice(order: TableOrder, choice: DishChoice): number {
  const coupon = couponOf(order, choice)
  if (!same(coupon?.type, 10)) return cents(coupon?.couponmoney)
  const { goods, member, reduction } = pricesBefore(order)
  const base = goods + cents(order.tea_fee) - member - reduction
  return cents((base * (100 - toNumber(coupon!.discount))) / 10000)
}

/** Here a promotion may also make a single dish cheaper: the cheapest, or one that is ordered more than once. */
function tablePromotionPrice(order: TableOrder, promotion: Promotion | undefined): number {
  if (!promotion || !same(promotion.type, 7)) return promotionPrice(order, promotion)
  const prices = order.prodata
    .filter(({ product }) => !same(product.product_type, 2) || !same(product.package_is_cuxiao, 0))
    .map(({ guige, num }) => ({ price: cents(guige.sell_price), num: toNumber(num) }))
  const dish = isOn(promotion.is_one_product)
    ? prices.findLast(({ num }) => num > 1)
    : prices.sort((a, b) => a.price - b.price)[0]
  return dish ? 0 - saved(dish.price, promotion) : 0
}

/** A new order below the table's minimum pays a fee. */
function feeBelowMinimum({ ordertype, tableinfo }: TableCheckout, total: number): number {
  const { minprice, service_fee, service_fee_type } = tableinfo ?? {}
  if (ordertype !== 'create_order' || total >= cents(minprice)) return 0
  if (!toNumber(service_fee_type)) return cents(service_fee)
  return cents((total * toNumber(service_fee)) / 10000)
}

interface Origin {
  tableId?: string
  frompage?: string
  jldata?: string
  btype?: string
  mdid?: string
  fzcode?: string
  isbook?: string
  bookid?: string
}

/** Whoever orders anew at a table says how many they are. */
export function faultOf(checkout: TableCheckout, { orders }: TableChoice, { tableId }: Origin) {
  const isAsked = checkout.ordertype === 'create_order' && toNumber(tableId) > 0
  return isAsked && Object.keys(checkout.allbuydata).some((key) => !orders[key].guests) && '请选择就餐人数'
}

/** The order as the server takes it: choices by their ids, and never an amount. */
export function bodyOf({ allbuydata }: TableCheckout, { orders, usescore }: TableChoice, origin: Origin) {
  const { tableId = '', frompage = '', jldata, btype, mdid, fzcode, isbook = 0, bookid = '' } = origin
  return {
    frompage,
    buydata: Object.entries(allbuydata).map(([key, order]) => ({
      ...dishBody(order, orders[key]),
      renshu: orders[key].guests,
    })),
    tableid: tableId,
    usescore: usescore ? 1 : 0,
    jldata,
    btype,
    mdid,
    fzcode,
    isbook,
    bookid,
  }
}
