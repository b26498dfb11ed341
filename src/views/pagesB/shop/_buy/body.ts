/*
 * Turns a finished draft into the body that is sent to place an order. bodyOf fills in what holds
 * for the whole order and calls shopBody for each key of allbuydata. That one key finds the shop
 * in the checkout, in the choices and in the prices, so the three must be made from the same
 * checkout. Switches go out as 1 or 0, and most choices as ids.
 */
import { isOn, toList, toNumber } from '@/app'
import { addressOf } from '@/components/checkout/contact'
import { asksStore, chosenStore, chosenTime, enteredForm } from '@/components/checkout/delivery'
import { chosenPromotions } from '@/components/checkout/promotions'
import { fittingValues } from '@/components/forms/form-fields/form-rules'
import type { Draft } from './checks'
import { asksCompany, companyPlace } from './company'
import { chosenCoupons } from './coupons'
import { shownEntries } from './invoice'
import { chosenPackaging, priceOf, prodataOf } from './lines'
import { chosenGoldsilver } from './prices'

/** What the page was opened with and goes back with the order. */
interface Origin {
  frompage?: string
  devicedata?: string
  roomid?: string
}

/** The order as the server takes it: choices by their ids, and never an amount that it could work out. */
export function bodyOf(draft: Draft, { frompage, devicedata, roomid }: Origin, place: object) {
  const { checkout, choice, prices } = draft
  const { linkman, tel, worknum, usercard, checkmem, teamMember, fenqi, isagree_pro, evaluation } =
    choice.buyer
  // The order counts where objects are spread in: a key in place overrides the same key above it,
  // and gender stands after the evaluation so that an empty one goes as 0.
  return {
    frompage: frompage ?? '',
    buydata: Object.keys(checkout.allbuydata).map((key) => shopBody(draft, key)),
    addressid: prices.needsAddress ? addressOf(checkout)?.id : 0,
    linkman,
    tel,
    checkmemid: checkmem?.id,
    usescore: choice.usescore ? 1 : 0,
    ...place,
    worknum,
    discount_code_zc: choice.code.text,
    fenqi_type: fenqi ? 1 : 0,
    teammid: teamMember?.id,
    isagree_pro,
    devicedata: devicedata ?? '',
    roomid: roomid ?? 0,
    usetongzheng: choice.usetongzheng ? 1 : 0,
    usercard,
    goldsilvertype: chosenGoldsilver(checkout, choice)?.type ?? 0,
    usededamount: choice.usededamount,
    ...evaluation,
    gender: evaluation.gender || 0,
  }
}

function shopBody({ checkout, choice, prices }: Draft, key: string) {
  const shop = checkout.allbuydata[key]
  const mine = choice.shops[key]
  const { option } = prices.shops[key]
  // With several promotions allowed, 3 and 5 go as a list. Otherwise the first goes alone, as 3,
  // and "" stands for none.
  const promotions = chosenPromotions(shop, mine).map(({ id }) => id)
  return {
    bid: shop.bid,
    bidGroup: key,
    prodata: prodataOf(shop, mine),
    cuxiaoid: isOn(checkout.multi_promotion) && promotions.length ? promotions : (promotions[0] ?? ''),
    couponrid: chosenCoupons(shop, mine)
      .map(({ id }) => id)
      .join(),
    freight_id: option?.id,
    freight_time: chosenTime(option, mine, shop.freight_time)?.value ?? '',
    storeid: (option && asksStore(option) && chosenStore(option, mine)?.id) || 0,
    formdata: fittingValues(toList(option?.formdata), enteredForm(mine, option)),
    type11key: option && asksCompany(option) ? companyPlace(option, mine) : 0,
    moneydec_rate: mine.usemoney ? toNumber(shop.money_dec_rate) : 0,
    weightids: Object.fromEntries(
      shop.prodata.flatMap((line, place) => {
        // Lines are known by their place in prodata, the same that the packagings and prices are
        // kept under. If just the second line has packaging 7, the result is { 1: 7 }, so the
        // lines must not be sorted or filtered before this.
        const packaging = chosenPackaging(line, mine.packagings[place])
        return packaging ? [[place, packaging.id]] : []
      }),
    ),
    prodataList: isOn(checkout.order_change_price)
      ? shop.prodata.map((line, place) => {
          // priceOf counts in cents, so 1050 goes as "10.50". The line and its guige are copied,
          // which leaves the checkout as it was.
          const sell_price = (priceOf(line, mine.prices[place]) / 100).toFixed(2)
          return { ...line, guige: { ...line.guige, sell_price } }
        })
      : undefined,
    invoice: toNumber(shop.business.invoice) > 0 ? mine.invoice && shownEntries(mine.invoice) : undefined,
    usescore: isOn(checkout.business_selfscore) ? (mine.usescore ? 1 : 0) : undefined,
  }
}
