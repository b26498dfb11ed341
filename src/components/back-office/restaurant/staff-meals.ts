import { assumed, isOn, same, toNumber } from '@/app'
import { changeOrder, type Held } from '@/components/back-office/orders/deeds/change-order'
import type { Deeds } from '@/components/back-office/orders/staff-deeds'
import type { StaffOrder } from '@/components/back-office/orders/staff-order'
import { isAt, isPickup } from '@/components/orders/line-orders/deeds'
import type { Family } from '@/components/restaurant/family'
import { mealState } from '@/components/restaurant/orders/meal-rules'
import type { MealRecord } from '@/records/meal'

/** An order of a restaurant as its staff get it. */
export type StaffMeal = StaffOrder & MealRecord

/** The states of an order on its way from the kitchen to the guest. */
const way = [0, 1, 12, 2, 3]
const placeOf = (order?: Pick<StaffOrder, 'status'>) => way.indexOf(toNumber(order?.status))

/** Takes an order on to a state; whoever else has done it meanwhile has done the same. */
const step = (text: string, st: number) => ({
  text,
  primary: true,
  listed: true,
  run: (held: Held) =>
    changeOrder(
      held,
      held.family === 'restaurant_shop' ? assumed.moveDineIn : assumed.moveTakeaway,
      { orderid: held.order.id, st },
      (now) => placeOf(now) >= way.indexOf(st),
    ),
})

/** What can be done with an order, the next step last. `verifies`: what guests fetch is checked by their code. */
export function staffMealDeeds({ atTable }: Family, order: StaffMeal, verifies = false): Deeds {
  if (same(order.refund_status, 1)) return ['remark', 'refuse', 'accept']
  const isFetched = verifies && isPickup(order) && isAt(order, 2)
  return [
    'remark',
    isAt(order, 0) && 'close',
    isAt(order, 0) && 'price',
    isAt(order, 0) && 'paid',
    isAt(order, 3, 4) && 'remove',
    isAt(order, 1) && step('接单', 12),
    isAt(order, 12) && step(atTable ? '上菜' : '出餐', 2),
    isFetched && 'verify',
    isAt(order, 2) && !isFetched && step('完成', 3),
  ]
}

/** How it stands, from the kitchen's side. What waits for the staff goes first. */
export function staffMealState(family: Family, order: StaffMeal): string {
  if (same(order.refund_status, 1)) return '退款待审核'
  return isOn(order.status) ? '待接单' : mealState(family, order)
}
