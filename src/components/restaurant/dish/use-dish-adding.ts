import { App, isRefused, since, thisPage, toNumber } from '@/app'
import { endpointOf, linkOf } from '@/components/goods/selling-lines/lines'
import type { DishWay } from '@/records/dish'
import type { Loose } from '@/records/loose'
import { cartEntry } from '../dish-cart'
import { tellTable, type DishPlace } from '../dish-place'
import { useFamily } from '../family'

/** Puts dishes into the cart from another page than the menu. Answers whether one has got there. */
export function useDishAdding(place: () => DishPlace) {
  const page = thisPage()
  const { line, atTable } = useFamily()

  return async (way: DishWay, num: number): Promise<boolean> => {
    const { bid, tableId } = place()
    /** How many portions wait in the cart, as the page of each dish tells it. */
    async function inCart() {
      const keys = { ...place(), id: way.proid }
      const found = await App.report<{ cartnum?: Loose }>(endpointOf(line, 'product'), keys)
      return found && !isRefused(found) ? toNumber(found.cartnum) : undefined
    }
    const entry = { ...cartEntry(way, num), bid, ...(atTable && { tableid: tableId }) }
    const answer = await page.act<{ addmsg?: string }>(endpointOf(line, 'addcart'), entry, {
      success: '1',
      quiet: true,
      lost: since(inCart, (now, before) => now >= before + num && { status: 1 }),
      records: linkOf(line, 'index', { bid }),
    })
    if (!answer) return false
    App.success(answer.msg || '添加成功')
    tellTable(place(), 'restaurant_add_cart', answer.addmsg)
    return true
  }
}
