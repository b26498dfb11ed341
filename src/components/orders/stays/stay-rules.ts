/*
 * Turns a hotel order into what its pages show: its state in words, the next step, the actions on
 * offer, and the facts with their amounts. The state decides which hints and actions there are,
 * while the amounts decide how the price is worded. `stayAmounts` takes its first rows from the
 * text that `roomFee` builds, so the two have to agree on its punctuation.
 */
import { timeText, isOn, same, t, toNumber, yuan } from '@/app'
import { linkOf } from '@/components/goods/selling-lines/lines'
import { isRefundable, type Deeds } from '@/components/orders/line-orders/deeds'
import { isStayAt, stayWordAt, stayWords } from '@/components/orders/order-state'
import type { Fact } from '@/components/orders/order-parts/fact'
import type { StayOrder, StayWords } from '@/records/hotel'

export const stayState = (order: Pick<StayOrder, 'status'>) => stayWordAt(order, stayWords)

export function nextStep(order: StayOrder): string {
  if (isStayAt(order, 'paid')) return '酒店确认后会为您保留房间'
  return isStayAt(order, 'confirmed') ? '请按时携带身份证到店办理入住' : ''
}

/** What can be done with a stay, beside looking at it. `askDeposit` shows how its deposit stands. */
export function stayDeeds(order: StayOrder, askDeposit: () => unknown): Deeds {
  // The states are asked in turn and the first that fits answers. A deed whose condition fails
  // stays in the list as `false`.
  const { id, hotel, isrefund, yajin_refund_status, yajin_money } = order
  if (isStayAt(order, 'unpaid')) return ['close', 'pay']
  if (isStayAt(order, 'paid', 'confirmed')) {
    const link = linkOf('hotel', 'refund', { id })
    return [isOn(isrefund) && isRefundable(order) && { text: '申请退款', link }]
  }
  if (isStayAt(order, 'left')) {
    // Status 2 means that the deposit is back. Until then its button appears only for a deposit
    // above 0.
    const isBack = same(yajin_refund_status, 2)
    return [
      isBack && { text: '押金已退' },
      !isBack && toNumber(yajin_money) > 0 && { text: '退押金', run: askDeposit },
      isOn(hotel?.comment) && { text: '评价', link: linkOf('hotel', 'comment', { oid: id }) },
    ]
  }
  return [isStayAt(order, 'closed') && 'remove']
}

/**
 * `||` makes an empty replacement fall back to the usual word too.
 */
const word = ({ text }: StayWords, usual: string) => text?.[usual] || usual

/** "2间, 湖景大床房" */
export const roomWords = ({ totalnum = 1, title = '' }: StayOrder, words: StayWords) =>
  `${totalnum}${word(words, '间')}, ${title}`

/** What the room cost: from the balance, in money, or both. Who left early paid for fewer nights. */
export function roomFee(order: StayOrder, { moneyunit = '元' }: StayWords): string {
  const isEarly = isOn(order.isbefore)
  const label = isEarly ? '实付房费：' : '房费：'
  const use = isEarly ? order.real_usemoney : order.use_money
  const money = isEarly ? order.real_roomprice : order.leftmoney
  // Without any balance used, a full stay shows `sell_price`, not `leftmoney`; a shortened one
  // shows `real_roomprice`.
  if (toNumber(use) <= 0) return `${label}￥${yuan(isEarly ? money : order.sell_price)}`
  // With 50 from the balance and 30 in money this gives "房费：50元 + ￥30.00", with the balance alone
  // "房费：￥50.00元".
  return toNumber(money) > 0
    ? `${label}${use}${moneyunit} + ￥${yuan(money)}`
    : `${label}￥${yuan(use)}${moneyunit}`
}

/** What the whole stay comes to; `paid` is what the staff call it before it is paid. */
export function paidWords(order: StayOrder, words: StayWords, paid = '实付'): string {
  const { daycount, use_money, leftmoney, yajin_money, fuwu_money, totalprice } = order
  const { moneyunit = '元' } = words
  const nights = `共${daycount ?? 1}晚 `
  if (toNumber(use_money) <= 0) return `${nights}${paid}:￥${yuan(totalprice)}`
  // With 30 in money, 50 from the balance, a deposit of 100 and a fee of 10, two nights read "共2晚
  // 实付: 押金￥100.00+服务费￥10.00+房费￥30.00+50元".
  const money = toNumber(leftmoney) > 0 ? `￥${yuan(leftmoney)}+` : ''
  const fees = `押金￥${yuan(yajin_money)}+${word(words, '服务费')}￥${yuan(fuwu_money)}`
  return `${nights}${paid}: ${fees}+房费${money}${use_money}${moneyunit}`
}

export const stayFacts = (order: StayOrder): Fact[] => [
  ['入住姓名', order.linkman],
  ['联系手机', order.tel],
  ...stayTimes(order),
]

/** When a stay was booked, paid, confirmed, begun and ended. */
export const stayTimes = (order: StayOrder): Fact[] => [
  ['下单时间', order.createtime],
  ['支付时间', order.paytime],
  ['支付方式', order.paytype],
  ['确认时间', timeText(order.confirm_time)],
  ['到店时间', order.daodian_time],
  ['离店时间', order.collect_time],
]

/** What was paid, line by line, on the page of the stay. */
export function stayAmounts(order: StayOrder, words: StayWords): Fact[] {
  const [label, fee] = roomFee(order, words).split('：')
  // Reversed, the money comes first whether or not there is a balance: "50元 + ￥30.00" gives money
  // "￥30.00" and balance "50元", while a text without " + " leaves `balance` undefined and its row
  // out.
  const [money, balance] = fee.split(' + ').reverse()
  const rows: [label: string, amount: unknown, sign?: string][] = [
    [t('优惠券'), order.coupon_money, '-'],
    [`${t('积分')}抵扣`, order.scoredk_money, '-'],
    [word(words, '服务费'), order.fuwu_money],
    ['押金', order.yajin_money],
  ]
  return [
    [label, money],
    ...(balance ? [[`另用${t('余额')}`, balance] satisfies Fact] : []),
    ...rows
      .filter(([, amount]) => toNumber(amount) > 0)
      .map(([name, amount, sign = '']): Fact => [name, `${sign}￥${yuan(amount)}`]),
    ['实付金额', `￥${yuan(order.totalprice)}`],
  ]
}
