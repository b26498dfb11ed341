import { App, thisPage } from '@/app'
import { endpointOf } from '@/components/goods/selling-lines/lines'
import type { DishWay } from '@/records/dish'
import { cartEntry } from '../dish-cart'
import { tellTable, type DishPlace } from '../dish-place'
import { useFamily } from '../family'

/** Puts dishes into the cart from another page than the menu. Answers whether one has got there. */
export function useDishAdding(place: () => DishPlace) {
  const page = thisPage()
  const { line, atTable } = useFamily()

  return async (way: DishWay, num: number): Promise<boolean> => {
    const { bid, tableId } = place()
    const entry = { ...cartEntry(way, num), bid, ...(atTable && { tableid: tableId }) }
    const answer = await page.act<{ addmsg?: string }>(endpointOf(line, 'addcart'), entry, {
      success: '1',
      quiet: true,
    })
    if (!answer) return false
    App.success(answer.msg || '添加成功')
    tellTable(place(), 'restaurant_add_cart', answer.addmsg)
    return true
  }
}
