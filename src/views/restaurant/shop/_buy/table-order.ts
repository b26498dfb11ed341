import { cents, inPart, isOn, same, toNumber, type Fault } from '@/app'
import { pointsPrice } from '@/components/checkout/points'
import { promotionMoney } from '@/components/checkout/promotions'
import {
  couponOf,
  dishBody,
  pricesBefore,
  promotionPrice,
  saved,
  type DishChoice,
} from '@/components/restaurant/checkout/dish-order'
import { isMeal } from '@/components/restaurant/dish/dish-rules'
import type { Promotion } from '@/records/checkout'
import type { TableCheckout, TableOrder } from '@/records/dish-checkout'
import type { TableRecord } from '@/records/dish'

export interface TableChoice {
  /** By the restaurant's `bid`. */
  orders: Record<string, DishChoice & { guests: number }>
  usescore: boolean
}

/** What the page was opened with. */
interface Origin {
  prodata?: string
  bid?: string
  renshu?: string
  tableId?: string
  frompage?: string
  jldata?: string
  btype?: string
  mdid?: string
  fzcode?: string
  isbook?: string
  bookid?: string
}

const isNew = ({ ordertype }: TableCheckout) => ordertype === 'create_order'

/** Dishes of the cart join the order that the table has; one that is bought at once makes an order of its own. */
export const joinsOrder = ({ ordertype }: TableCheckout, { btype }: Origin) =>
  ordertype === 'edit_order' && !toNumber(btype)

export const tableOf = ({ tableinfo }: TableCheckout): Partial<TableRecord> =>
  (!Array.isArray(tableinfo) && tableinfo) || {}

/** Whoever orders anew at a table says how many they are, unless nobody is asked. */
export const asksGuests = (checkout: TableCheckout, { tableId }: Origin) =>
  isNew(checkout) && toNumber(tableId) > 0 && !same(checkout.change_people_number, 0)

/** How many there are, as far as anybody has said. */
export function toldGuests(checkout: TableCheckout, order: TableOrder, origin: Origin): number {
  const isTold = isNew(checkout) && same(order.bid, origin.bid)
  const guests = (isTold && toNumber(origin.renshu)) || toNumber(order.renshu)
  return Math.max(asksGuests(checkout, origin) ? 0 : 1, Math.floor(guests))
}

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
  const promotion = promotionMoney(order, choice, (one) => tablePromotionPrice(order, one))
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
function tablePromotionPrice(order: TableOrder, promotion: Promotion): number {
  if (!same(promotion.type, 7)) return promotionPrice(order, promotion)
  const prices = order.prodata
    .filter(({ product }) => !isMeal(product) || !same(product.package_is_cuxiao, 0))
    .map(({ guige, num }) => ({ price: cents(guige.sell_price), num: toNumber(num) }))
  const dish = isOn(promotion.is_one_product)
    ? prices.findLast(({ num }) => num > 1)
    : prices.sort((a, b) => a.price - b.price)[0]
  return dish ? 0 - saved(dish.price, promotion) : 0
}

/** A new order below the table's minimum pays a fee. */
function feeBelowMinimum(checkout: TableCheckout, total: number): number {
  const { minprice, service_fee, service_fee_type } = tableOf(checkout)
  if (!isNew(checkout) || total >= cents(minprice)) return 0
  if (!toNumber(service_fee_type)) return cents(service_fee)
  return cents((total * toNumber(service_fee)) / 10000)
}

export function faultOf(checkout: TableCheckout, { orders }: TableChoice, origin: Origin): Fault {
  if (!asksGuests(checkout, origin)) return undefined
  const uncounted = Object.entries(checkout.allbuydata).find(([key]) => !orders[key].guests)
  return uncounted && inPart(String(uncounted[1].bid), '请选择就餐人数')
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
