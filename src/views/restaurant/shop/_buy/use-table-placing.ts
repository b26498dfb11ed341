import type { Ref } from 'vue'
import { App, cashierLink, isOn, isRefused, isSet, same, thisPage, toList, toNumber } from '@/app'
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
  const { tableId, bid, frompage } = page.opt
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

  /** What waits at the table, and how many portions have been ordered there. */
  async function atTable() {
    const prodata = Object.values(checkout.value!.allbuydata).map((order) => order.prodatastr)
    const keys = { tableId, bid, prodata: prodata.join('-') }
    const answer = await App.report('ApiRestaurantShop/getTableOrder', keys)
    if (!answer || isRefused(answer)) return undefined
    const dishes = toList(answer.oglist).flatMap((order) => toList(order.prodata))
    const ordered = dishes.reduce((sum, { num }) => sum + toNumber(num), 0)
    return { waits: Object.keys(answer.allbuydata || []).length > 0, ordered }
  }

  return async (prepare: () => Promise<object | undefined>, total?: string) => {
    const joins = joinsOrder(checkout.value!, page.opt)
    // No new order among the member's own would tell what became of these.
    if (!joins && !isWaiter) return placeOrder(prepare, total)
    const body = await prepare()
    if (!body) return
    let before: number | undefined
    await page.act<DueOrder>(endpointOf(line, joins ? 'editOrder' : 'createOrder'), body, {
      quiet: true,
      async confirm() {
        before = (await atTable())?.ordered
        return true
      },
      async lost() {
        const now = await atTable()
        if (now && before !== undefined && now.ordered > before) return { pay_after: 1 }
        // A friend may have emptied the cart meanwhile.
        return now?.waits ? false : undefined
      },
      then: (order) => (isWaiter ? page.backTo(next(order)) : page.goto(next(order), 'redirect')),
    })
  }
}
