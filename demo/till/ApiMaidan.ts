/*
 * Runs the till where a member pays a merchant a typed amount, and lists what has been paid. The
 * get answer tells what may lower the amount; the post lets billOf work out the rest, stores the
 * payment with status 0 and either asks for the money or, if nothing is due, settles at once. The
 * coupon and the funds are spent only when the then callback runs, so a bill that is never paid
 * uses up nothing. The bill is calculated in cents, while the payment holds yuan as text.
 */
import type { TillPayment } from '@/records/till'
import { memberOf, pageOf, refuse, type AnswerOf, type Ask, type Endpoint, type Fields } from '../ask'
import { tillCouponsOf, useCoupon } from '../coupons/coupons'
import { pay, type Fund } from '../funds'
import { levelDiscount, levelRate } from '../member/levels'
import type { Member } from '../members'
import { sellerOf } from '../merchants/merchants'
import { pickupStore, stores } from '../merchants/stores'
import { orderNumber } from '../orders/order'
import { askToPay } from '../payment/pay-orders'
import { fromCents, timeText } from '../texts'
import { payments, type Payment } from './payments'

/** In per cent: what points may pay, and in restaurants the balance and the deduction fund too. */
const pointsPercent = 20
const balancePercent = 30
const fundPercent = 10
/**
 * The id alone decides which deductions a till offers, so a new merchant above 3 gets the
 * restaurant ones.
 */
const isRestaurant = (bid: number) => bid > 3

/** A merchant's till, and the amount that a customer is about to pay there. */
export const maidan: Endpoint = {
  get(ask): AnswerOf<'ApiMaidan/maidan'> {
    const member = memberOf(ask)
    const { score, money, dedamount } = member.funds
    const bid = Number(ask.data.bid)
    const { name, logo } = sellerOf(bid)
    return {
      status: 1,
      name,
      logo,
      have_login: 1,
      mdlist: stores.filter((store) => store.bid === bid),
      couponList: tillCouponsOf(member, bid),
      userinfo: {
        discount: levelRate(member),
        dkmoney: fromCents(score),
        scoredkmaxpercent: pointsPercent,
        money: money.toFixed(2),
        maidan_getlocation: 1,
        ...(isRestaurant(bid) && { dedamount, dedamount_maxdkpercent: fundPercent }),
      },
      ...(isRestaurant(bid) && { moneydec: true, money_dec_rate: balancePercent }),
    }
  },
  post(ask) {
    const member = memberOf(ask)
    const { bid, mdid, money, remark } = ask.data
    if (!(Number(money) > 0)) refuse('请输入付款金额')
    // This comes before the payment is added, so a refused coupon leaves no record behind.
    const { due, off, spend } = billOf(ask.data, member)
    const title = `${sellerOf(Number(bid)).name}买单`
    const payment = payments.of(member).add({
      ...off,
      bid: Number(bid),
      mdid: Number(mdid),
      ordernum: orderNumber(),
      money: Number(money).toFixed(2),
      paymoney: fromCents(due),
      status: 0,
      remark,
    })
    // Runs after payment, or directly below when nothing is due. Only here does the payment get
    // status 1, which the lists look for.
    const then = ({ paytype, paytime }: Fields) => {
      spend(title)
      Object.assign(payment, { status: 1, paytype, paytime })
    }
    const tourl = `/pagesB/maidan/maidandetail?id=${payment.id}`
    // askToPay takes yuan, so 1234 cents go out as 12.34. With nothing due there is no payorderid,
    // and the answer is status 3 with the page to open.
    if (due) {
      payment.payorderid = askToPay(member, { title, money: due / 100, tourl, then })
      return { status: 1, payorderid: payment.payorderid }
    }
    then({ paytype: '抵扣', paytime: timeText() })
    return { status: 3, msg: '已全额抵扣，无需付款', url: tourl }
  },
}

/** What is due, in cents, and what is spent once it has been paid. */
function billOf(data: Fields, member: Member) {
  const bid = Number(data.bid)
  // Rounding is needed because 19.99 * 100 comes out just below 1999.
  let due = Math.round(Number(data.money) * 100)
  // Takes at most what is still due, so the bill can't fall below zero, and each later share is
  // counted from the remainder. With ample funds and no discount or coupon, 10000 cents lose 2000
  // by points, then 2400 by balance, then 560 by the deduction fund, leaving 5040. Changing the
  // order of the calls changes the result.
  const take = (cents: number) => {
    const taken = Math.min(Math.round(cents), due)
    due -= taken
    return taken
  }
  const discount = take((due * levelDiscount(member)) / 100)
  const rid = Number(data.couponrid)
  const coupon = rid ? tillCouponsOf(member, bid).find(({ id }) => id === rid) : undefined
  if (rid && !coupon) refuse('优惠券已失效')
  // The minimum is held against the typed amount, before the level discount.
  if (coupon && Number(data.money) < coupon.minprice) refuse('未达到优惠券的使用金额')
  // For type 10 the discount is the percentage still to be paid: 90 takes 500 off 5000 cents.
  // Other coupons take off their money, given in yuan.
  const byCoupon = take(
    coupon ? (coupon.type === 10 ? (due * (100 - coupon.discount)) / 100 : coupon.money * 100) : 0,
  )

  const { score, money, dedamount } = member.funds
  // One point pays one cent, so the score is compared with cents directly.
  const points = take(Number(data.usescore) ? Math.min(score, (due * pointsPercent) / 100) : 0)
  const has = (flag: unknown) => flag === true && isRestaurant(bid)
  const balance = take(has(data.moneyrate) ? Math.min(money * 100, (due * balancePercent) / 100) : 0)
  const fund = take(has(data.usededamount) ? Math.min(dedamount * 100, (due * fundPercent) / 100) : 0)
  // Points are spent as a number of points, the other two in yuan again.
  const spent: [Fund, number][] = [['score', points], ['money', balance / 100], ['dedamount', fund / 100]] // prettier-ignore
  return {
    due,
    off: {
      disprice: fromCents(discount),
      couponrid: rid,
      couponmoney: fromCents(byCoupon),
      scoredk: fromCents(points),
    },
    spend(title: string) {
      if (rid) useCoupon(member, rid)
      // The funds may have shrunk between the bill and its payment, so no more is taken than the
      // member holds now.
      for (const [name, amount] of spent) pay(member, name, Math.min(amount, member.funds[name]), title)
    },
  }
}

function shown(payment: Payment): TillPayment {
  const { name, logo } = sellerOf(payment.bid)
  return { ...payment, binfo: { name, logo } }
}

export function maidanlog(ask: Ask): AnswerOf<'ApiMaidan/maidanlog'> {
  const { st, keyword = '' } = ask.data
  // With st 2 only refunded payments remain; a missing refund_money becomes NaN, which isn't above
  // 0.
  const found = payments
    .of(ask)
    .rows.filter(({ status }) => status === 1)
    .filter(({ refund_money }) => Number(st) !== 2 || Number(refund_money) > 0)
    .filter(({ ordernum }) => ordernum?.includes(keyword))
  return { status: 1, data: pageOf(found, ask).map(shown), canrefund: 1 }
}

export function maidandetail(ask: Ask): AnswerOf<'ApiMaidan/maidandetail'> {
  const payment = payments.of(ask).find(ask.data.id, '付款记录不存在')
  return { status: 1, detail: shown(payment), mendian: pickupStore(payment) }
}
