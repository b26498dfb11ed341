/*
 * Prices a takeaway order, names what still keeps it from being sent and builds the request.
 * Pricing, checking and sending all find the way of delivery through optionOf, so they agree on
 * freight, address and time. The choices need an entry under each key of allbuydata. Amounts serve
 * the display: the request carries ids, texts and the wish to use points.
 */
import { cents, inPart, isOn, same, toList, type Fault } from '@/app'
import { addressOf, type Contact } from '@/components/checkout/contact'
import {
  isOfStore,
  chosenOption,
  chosenStore,
  chosenTime,
  needsAddress,
  timeWord,
  type DeliveryChoice,
} from '@/components/checkout/delivery'
import { pointsPrice } from '@/components/checkout/points'
import { promotionMoney } from '@/components/checkout/promotions'
import {
  couponOf,
  dishBody,
  pricesBefore,
  promotionPrice,
  type DishChoice,
} from '@/components/restaurant/checkout/dish-order'
import type { AskedText, TakeawayCheckout, TakeawayOption, TakeawayOrder } from '@/records/dish-checkout'

export type OrderChoice = DishChoice & DeliveryChoice

export interface TakeawayChoice extends Contact {
  /** By the restaurant's `bid`. */
  orders: Record<string, OrderChoice>
  usescore: boolean
}

/**
 * Undefined when no option is found. Such an order costs no freight, asks for no texts and counts
 * as delivered.
 */
export const optionOf = ({ freightList, freightkey }: TakeawayOrder, choice: DeliveryChoice) =>
  chosenOption(toList(freightList), choice, freightkey) as TakeawayOption | undefined

/** What the way of delivery asks for, by the field of the order. */
export function askedTexts(option: TakeawayOption | undefined): Record<string, AskedText> {
  const asked = Object.entries(option?.field_list ?? {}).filter(([, text]) => isOn(text?.isshow))
  return Object.fromEntries(asked)
}

/** What it comes to, in cents, until the server has worked it out. */
export function takeawayPrices(checkout: TakeawayCheckout, choice: TakeawayChoice) {
  const entries = Object.entries(checkout.allbuydata)
  const orders = Object.fromEntries(
    entries.map(([key, order]) => [key, orderPrices(order, choice.orders[key])]),
  )
  const all = Object.values(orders)
  const sum = all.reduce((sum, { total }) => sum + total, 0)
  // Freight that a coupon already pays is taken out, so that points are measured against what is
  // really due.
  const freight = all.reduce((sum, { freight, freeFreight }) => sum + freight - freeFreight, 0)
  // The rule on points and freight sits on the checkout, not with the member's points, and
  // pointsPrice gets both in one object.
  const offer = { ...checkout.userinfo, scorebdkyf: checkout.scorebdkyf }
  const points = choice.usescore ? pointsPrice(sum, freight, offer) : 0
  return { orders, points, total: sum - points }
}

function orderPrices(order: TakeawayOrder, choice: OrderChoice) {
  const before = pricesBefore(order)
  const { goods, member, reduction } = before
  const packing = cents(order.pack_fee)
  const freight = cents(optionOf(order, choice)?.freight_price)
  const chosen = couponOf(order, choice)
  // A coupon of type 4 cancels the freight and its couponmoney is ignored. With 20 of goods, 2 of
  // packing and 5 of freight, the total is 22.
  const isForFreight = same(chosen?.type, 4)
  const coupon = isForFreight ? 0 : cents(chosen?.couponmoney)
  const freeFreight = isForFreight ? freight : 0
  const promotion = promotionMoney(order, choice, (one) => promotionPrice(order, one))
  // The floor is set before freight is added, so large reductions can't eat into it. The promotion
  // carries its own sign: one that saves money is negative.
  const dishes = Math.max(0, goods + packing - member - reduction - coupon + promotion)
  return {
    ...before,
    packing,
    coupon,
    promotion,
    freight,
    freeFreight,
    total: dishes + freight - freeFreight,
  }
}

/** Something comes to the member; else there is somebody to call. */
export function isDelivered({ allbuydata }: TakeawayCheckout, { orders }: TakeawayChoice): boolean {
  // One delivered order is enough, since the address is shared by the whole checkout.
  return Object.entries(allbuydata).some(([key, order]) => {
    const option = optionOf(order, orders[key])
    return !option || needsAddress(option)
  })
}

/** The first thing that keeps the order from being sent. */
export function faultOf(checkout: TakeawayCheckout, choice: TakeawayChoice): Fault {
  // The address comes first because it concerns all orders; times follow, restaurant by
  // restaurant, up to the first one missing.
  if (isDelivered(checkout, choice) && !addressOf(checkout)) return '请选择收货地址'
  for (const [key, order] of Object.entries(checkout.allbuydata)) {
    const option = optionOf(order, choice.orders[key])
    if (option && isOn(option.pstimeset) && !chosenTime(option, choice.orders[key], order.freight_time))
      return inPart(String(order.bid), `请选择${timeWord(option)}`)
  }
  return undefined
}

interface Origin {
  frompage?: string
  jldata?: string
  btype?: string
}

/**
 * Call it once faultOf finds nothing: for a delivery without an address, addressid would be
 * undefined. It is 0 when everything is fetched.
 */
export function bodyOf(checkout: TakeawayCheckout, choice: TakeawayChoice, origin: Origin) {
  const { frompage = '', jldata, btype } = origin
  return {
    frompage,
    buydata: Object.entries(checkout.allbuydata).map(([key, order]) => orderBody(order, choice.orders[key])),
    addressid: isDelivered(checkout, choice) ? addressOf(checkout)?.id : 0,
    linkman: choice.linkman,
    tel: choice.tel,
    usescore: choice.usescore ? 1 : 0,
    jldata,
    btype,
  }
}

function orderBody(order: TakeawayOrder, choice: OrderChoice) {
  const option = optionOf(order, choice)
  // An asked field that was left blank goes out as an empty text. Texts typed for another way are
  // not picked up here.
  const asked = Object.keys(askedTexts(option)).map((field) => [field, choice.texts[field] ?? ''])
  return {
    ...dishBody(order, choice, Object.fromEntries(asked)),
    freight_id: option?.id,
    freight_time: chosenTime(option, choice, order.freight_time)?.value ?? '',
    storeid: (option && isOfStore(option) && chosenStore(option, choice)?.id) || 0,
  }
}
