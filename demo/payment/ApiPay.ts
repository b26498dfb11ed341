/*
 * Runs the cashier: pay turns away what can no longer be paid or already waits for a bank
 * transfer, then either offers the ways to pay or submits the chosen one. Balance and pay on
 * delivery settle the pay order at once. The apps only get a page here, and the pay order is
 * settled when endPayment is called with that page's ticket. A transfer just leaves a record on
 * the pay order.
 */
import { memberOf, refuse, Stop, type Answer, type AnswerOf, type Ask } from '../ask'
import type { Member } from '../members'
import { giftsFor } from '../coupons/coupons'
import { startPayment } from './payment-app'
import { endOf, payOrders, settle, targetOf, type PayOrder } from './pay-orders'

export function pay(ask: Ask): Answer {
  const member = memberOf(ask)
  const payOrder = payOrders.find(ask.data.orderid, '订单不存在')
  // Checked before the transfer, so that a transfer whose order has meanwhile been paid or closed
  // leads to the page of the result and not back to the vouchers.
  const end = endOf(payOrder)
  if (end) throw new Stop({ status: 0, msg: end, url: pageAfter(payOrder, member) })
  if (payOrder.transfer) {
    const url = `/pagesExt/pay/transfer?id=${payOrder.id}`
    throw new Stop({ status: 0, msg: '该订单已选择转账汇款', url })
  }
  return ask.data.op === 'submit' ? submit(ask, payOrder, member) : offer(ask, payOrder, member)
}

/**
 * Changes nothing in the pay order, so one that is still open can be paid by a later call.
 */
export function cancelpay(ask: Ask) {
  memberOf(ask)
  return { status: 1 }
}

/** Where whoever pays finds what they have paid for. */
const pageAfter = (payOrder: PayOrder, payer: Member) =>
  payOrder.member === payer ? targetOf(payOrder) : `/pagesExt/pay/daifu?id=${payOrder.id}`

/** A friend may pay for somebody, though only at once and in money. */
function offer({ data }: Ask, payOrder: PayOrder, member: Member): AnswerOf<'ApiPay/pay'> {
  const isOwn = payOrder.member === member
  const { id, money, score, orders, fromOutside } = payOrder
  // A top-up can't be paid from the balance that it fills, so the balance counts as 0 and moneypay
  // is off.
  const balance = fromOutside ? 0 : member.funds.money
  const isForOrder = isOwn && orders.length > 0
  // Points can only be paid by the member, and at once.
  const canWait = isForOrder && !score
  const isDelivered = orders.some(({ address }) => address)
  // Nothing is made before its deposit is paid.
  const isDeposit = orders.some(({ balance_pay_orderid }) => balance_pay_orderid)
  // iscombine is 1 only if the balance is above zero and falls short: 30.00 towards 50.00 can be
  // combined, while a full 50.00 pays alone.
  return {
    status: 1,
    payorder: { id, money: money.toFixed(2), score, orderid: orders[0]?.id ?? 0 },
    userinfo: { money: balance.toFixed(2), score: member.funds.score, haspwd: member.paypwd ? 1 : 0 },
    wxpay: 1,
    wxpay_type: 0,
    alipay: 1,
    moneypay: fromOutside ? 0 : 1,
    iscombine: balance > 0 && balance < money ? 1 : 0,
    cancod: canWait && isDelivered && !isDeposit ? 1 : 0,
    codtxt: '货到付款',
    pay_transfer: canWait ? 1 : 0,
    daifu: canWait ? 1 : 0,
    daifu_txt: '找朋友帮忙付',
    give_coupon_list: giftsFor(money),
    detailurl: isForOrder ? targetOf(payOrder) : '',
    tourl: data.tourl || pageAfter(payOrder, member),
  }
}

type Way = (ask: Ask, payOrder: PayOrder, member: Member) => Answer

const byApp =
  (typeid: number, name: string): Way =>
  (ask, payOrder, member) => {
    // With 30.00 in the balance and 50.00 to pay, 30.00 comes from the balance and the app is
    // asked for 20.00. Nothing is taken yet; settle does that once the app reports back.
    const fromBalance = Number(ask.data.combines?.moneypay) ? Math.min(member.funds.money, payOrder.money) : 0
    // The password has to be asked here, since endPayment knows only the ticket and takes the
    // balance part without asking again.
    if (fromBalance) checkPassword(ask, member)
    const page = startPayment(ask.root, { payOrder, member, typeid, name, fromBalance })
    // A record for WeChat, a signed text for Alipay, and the address of a page for its web version.
    const forAlipay = new URLSearchParams({ app_id: 'demo', demo_page: page }).toString()
    const forWechat = { partnerid: 'demo', prepayid: `demo${payOrder.id}`, demo_page: page }
    // Way 23 has no entry of its own in this record and so falls through to the bare page address.
    return { status: 1, data: { 2: forWechat, 3: forAlipay }[typeid] ?? page }
  }

const ways: Record<string, Way> = {
  1(ask, payOrder, member) {
    const { money } = payOrder
    checkPassword(ask, member)
    // Without money it is a purchase in points alone, so the orders get that name; settle takes
    // the points in either case.
    settle(payOrder, member, [1, money ? '余额支付' : '积分支付'], money)
    return { status: 2, msg: '支付成功' }
  },
  2: byApp(2, '微信支付'),
  3: byApp(3, '支付宝支付'),
  23: byApp(23, '支付宝支付'),
  4(_, payOrder, member) {
    // No balance part is passed, so no money moves, yet the pay order counts as paid and its
    // orders get status 1.
    settle(payOrder, member, [4, '货到付款'])
    return { status: 2, msg: '下单成功' }
  },
  5(_, payOrder) {
    // The pay order stays unpaid, as settle isn't called. From now on this record makes pay send
    // the member to the transfer page.
    payOrder.transfer = { pics: [], check_status: 0 }
    for (const order of payOrder.orders) {
      Object.assign(order, { paytypeid: 5, paytype: '转账汇款', transfer_check: 1 })
    }
    return { status: 2, msg: '请上传付款凭证' }
  },
}

function submit(ask: Ask, payOrder: PayOrder, member: Member) {
  const { typeid } = ask.data
  // The same limit as in offer, kept for calls that skip the offer. Number lets the text "4" match
  // as well as the number.
  if (payOrder.member !== member && [4, 5].includes(Number(typeid))) refuse('代付不支持此支付方式')
  // Object.hasOwn keeps inherited names such as "toString" from being taken for a way to pay.
  return Object.hasOwn(ways, typeid) ? ways[typeid](ask, payOrder, member) : refuse('不支持此支付方式')
}

function checkPassword({ data }: Ask, { paypwd }: Member) {
  if (paypwd && data.paypwd !== paypwd) refuse('支付密码错误')
}
