import { App, same, since, toList } from '@/app'
import type { ActOptions } from '@/app/act'
import { chooseCount, mostOfASheet } from '@/components/orders/pickup-code/show-code'
import { codedUnits, type CountedUnits } from '@/components/orders/shop-order/coded-units'
import type { OrderLineRecord } from '@/records/order'
import type { StaffOrder } from '../staff-order'
import { changeOrder, orderNow, type Held } from './change-order'

/** Verifies as many units of a line as its buyer takes now. */
export async function verifyLine(held: Held, line: OrderLineRecord, units: CountedUnits) {
  const { page } = held
  const count = await chooseCount(page, units, (count) => App.confirm(`确定要核销${count}次吗?`))
  if (!count) return

  const sent = { op: 'confirm', type: 'shopproduct', co: line.hexiao_code, hxnum: String(count) }
  const countUsed = async () => {
    const now = await orderNow(held)
    return now === undefined ? undefined : now ? usedOf(now, line) : Infinity
  }
  const done = since(countUsed, (now, before) => now >= before + count && {})
  // Where many are left, the staff is done with this customer.
  const homeward: ActOptions = {
    refusal: 'alert',
    quiet: true,
    async then({ msg }) {
      await App.alert(msg || '核销成功')
      page.goto('/admin/index/index', 'reLaunch')
    },
  }
  const isMany = units.total - units.used > mostOfASheet
  await changeOrder(held, 'ApiAdminHexiao/hexiao', sent, done, isMany ? homeward : {})
}

/** An order whose last unit was verified has no codes any more. */
function usedOf(order: StaffOrder, { id }: OrderLineRecord): number {
  const line = toList(order.prolist).find((line) => same(line.id, id))
  return (line && codedUnits(order, line)?.used) ?? Infinity
}
