import { cashierLink, filled, isEmpty, isOn, same, t, toNumber, yuan } from '@/app'
import { linkOf } from '@/components/goods/selling-lines/lines'
import { isRefundable, type Deeds } from '@/components/orders/line-orders/deeds'
import { customerWords, isAt, tabsOf, wordAt, type OrderState } from '@/components/orders/order-state'
import type { Fact } from '@/components/orders/order-parts/fact'
import { isPaidBack, refundWords } from '@/components/orders/line-orders/order-states'
import type { LineOrderDetail } from '@/records/line-order'
import type { Loose } from '@/records/loose'

/** A booked service. Its `status` is 1 while somebody is looked for, and 2 from then on until it is done and paid. */
export interface Booking extends LineOrderDetail {
  /** When it takes place. */
  yy_time?: string
  /** What the customer has asked for. */
  message?: string
  /** The staff's job, once there is one; its status is 0 open, 1 taken, 2 in service, 3 completed. */
  worker_orderid?: Loose
  worker?: { status?: Loose; /** Who comes, or was chosen to. */ realname?: string }
  /** Dispatched at this time. */
  senddate?: string
  /** It can be cancelled although it is paid. */
  cancel?: unknown
  /** 0 until it is reviewed. */
  isconmement?: Loose
  /** With 3 the service has no page. */
  paidan_type?: Loose
  /** What the way costs; part of the price. */
  paidan_money?: Loose

  /** What is left to pay after a deposit. */
  balance_price?: Loose
  balance_pay_status?: Loose
  balance_pay_orderid?: Loose
  /** What the staff asks for on top. */
  addmoney?: Loose
  addmoneyStatus?: Loose
  addmoneyPayorderid?: Loose
}

const words = { ...customerWords, paid: '派单中', underway: '服务中', closed: '订单已关闭' }

/** The tabs of a list, for customers and staff. */
export const bookingTabs = { ...tabsOf(words, 'unpaid', 'paid', 'done'), 2: '待确认', 4: '已取消' }

/** How a booking stands. */
export function bookingState(order: Booking): string {
  const { refund_status, worker_orderid, worker } = order
  if (isAt(order, 'paid') && same(refund_status, 1)) return '退款审核中'
  if (isAt(order, 'paid') && isPaidBack(order)) return '已退款'
  if (isAt(order, 'paid') && toNumber(worker_orderid)) {
    return ['待接单', '已接单', '服务中'][toNumber(worker?.status)] ?? ''
  }
  return (isUnreviewed(order) ? '待评价 ' : '') + wordAt(order, words)
}

const owesExtra = (order: Booking) =>
  isAt(order, 'underway') && toNumber(order.addmoney) > 0 && same(order.addmoneyStatus, 0)

/** The balance comes last, when it is known that nothing else is asked for. */
const owesBalance = (order: Booking) =>
  isAt(order, 'underway') &&
  toNumber(order.balance_price) > 0 &&
  same(order.balance_pay_status, 0) &&
  !owesExtra(order)

const payDeed = (text: string, payorderid?: Loose) => ({ text, link: cashierLink(payorderid), primary: true })

const progressOf = ({ worker_orderid = '' }: Booking) => ({
  text: '查看进度',
  link: linkOf('yuyue', 'logistics', { express_no: worker_orderid }),
})

/** What can be done with a booking, from paying to taking it back. */
function deedsOf(order: Booking, ...followed: OrderState[]): Deeds {
  const hasJob = toNumber(order.worker_orderid) > 0
  return [
    isAt(order, 'unpaid') && 'close',
    isAt(order, 'unpaid') && 'pay',
    isAt(order, 'paid') && !!toNumber(order.cancel) && 'closePaid',
    isAt(order, 'paid', 'underway') && isRefundable(order) && 'refund',
    isAt(order, ...followed) && hasJob && !same(order.freight_type, 3) && progressOf(order),
    owesBalance(order) && payDeed('支付尾款', order.balance_pay_orderid),
    owesExtra(order) && payDeed('补差价', order.addmoneyPayorderid),
    isAt(order, 'done', 'closed') && 'remove',
  ]
}

const isUnreviewed = (order: Booking) => isAt(order, 'done') && same(order.isconmement, 0)

export const listDeeds = (order: Booking): Deeds => [
  'detail',
  ...deedsOf(order, 'underway'),
  isUnreviewed(order) && 'review',
]

/** The order's own page also leads back to who came, and to the review. */
export function detailDeeds(order: Booking): Deeds {
  const review = toNumber(order.isconmement) ? 'reviewed' : 'review'
  return [...deedsOf(order, 'underway', 'done'), isAt(order, 'done') && review]
}

export const titleOf = (order: Booking) => (isAt(order, 'done') ? '服务已完成' : bookingState(order))

/** What happens next, where the customer can only wait. */
export function nextStep(order: Booking): string {
  const state = bookingState(order)
  const { realname } = order.worker ?? {}
  if (state === '待接单' && realname) return `等待${realname}接单`
  return ['派单中', '待接单'].includes(state) ? '正在为您安排服务人员' : ''
}

export const factsOf = (order: Booking): Fact[] => {
  const { yy_time, worker, createtime, paytime, paytype, send_time, senddate } = order
  return [
    ['预约时间', yy_time],
    ['服务人员', worker?.realname],
    ['下单时间', createtime],
    ['支付时间', paytime],
    ['支付方式', paytime && paytype],
    ['派单时间', toNumber(send_time) > 0 && senddate],
  ]
}

/** What the booking costs, line by line as the server says it. */
export function amountsOf(order: Booking): Fact[] {
  const { refund_checkremark } = order
  const later = (amount: unknown, paid: unknown) =>
    toNumber(amount) > 0 && `￥${yuan(amount)} ${isOn(paid) ? '已支付' : '待支付'}`
  const less = (amount: unknown) => toNumber(amount) > 0 && `-￥${yuan(amount)}`
  const rows: Fact[] = [
    ['服务价格', filled`￥${yuan(order.product_price)}`],
    ['路程费用', toNumber(order.paidan_money) > 0 && `+￥${yuan(order.paidan_money)}`],
    [`${t('会员')}折扣`, less(order.leveldk_money)],
    [`${t('优惠券')}抵扣`, less(order.coupon_money)],
    [`${t('积分')}抵扣`, less(order.scoredk_money)],
    [
      isAt(order, 'unpaid', 'closed') && !order.paytime ? '应付款' : '实付款',
      filled`￥${yuan(order.totalprice)}`,
    ],
    ['尾款', later(order.balance_price, order.balance_pay_status)],
    ['补差价', later(order.addmoney, order.addmoneyStatus)],
    ['退款', refundWords(order)],
    ['审核备注', refund_checkremark],
  ]
  return rows.filter(([, value]) => !isEmpty(value))
}
