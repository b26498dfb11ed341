/*
 * Adds up the shops' orders and takes off what is paid by other means. Each shop is priced first;
 * from the sum go points and tokens, then the balance, then the deduction, and last the goldsilver
 * entry. Each step works on what the one before it left, so their order decides the amounts. The
 * choice must hold an entry for every shop of the checkout, since they are read by its keys
 * without a check.
 */
import { isPickup, needsAddress } from '@/components/checkout/delivery'
import { cents, isOn, same, toList, toNumber } from '@/app'
import type { DeliveryOption } from '@/records/checkout'
import { limited, limitOf } from '@/components/checkout/points'
import type { OrderChoice } from './choices'
import { isTooLow } from './lines'
import type { Checkout } from '@/records/shop-checkout'
import { shopPrices, type ShopPrices } from './shop-prices'

/** What the whole order comes to, in cents, until the server has worked it out. */
export interface OrderPrices {
  shops: Record<string, ShopPrices>
  needsAddress: boolean
  asksWorknum: boolean
  /** A price that the member has entered is too low; nothing can be ordered until it is mended. */
  hasLowPrice: boolean
  points: number
  tokens: number
  /** What the balance pays, by shop. */
  balance: Record<string, number>
  deduction: number
  goldsilver: number
  total: number
  serviceFee: number
  /** Where the shop shows dollars too. */
  dollars?: number
}

export function pricesOf(checkout: Checkout, choice: OrderChoice): OrderPrices {
  const { allbuydata, usdrate } = checkout
  const shops = Object.fromEntries(
    Object.keys(allbuydata).map((key) => [key, shopPrices(checkout, key, choice)]),
  )
  const all = Object.values(shops)
  const sum = all.reduce((sum, { total }) => sum + total, 0)
  // The freight that is really charged, without the part that is waived.
  const freight = all.reduce((sum, { freight, freeFreight }) => sum + freight - freeFreight, 0)

  // `left` already lacks the tokens too, so what they paid is found below as sum - points - left.
  const { points, left } = afterPoints(sum, freight, checkout, choice)
  const { balance, rest } = afterBalance(left, checkout, choice)
  const deduction = choice.usededamount ? Math.min(rest, cents(checkout.userinfo?.dedamount_dkmoney)) : 0
  const due = rest - deduction
  const goldsilver = Math.min(due, cents(chosenGoldsilver(checkout, choice)?.value))
  const total = due - goldsilver
  return {
    shops,
    needsAddress: all.some(({ option }) => asksAddress(checkout, option)),
    asksWorknum: all.some(({ option }) => isOn(option?.worknum_status)),
    hasLowPrice: Object.entries(allbuydata).some(([key, { prodata }]) =>
      prodata.some((line, place) => isTooLow(line, choice.shops[key].prices[place])),
    ),
    points,
    tokens: sum - points - left,
    balance,
    deduction,
    goldsilver,
    total,
    serviceFee: Object.values(allbuydata).reduce((sum, shop) => sum + cents(shop.service_fee_price), 0),
    dollars: isOn(checkout.price_dollar) && Number(usdrate) ? Math.round(total / Number(usdrate)) : undefined,
  }
}

/** Points and tokens pay together; what they leave is never below 0. */
function afterPoints(sum: number, freight: number, checkout: Checkout, choice: OrderChoice) {
  const member = checkout.userinfo ?? {}
  // Where points count for each shop, they aren't taken off the whole order as well.
  const isWhole = choice.usescore && !isOn(checkout.business_selfscore)
  const paysFreight = !isOn(checkout.scorebdkyf)
  const worth = isWhole ? Math.min(sum, cents(member.scoredk_money)) : 0
  const tokens = choice.usetongzheng
    ? limited(cents(member.tongzhengdk_money), sum - worth, {
        type: member.tongzhengmaxtype,
        percent: member.tongzhengdkmaxpercent,
        money: member.tongzhengdkmaxmoney,
      })
    : 0
  // Points that may not pay freight stop short of it: with a sum of 100, freight of 20 and points
  // worth 100, they pay at most 80. If their limit allows that much, `left` is exactly the 20 and
  // the tokens pay nothing.
  const keepsFreight = !paysFreight && worth > 0 && sum - worth - tokens < freight
  const most = keepsFreight ? sum - freight : worth
  // The limit can still cut them; the last argument leaves out the freight when points can't pay
  // it.
  const points = limited(most, sum, limitOf(member), paysFreight ? sum : sum - freight)
  const left = keepsFreight && points === most ? freight : Math.max(0, sum - points - tokens)
  return { points, left }
}

/** One shop after the other, each a share of what is left, and all out of one purse. */
function afterBalance(left: number, { allbuydata, moneydec, userinfo }: Checkout, { shops }: OrderChoice) {
  const balance: Record<string, number> = {}
  // A negative balance counts as 0; otherwise it would raise what is due.
  let purse = isOn(moneydec) ? Math.max(0, cents(userinfo?.money)) : 0
  let rest = left
  for (const [key, { money_dec_rate }] of Object.entries(allbuydata)) {
    if (!shops[key].usemoney) continue
    // With 100 due, a purse of 60 and rates of 50, the first shop gets 50; the second gets the
    // last 10, though half of the remaining 50 would be 25.
    balance[key] = Math.min(purse, Math.round((rest * toNumber(money_dec_rate)) / 100))
    purse -= balance[key]
    rest -= balance[key]
  }
  return { balance, rest }
}

/** The second entry, unless the member has chosen. */
export function chosenGoldsilver({ goldsilverlist }: Checkout, { goldsilver }: OrderChoice) {
  const entries = toList(goldsilverlist)
  // A chosen type that isn't in the list falls back too; an empty list gives undefined.
  return entries.find(({ type }) => same(type, goldsilver)) ?? entries[1] ?? entries[0]
}

function asksAddress({ mustuseaddress, pstype3needAddress }: Checkout, option?: DeliveryOption): boolean {
  // A shop without a delivery option asks for an address too.
  if (isOn(mustuseaddress) || !option || needsAddress(option)) return true
  return isPickup(option) ? isOn(option.select_address_status) : isOn(pstype3needAddress)
}
