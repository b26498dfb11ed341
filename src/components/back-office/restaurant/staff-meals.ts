import { assumed, isOn } from '@/app'
import { changeOrder, type Held } from '@/components/back-office/orders/deeds/change-order'
import type { Deeds } from '@/components/back-office/orders/staff-deeds'
import { asksRefund, type StaffOrder } from '@/components/back-office/orders/staff-order'
import { isPickup } from '@/components/orders/line-orders/deeds'
import { isAt, orderStates, staffWords, wordAt, type OrderState } from '@/components/orders/order-state'
import { riderStates, type Delivery } from '@/components/orders/delivery-tracking/delivery'
import type { Family } from '@/components/restaurant/family'
import { wayOf } from '@/components/restaurant/orders/meal-rules'
import type { Loose } from '@/records/loose'
import type { MealRecord } from '@/records/meal'

/** An order of a restaurant as its staff get it. */
export type StaffMeal = StaffOrder & MealRecord & Partial<Pick<Delivery, 'psorder' | 'psuser'>>

/** Who brings it, and how far they are. */
export const riderOf = ({ psorder, psuser }: StaffMeal): string =>
  [psuser?.realname, psuser?.tel, riderStates[String(psorder?.status)]].filter(Boolean).join(' ')

/** The states of an order on its way from the kitchen to the guest. */
const way: OrderState[] = ['unpaid', 'paid', 'accepted', 'underway', 'done']
const placeOf = (order?: Pick<StaffOrder, 'status'>) => way.findIndex((state) => order && isAt(order, state))

/** Takes an order on to a state; whoever else has done it meanwhile has done the same. */
const step = (text: string, next: OrderState) => ({
  text,
  primary: true,
  listed: true,
  run: (held: Held) =>
    changeOrder(
      held,
      held.family === 'restaurant_shop' ? assumed.moveDineIn : assumed.moveTakeaway,
      { orderid: held.order.id, st: orderStates[next] },
      (now) => placeOf(now) >= way.indexOf(next),
      // Nobody can take this one back.
      { confirm: next === 'done' ? '确定订单已完成吗?' : undefined },
    ),
})

/** What the list and the page of an order say beside it. */
export interface MealAnswer {
  /** 1: what guests fetch is checked by their code. */
  goods_hexiao_status?: Loose | boolean
}

/** What can be done with the orders of a page, the next step last. */
export function mealDeeds(family: Family) {
  // Once an answer has said so it holds for the whole page.
  let verifies = false
  return (order: StaffMeal, { goods_hexiao_status }: MealAnswer): Deeds => {
    verifies ||= isOn(goods_hexiao_status)
    return deedsOf(family, order, verifies)
  }
}

function deedsOf({ atTable }: Family, order: StaffMeal, verifies: boolean): Deeds {
  if (asksRefund(order)) return ['remark', 'refuse', 'accept']
  const isFetched = verifies && isPickup(order) && isAt(order, 'underway')
  return [
    'remark',
    isAt(order, 'unpaid') && 'close',
    isAt(order, 'unpaid') && 'price',
    isAt(order, 'unpaid') && 'paid',
    isAt(order, 'done', 'closed') && 'remove',
    isAt(order, 'paid') && step('接单', 'accepted'),
    isAt(order, 'accepted') && step(atTable ? '上菜' : '出餐', 'underway'),
    isFetched && 'verify',
    isAt(order, 'underway') && !isFetched && step('完成', 'done'),
  ]
}

/** How it stands, from the kitchen's side. What waits for the staff goes first. */
export function staffMealState(family: Family, order: StaffMeal): string {
  if (asksRefund(order)) return '退款待审核'
  return wordAt(order, { ...staffWords, paid: '待接单', underway: wayOf(family, order)[0] })
}
