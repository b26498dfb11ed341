import type { Ref } from 'vue'
import { App, cashierLink, isOn, isRefused, isSet, same, thisPage, toList, toNumber } from '@/app'
import { standsAsSeen } from '@/app/as-seen'
import { useOrderPlacing, type DueOrder } from '@/components/checkout/order-placing'
import { endpointOf, linkOf, roadOf } from '@/components/goods/selling-lines/lines'
import { tellTable } from '@/components/restaurant/dish-place'
import type { TableCheckout } from '@/records/dish-checkout'
import { joinsOrder } from './table-order'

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
    // Who else orders at this table sees that its cart is empty, or what is paid already.
    tellTable({ bid, tableId, pindan_status: 1 }, 'restaurant_shop_createorder', '', checkout.value?.token)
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
    // A friend who was faster may have paid what a table pays once, such as its tea.
    const anew = async () => ((await standsAsSeen(page, true)) ? prepare() : undefined)
    // No new order among the member's own would tell what became of these.
    if (!joins && !isWaiter) return placeOrder(anew, total)
    const body = await prepare()
    if (!body) return
    let before: number | undefined
    await page.act<DueOrder>(endpointOf(line, joins ? 'editOrder' : 'createOrder'), body, {
      quiet: true,
      anew: true,
      async confirm() {
        before = (await atTable())?.ordered
        return true
      },
      async lost() {
        const now = await atTable()
        // A friend may have ordered something else meanwhile, or emptied the cart.
        if (now?.waits) return false
        return now && before !== undefined && now.ordered > before ? { pay_after: 1 } : undefined
      },
      then: (order) => (isWaiter ? page.backTo(next(order)) : page.goto(next(order), 'redirect')),
    })
  }
}
