import { same, t, toNumber } from '@/app'
import { isStayAt, stayStates, stayWordAt, stayWords } from '@/components/orders/order-state'
import type { StayOrder, StayWords } from '@/records/hotel'
import { changeOrder, type Held } from './deeds/change-order'
import LeavingDay from './deeds/leaving-day.vue'
import type { Deeds } from './staff-deeds'
import { asksRefund, paidWord, type StaffOrder } from './staff-order'

export type StaffStay = StaffOrder & StayOrder & { /** The second line of its title. */ titel?: string }

/** The hotels' own words; the balance may be counted in a unit of its own. */
export function hotelWords({ text, moneyunit }: Partial<StayWords>): StayWords {
  const unit = t('余额单位')
  return { text, moneyunit: unit === '余额单位' ? moneyunit : unit }
}

/** How a stay stands, from the desk of its hotel. */
export const stayWord = (order: StaffStay) =>
  stayWordAt(order, {
    ...stayWords,
    paid: asksRefund(order) ? '待确认 退款审核中' : '待确认',
    left: same(order.iscomment, 0) ? '待评价' : '已完成',
    closed: '订单已关闭',
  })

export const isOver = (order: StaffStay) => isStayAt(order, 'left', 'closed')
export const paidForStay = (order: StaffStay) => paidWord(order, isStayAt)

/** How the deposit of a stay stands once its guest has left. */
export function depositWord(order: StaffStay): string {
  const { yajin_money, yajin_refund_status } = order
  if (!isStayAt(order, 'left') || toNumber(yajin_money) <= 0) return ''
  const words: Record<string, string> = {
    0: '押金待申请',
    1: '押金待审核',
    2: '押金已退款',
    '-1': '退款申请已驳回',
  }
  return words[toNumber(yajin_refund_status)] ?? ''
}

/** One step of a stay: it is done once the order stands at `next`. */
const step =
  (action: string, next: keyof typeof stayStates, confirm?: string, day?: object) => (held: Held) =>
    changeOrder(
      held,
      `ApiAdminHotelOrder/${action}`,
      { orderid: held.order.id, ...day },
      (order) => toNumber(order?.status) >= stayStates[next],
      { confirm },
    )

/** What comes next in a stay. The day on which a guest has left is proposed for the next one too. */
export function useStayDeeds(): (order: StaffStay) => Deeds {
  let day = ''
  async function leave(held: Held) {
    const chosen = await held.page.openDialog<string>(LeavingDay, { day })
    if (!chosen) return
    day = chosen
    await step('confirmleave', 'left', undefined, { real_leavedate: chosen })(held)
  }
  const primary = { primary: true, listed: true }
  const next = (order: StaffStay): Deeds => [
    same(order.yajin_refund_status, 1) && {
      text: '退押金',
      listed: true,
      run: ({ page }) => page.goto(`/adminExt/hotel/refundyajin?orderid=${order.id}`),
    },
    isStayAt(order, 'paid') && {
      text: '确认订单',
      ...primary,
      run: step('confirmorder', 'confirmed', '确定确认该订单吗?'),
    },
    isStayAt(order, 'confirmed') && {
      text: '确认到店',
      ...primary,
      run: step('qrdaodian', 'arrived', '确定用户已经到店吗?'),
    },
    isStayAt(order, 'arrived') && { text: '确认离店', ...primary, run: leave },
  ]
  // Whether the guest gets the money back is decided before anything else.
  return (order) => (asksRefund(order) ? ['refuse', 'accept'] : next(order))
}
