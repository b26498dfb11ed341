import { isAt } from '@/components/orders/order-state'
import type { SignupOrder } from '@/records/event'
import { changeOrder, type Held } from './deeds/change-order'
import { orderKeys } from './families'
import type { Deeds } from './staff-deeds'
import type { StaffOrder } from './staff-order'

export type StaffSignup = StaffOrder & SignupOrder

/** Whoever has signed up comes to the event. */
export const signupDeeds = (order: StaffSignup): Deeds => [
  isAt(order, 'paid') && { text: '确认使用', primary: true, listed: true, run: confirmUse },
]

const confirmUse = (held: Held) =>
  changeOrder(
    held,
    'ApiAdminHuodongOrder/hexiao',
    orderKeys(held.family, held.order.id),
    (order) => !!order && isAt(order, 'done'),
    { confirm: '确定要核销并改为已完成状态吗?' },
  )
