import { cents, emptyOne, inPart, isOn, same, toList, toNumber, type Fault } from '@/app'
import { isPhone } from '@/app/checks'
import { addressOf } from '@/components/checkout/contact'
import { chosenOption, needsAddress, type DeliveryChoice } from '@/components/checkout/delivery'
import { bodyOf as lineBody, checks, newLineChoice } from '@/components/checkout/line-checkout/line-choice'
import type { LineCheckoutAnswer } from '@/records/line-checkout'
import type { GiftShop, GiftOrder } from '@/records/gift-order'

export interface GiftChoice {
  linkman: string
  tel: string
  /** By the keys of the merchants. */
  shops: Record<string, DeliveryChoice>
  /** The one of the goods: its merchant's key and its place. */
  line?: { shop: string; place: number }
}

/** Without the goods there is nothing to redeem. */
export function hasGoods({ allbuydata }: Partial<GiftOrder>): boolean {
  const lines = Object.values(allbuydata ?? {}).map((shop) => toList(shop?.prodata))
  return !!lines.length && lines.every((some) => some.length && some.every(({ product }) => product))
}

export const optionOf = ({ freightList, freightkey }: GiftShop, choice: DeliveryChoice = {}) =>
  chosenOption(toList(freightList), choice, freightkey)

/** What the goods of one merchant cost: those that are chosen, else the first, or all where there is no choice. */
export function goodsOf(
  { needChoose, allbuydata }: GiftOrder,
  key: string,
  { line }: Pick<GiftChoice, 'line'>,
) {
  const { prodata, product_price, score_price } = allbuydata[key]
  if (!isOn(needChoose)) return { money: cents(product_price), score: toNumber(score_price) }
  const { price, score } = prodata[line?.shop === key ? line.place : 0]
  return { money: cents(price), score: toNumber(score) }
}

/**
 * What is to be paid, in cents: the server's total, changed by what the member has chosen otherwise. Where they get one
 * of the goods, that is the first one until they choose, and its merchant alone counts.
 */
export function totalOf(order: GiftOrder, choice: GiftChoice): number {
  const paysFreight = isOn(order.hdinfo?.freight_status)
  const keys = Object.keys(order.allbuydata)
  const costOf = ({ shops, line }: Pick<GiftChoice, 'shops' | 'line'>) =>
    (isOn(order.needChoose) ? [line?.shop ?? keys[0]] : keys).reduce((sum, key) => {
      const freight = paysFreight ? cents(optionOf(order.allbuydata[key], shops[key])?.freight_price) : 0
      return sum + goodsOf(order, key, { line }).money + freight
    }, 0)
  return cents(order.alltotalprice) + costOf(choice) - costOf({ shops: {} })
}

/** One merchant's part, as the checks and the body of other checkouts read it. */
function partOf({ address }: GiftOrder, shop: GiftShop, choice: DeliveryChoice = {}) {
  const answer: LineCheckoutAnswer = {
    product: { id: 0, name: '', pic: '' },
    freightList: toList(shop.freightList),
    address,
  }
  return [answer, { ...newLineChoice(), ...choice, option: optionOf(shop, choice)?.id }] as const
}

export const asksAddress = ({ needaddress }: GiftOrder) => !same(needaddress, 0)

/** What keeps the order from being sent. Where the member gets one of the goods, its merchant alone sends something. */
export function faultOf(order: GiftOrder, { linkman, tel, shops, line }: GiftChoice): Fault {
  if (isOn(order.needChoose) && !line) return '请选择要兑换的商品'
  const senders = Object.entries(order.allbuydata).filter(([key]) => !line || key === line.shop)
  if (asksAddress(order)) {
    const isSent = senders.some(([key, shop]) => {
      const option = optionOf(shop, shops[key])
      return !option || needsAddress(option)
    })
    if (isSent && !addressOf(order)) return '请选择收货地址'
  } else {
    const empty = emptyOne({ 联系人: linkman, 联系电话: tel })
    if (empty) return ['请填写联系人信息', empty]
    if (!isPhone(tel)) return ['请填写正确的手机号', '联系电话']
  }
  return senders
    .map(([key, shop]) => {
      const part = partOf(order, shop, shops[key])
      return inPart(
        key,
        checks.store(...part) || checks.range(...part) || checks.time(...part) || checks.form(...part),
      )
    })
    .find(Boolean)
}

export function bodyOf(order: GiftOrder, { linkman, tel, shops, line }: GiftChoice) {
  return {
    linkman,
    tel,
    addressid: asksAddress(order) && !Array.isArray(order.address) ? (order.address?.id ?? 0) : 0,
    ...(line && { choosebid: order.allbuydata[line.shop].bid, chooseIndex: line.place }),
    buydata: Object.entries(order.allbuydata).map(([key, shop]) => {
      const { freightid, freight_time, storeid, formdata } = lineBody(...partOf(order, shop, shops[key]))
      return { bid: shop.bid, freight_id: freightid, freight_time, storeid, formdata }
    }),
  }
}
