import { isOn, same, toNumber } from '@/app'
import type { Booking } from '@/components/orders/bookings/booking-rules'
import { isPaidBack } from '@/components/orders/line-orders/order-states'
import { isAt } from '@/components/orders/order-state'
import { isSeen } from './deeds/change-order'
import ExtraPayment from './deeds/extra-payment.vue'
import { commonDeeds, type Deeds } from './staff-deeds'
import { asksRefund, type StaffOrder } from './staff-order'

export type StaffBooking = StaffOrder & Booking

/** What the list and the page of a booking say beside it. */
export interface BookingAnswer {
  /** Somebody comes to the customer, and may ask for more on the spot. */
  yuyue_sign?: unknown
}

/** Somebody is sent to a booking, and may cost more than was paid. */
export function bookingDeeds(order: StaffBooking, { yuyue_sign }: BookingAnswer): Deeds {
  const { id, worker_orderid, worker, addmoney, addmoneyStatus } = order
  const isTaken = toNumber(worker_orderid) > 0 && same(worker?.status, 1)
  const isOpen = !toNumber(worker_orderid) || !toNumber(worker?.status)
  const isAsked = toNumber(addmoney) > 0
  const canAsk = isOn(yuyue_sign) && isAt(order, 'underway') && !(isAsked && !same(addmoneyStatus, 0))
  return [
    ...commonDeeds(order),
    canAsk && {
      text: isAsked ? '修改差价' : '补余款',
      listed: isAsked,
      // Its form begins with what is asked for so far.
      run: async (held) => (await isSeen(held)) && held.page.openDialog(ExtraPayment, { order }),
    },
    isAt(order, 'underway') && !asksRefund(order) && 'verify',
    isAt(order, 'paid') &&
      (isOpen || isTaken) &&
      !asksRefund(order) &&
      !isPaidBack(order) && {
        // Whoever was to come may fall ill.
        text: isTaken ? '改派' : '派单',
        primary: isOpen,
        listed: isOpen,
        // The choice says nothing of the order.
        run: async (held) =>
          (await isSeen(held)) && held.page.goto(`/admin/yuyue/selectworker?id=${id}&type=yuyue_order`),
      },
  ]
}
