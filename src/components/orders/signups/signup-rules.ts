/*
 * Holds the rules for signups to events: their words, tabs, deeds, amounts and dates. `isUsable`
 * and `orderState` both rest on `isPaidBack`, because an order whose money went back can still
 * stand at `paid`.
 */
import { isOn, t, toNumber, yuan } from '@/app'
import type { Deeds } from '@/components/orders/line-orders/deeds'
import { isPaidBack, refundWords } from '@/components/orders/line-orders/order-states'
import { customerWords, isAt, tabsOf, wordAt } from '@/components/orders/order-state'
import type { Fact } from '@/components/orders/order-parts/fact'
import type { SignupOrder } from '@/records/event'

const words = { ...customerWords, paid: '待使用', underway: '', closed: '订单已关闭' }

/** The member's list and the staff's have the same tabs. */
export const orderTabs = { ...tabsOf(words, 'unpaid', 'paid', 'done'), 4: '已取消' }

/** Paid for, and the event still open to whoever has signed up. */
export const isUsable = (order: SignupOrder) => isAt(order, 'paid') && !isPaidBack(order)

/**
 * The refund is looked at first; otherwise such an order would read 待使用.
 */
export const orderState = (order: SignupOrder) =>
  isAt(order, 'paid') && isPaidBack(order) ? '已退款' : wordAt(order, words)

/**
 * Conditions that fail leave false in the list. An order at `paid` whose money went back gets no
 * deed at all, since `isUsable` fails and it is neither unpaid nor finished.
 */
export function orderDeeds(order: SignupOrder, complete: () => unknown): Deeds {
  return [
    isAt(order, 'unpaid') && 'close',
    isAt(order, 'unpaid') && 'pay',
    isUsable(order) && !!order.hexiao_qr && 'code',
    isUsable(order) && isOn(order.protype) && { text: '确认完成', primary: true, run: complete },
    isAt(order, 'done', 'closed') && 'remove',
  ]
}

/**
 * 20 and 30 points give `￥20.00 + 30 积分`; a part that is zero drops out together with the plus
 * sign.
 */
export function paidOf({ totalprice, totalscore }: SignupOrder): string {
  const money = toNumber(totalprice) > 0 && `￥${yuan(totalprice)}`
  const points = toNumber(totalscore) > 0 && `${totalscore} ${t('积分')}`
  return [money, points].filter(Boolean).join(' + ')
}

/** What was paid for it, and how it stands. */
export const signupAmounts = (order: SignupOrder): Fact[] => [
  ['实付金额', paidOf(order)],
  ['订单状态', orderState(order)],
  ['退款状态', refundWords(order)],
]

export const signupFacts = ({
  createtime,
  paytime,
  collect_time,
  huodong_start_time,
}: SignupOrder): Fact[] => [
  ['活动时间', huodong_start_time],
  ['报名时间', createtime],
  ['支付时间', paytime],
  ['完成时间', collect_time],
]
