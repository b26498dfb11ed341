/*
 * While a refund is asked for, only its two deeds are offered; otherwise a usable signup can be
 * checked off.
 */
import { isUsable } from '@/components/orders/signups/signup-rules'
import type { SignupOrder } from '@/records/event'
import { stands, step, type Deeds } from './staff-deeds'
import { asksRefund, type StaffOrder } from './staff-order'

/** Whoever has signed up comes to the event. */
export const signupDeeds = (order: StaffOrder & SignupOrder): Deeds =>
  asksRefund(order) ? ['refuse', 'accept'] : [isUsable(order) && use]

/**
 * Read only when signupDeeds is called, so it may stand below it.
 */
const use = {
  text: '确认使用',
  primary: true,
  listed: true,
  run: step('ApiAdminHuodongOrder/hexiao', '确定要核销并改为已完成状态吗?', stands('done')),
}
