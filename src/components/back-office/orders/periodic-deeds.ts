/*
 * Takes the common deeds, which leave out shipping and checking, and adds links to the delivery
 * plan and to the current delivery, last as the next step.
 */
import { isSet } from '@/app'
import { isAt } from '@/components/orders/order-state'
import type { CycleOrder } from '@/records/cycle'
import { commonDeeds, type Deeds } from './staff-deeds'
import type { StaffOrder } from './staff-order'

export type PeriodicOrder = StaffOrder & CycleOrder

/** What comes again and again is sent delivery by delivery, each on its own page. */
export function periodicDeeds(order: PeriodicOrder): Deeds {
  const { id, stage } = order
  // The link needs the stage's id, so without one nothing is due; a done order keeps its plan
  // only.
  const isDue = isAt(order, 'paid', 'underway') && !!stage && isSet(stage.id)
  return [
    ...commonDeeds(order),
    isAt(order, 'paid', 'underway', 'done') && {
      text: '配送计划',
      run: ({ page }) => page.goto(`/admin/order/cycleplanlist?orderid=${id}`),
    },
    isDue && {
      text: '本期配送',
      primary: true,
      listed: true,
      run: ({ page }) => page.goto(`/admin/order/cycleplandetail?id=${stage.id}`),
    },
  ]
}
