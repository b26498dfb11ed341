import { cents, emptyOne, fromCents, inPart, isOn, toList, toNumber, type Fault } from '@/app'
import { isPhone } from '@/app/checks'
import { addressOf } from '@/components/checkout/contact'
import {
  asksStore,
  chosenOption,
  chosenStore,
  chosenTime,
  enteredForm,
  needsAddress,
  noWay,
  refusalOf,
  timeWord,
  type DeliveryChoice,
} from '@/components/checkout/delivery'
import { checkForm, fittingValues } from '@/components/forms/form-fields/form-rules'
import type { AddressRecord } from '@/records/address'
import type { DeliveryOption } from '@/records/checkout'
import type { PointsPrice } from '@/records/points-good'
import type { Loose } from '@/records/loose'

/** The checkout as the server sends it. What the member chooses is kept apart. */
export interface GiftCheckout {
  /** One order for each merchant, by its `bid`. */
  allbuydata: Record<string, PointsShop>
  address?: AddressRecord | []
  /** 1: addresses are points on a map. */
  havetongcheng?: Loose
  linkman?: string
  tel?: string
  /** 1: who fetches the gifts must say who they are. */
  contact_require?: Loose
  /** 1: the stores want to know how far the member is. */
  needLocation?: Loose
}

export interface PointsShop {
  bid: Loose
  business: { name: string }
  prodata: { product: PointsGood; num: Loose }[]
  /** What its gifts cost in money and in points. */
  product_price: Loose
  product_score: Loose
  freightList: DeliveryOption[]
  /** The place of the option that is proposed. */
  freightkey?: Loose
}

interface PointsGood extends PointsPrice {
  id?: Loose
  name: string
  pic: string
  ggpic?: string
  ggname?: string
  sell_price?: Loose
}

export interface GiftChoice {
  linkman: string
  tel: string
  /** How the gifts of each merchant come, by its `bid`. */
  shops: Record<string, DeliveryChoice>
}

export const optionOf = ({ freightList, freightkey }: PointsShop, choice: DeliveryChoice = {}) =>
  chosenOption(toList(freightList), choice, freightkey)

/** What all of it comes to, in yuan and points, until the server has worked it out. */
export function totalsOf({ allbuydata }: GiftCheckout, { shops }: GiftChoice) {
  let money = 0
  let points = 0
  for (const [key, shop] of Object.entries(allbuydata)) {
    money += cents(shop.product_price) + cents(optionOf(shop, shops[key])?.freight_price)
    points += toNumber(shop.product_score)
  }
  return { money: fromCents(money), points }
}

/** Something comes to the member; else there is somebody to call. */
export function isDelivered({ allbuydata }: GiftCheckout, { shops }: GiftChoice): boolean {
  return Object.entries(allbuydata).some(([key, shop]) => {
    const option = optionOf(shop, shops[key])
    return !option || needsAddress(option)
  })
}

/** The first thing that keeps the order from being sent. */
export function faultOf(checkout: GiftCheckout, choice: GiftChoice): Fault {
  if (isDelivered(checkout, choice)) {
    if (!addressOf(checkout)) return '请选择收货地址'
  } else {
    const { linkman, tel } = choice
    const empty = isOn(checkout.contact_require) && emptyOne({ 联系人: linkman, 联系电话: tel })
    if (empty) return ['请填写联系人信息', empty]
    if (tel.trim() && !isPhone(tel)) return ['请填写正确的手机号', '联系电话']
  }
  return Object.entries(checkout.allbuydata)
    .map(([key, shop]) => inPart(String(shop.bid), deliveryFault(shop, choice.shops[key])))
    .find(Boolean)
}

function deliveryFault(shop: PointsShop, choice: DeliveryChoice = {}): Fault {
  const option = optionOf(shop, choice)
  if (!option) return noWay
  const refusal = refusalOf(option)
  if (refusal) return refusal
  if (isOn(option.pstimeset) && !chosenTime(option, choice)) return `请选择${timeWord(option)}`
  return checkForm(toList(option.formdata), enteredForm(choice, option))
}

/** The order as the server takes it: choices by their ids, and never an amount. */
export function bodyOf(checkout: GiftCheckout, choice: GiftChoice, prodata: string) {
  return {
    prodata,
    buydata: Object.entries(checkout.allbuydata).map(([key, shop]) => {
      const mine = choice.shops[key] ?? {}
      const option = optionOf(shop, mine)
      return {
        bid: shop.bid,
        freight_id: option?.id,
        freight_time: chosenTime(option, mine)?.value ?? '',
        storeid: (option && asksStore(option) && chosenStore(option, mine)?.id) || 0,
        formdata: fittingValues(toList(option?.formdata), enteredForm(mine, option)),
      }
    }),
    addressid: isDelivered(checkout, choice) ? addressOf(checkout)?.id : 0,
    linkman: choice.linkman,
    tel: choice.tel,
  }
}
