import { App, thisPage } from '@/app'
import { endpointOf } from '@/components/goods/selling-lines/lines'
import type { DishWay } from '@/records/dish'
import { cartEntry } from './dish-cart'
import { hasTable, tellTable, type DishPlace } from './dish-place'
import { useFamily } from './family'

/** Puts a dish into the cart of the table or of the member from another page than the menu. */
export function useDishAdding(place: () => DishPlace) {
  const page = thisPage()
  const { line, atTable } = useFamily()

  /** Answers whether it has got there. */
  async function add(way: DishWay, num: number): Promise<boolean> {
    const { bid, tableId } = place()
    if (atTable && !hasTable(place())) {
      App.alert('请先扫描桌台二维码')
      return false
    }
    const answer = await page.act<{ addmsg?: string }>(
      endpointOf(line, 'addcart'),
      { ...cartEntry(way, num), bid, ...(atTable && { tableid: tableId }) },
      { success: '1', waiting: false, quiet: true },
    )
    if (!answer) return false
    App.success(answer.msg || '添加成功')
    tellTable(place(), 'restaurant_add_cart', answer.addmsg)
    return true
  }
  return add
}
