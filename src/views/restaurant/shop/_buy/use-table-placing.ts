import type { Ref } from 'vue'
import { App, cashierLink, isOn, isRefused, isSet, same, thisPage, toList } from '@/app'
import { useOrderPlacing, type DueOrder } from '@/components/checkout/order-placing'
import { endpointOf, linkOf, roadOf } from '@/components/goods/selling-lines/lines'
import { tellTable } from '@/components/restaurant/dish-place'
import type { TableCheckout } from '@/records/dish-checkout'
import { joinsOrder, tableOf } from './table-order'

const line = 'restaurant_shop'

let placed = 0
/** How many orders have been placed on this phone: a cart that is empty without one was ordered by somebody else. */
export const countPlaced = () => placed

/** Places a table's order, or adds dishes to the one that it has: once, whatever becomes of the answer. */
export function useTablePlacing(checkout: Ref<TableCheckout | undefined>) {
  const page = thisPage()
  const { tableId, bid, prodata, frompage, btype } = page.opt
  const isWaiter = frompage === 'admin'
  const placeOrder = useOrderPlacing({ ...roadOf(line), next })

  function next({ payorderid, pay_after, is_topay }: DueOrder): string {
    placed++
    // Who else orders at this table sees that the cart is empty.
    const { pindan_status } = checkout.value ? tableOf(checkout.value) : {}
    tellTable({ bid, tableId, pindan_status }, 'restaurant_shop_createorder', '', checkout.value?.token)
    if (isWaiter) return `/admin/restaurant/tableWaiterDetail?id=${tableId}`
    const isDue = isSet(payorderid) && !isOn(pay_after) && !same(is_topay, 0)
    return isDue ? cashierLink(payorderid) : linkOf(line, 'orderlist')
  }

  /** What has been ordered doesn't wait at the table any more. */
  async function isOrdered(): Promise<DueOrder | false | undefined> {
    const answer = await App.get('ApiRestaurantShop/getTableOrder', {
      tableId,
      bid,
      prodata,
    })
    if (!answer || isRefused(answer)) return undefined
    return toList(answer.allbuydata).length ? false : { pay_after: 1 }
  }

  return async (prepare: () => Promise<object | undefined>, total?: string) => {
    const joins = joinsOrder(checkout.value!, page.opt)
    // No new order among the member's own would tell what became of these.
    if (!joins && !isWaiter) return placeOrder(prepare, total)
    const body = await prepare()
    if (!body) return
    await page.act<DueOrder>(endpointOf(line, joins ? 'editOrder' : 'createOrder'), body, {
      quiet: true,
      // A dish that is bought at once has never waited.
      lost: isOn(btype) ? undefined : isOrdered,
      then: (order) => page.goto(next(order), 'redirect'),
    })
  }
}
