import { same } from '@/app'
import type { ActOptions } from '@/app/act'
import { isPickup } from '@/components/orders/line-orders/deeds'
import { isAt, type OrderState } from '@/components/orders/order-state'
import type { OrderButton } from '@/components/orders/order-actions/order-button'
import { changeOrder, type Held, type IsDone } from './deeds/change-order'
import { decideRefund } from './deeds/decide-refund'
import { changePrice, setRemark } from './deeds/remark-and-price'
import { shipOrder } from './deeds/ship-order'
import { listLink, orderKeys } from './families'
import { asksRefund, waitsForScales, waitsForTeam, type StaffOrder } from './staff-order'

/** A thing to do with an order; `couriers` are those that its page has been told. */
interface DeedRow {
  text: string
  primary?: boolean
  /** Also in a list, where the order isn't seen as a whole. */
  listed?: boolean
  run(held: Held, couriers?: string[]): unknown
}

/** What a deed runs that is one question and one request. */
export const step =
  (endpoint: string, confirm: string, isDone: IsDone, more?: (held: Held) => ActOptions) => (held: Held) => {
    const sent = orderKeys(held.family, held.order.id)
    return changeOrder(held, endpoint, sent, isDone, { confirm, ...more?.(held) })
  }

export const stands =
  (...states: OrderState[]): IsDone =>
  (order) =>
    !!order && isAt(order, ...states)
/** How the request for the money ended. */
const refundIs =
  (state: number): IsDone =>
  (order) =>
    same(order?.refund_status, state)
/** Where nothing had been paid, the order is only closed. */
const isPaidBack: IsDone = (order) => refundIs(2)(order) || stands('closed')(order)

const deeds = {
  remark: { text: '备注', run: setRemark },
  price: { text: '改价', listed: true, run: changePrice },
  paid: {
    text: '改为已支付',
    run: step(
      'ApiAdminOrder/ispay',
      '确定要改为已支付吗?',
      (order) => !!order && !isAt(order, 'unpaid', 'closed'),
    ),
  },
  close: { text: '关闭订单', run: step('ApiAdminOrder/closeOrder', '确定要关闭该订单吗?', stands('closed')) },
  remove: {
    text: '删除',
    run: step(
      'ApiAdminOrder/delOrder',
      '确定要删除该订单吗?',
      (order) => !order,
      ({ page, family }) => ({ waiting: '删除中', then: () => page.backTo(listLink(family)) }),
    ),
  },
  verify: {
    text: '核销',
    primary: true,
    listed: true,
    run: step('ApiAdminOrder/hexiao', '确定要核销并改为已完成状态吗?', stands('done')),
  },
  ship: { text: '发货', primary: true, listed: true, run: shipOrder },
  refuse: {
    text: '驳回退款',
    listed: true,
    run: decideRefund(0, step('ApiAdminOrder/refundnopass', '确定要驳回退款申请吗?', refundIs(3))),
  },
  accept: {
    text: '同意退款',
    primary: true,
    listed: true,
    run: decideRefund(1, step('ApiAdminOrder/refundpass', '确定要审核通过并退款吗?', isPaidBack)),
  },
} satisfies Record<string, DeedRow>

/** What can be done with an order, by name or as a deed of its kind alone. What comes next stands last, at the thumb. */
export type Deeds = (keyof typeof deeds | DeedRow | false)[]

export function staffDeeds(order: StaffOrder): Deeds {
  if (asksRefund(order)) return ['remark', 'refuse', 'accept']
  if (waitsForTeam(order)) return ['remark']
  const isFetched = isPickup(order) || same(order.freight_type, 5)
  // Also for who fetches it.
  const isWeighed = waitsForScales(order)
  const isReady = isAt(order, 'underway') || (isAt(order, 'paid') && !isWeighed)
  return [
    'remark',
    isAt(order, 'unpaid') && 'close',
    isAt(order, 'unpaid') && 'paid',
    isAt(order, 'unpaid') && 'price',
    isAt(order, 'done', 'closed') && 'remove',
    (isAt(order, 'collectable') || (isReady && isFetched)) && 'verify',
    isAt(order, 'paid') && (isWeighed || !isPickup(order)) && 'ship',
  ]
}

/** Those of every order, however it comes to its buyer. */
export const commonDeeds = (order: StaffOrder) =>
  staffDeeds(order).filter((deed) => deed !== 'ship' && deed !== 'verify')

/** All of them where nothing is handed over, and whoever ordered it comes. */
export const visitDeeds = (order: StaffOrder) => staffDeeds({ ...order, freight_type: 1 })

/** The deeds as buttons, ready to be pressed. */
export function buttonsFor(named: Deeds, held: Held, couriers?: string[]): OrderButton[] {
  return rowsOf(named).map(({ text, primary, run }) => ({
    text,
    look: primary ? 'primary' : 'plain',
    run: () => void run(held, couriers),
  }))
}

export const listedButtons = (named: Deeds, held: Held) =>
  buttonsFor(
    rowsOf(named).filter(({ listed }) => listed),
    held,
  )

const rowsOf = (named: Deeds): DeedRow[] =>
  named.filter((deed) => deed !== false).map((deed) => (typeof deed === 'string' ? deeds[deed] : deed))
