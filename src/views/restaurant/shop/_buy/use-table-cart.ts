import { ref, watch } from 'vue'
import { App, isRefused, thisPage, toList } from '@/app'
import { topPage } from '@/app/page-stack'
import { endpointOf } from '@/components/goods/selling-lines/lines'
import { prodataOf } from '@/components/restaurant/dish-cart'
import type { DishPlace } from '@/components/restaurant/dish-place'
import { useFamily } from '@/components/restaurant/family'
import type { MenuAnswer } from '@/components/restaurant/menu/menu-answer'
import { useTableNews } from '@/components/restaurant/menu/use-table-news'
import { menuKeys } from '@/components/restaurant/menu/visit'

/**
 * The dishes that wait at a shared table, on the way to its order. The link says how they stood in the menu; what the
 * others change meanwhile is shown before anything is ordered. `count` hears how many they are.
 */
export function useTableCart(place: () => DishPlace, count?: (renshu: number) => void) {
  const page = thisPage()
  const family = useFamily()
  const prodata = ref(page.opt.prodata ?? '')
  let looks = 0

  async function look(said?: string): Promise<void> {
    const own = ++looks
    // An order under way empties the cart by itself.
    if (page.acting) await new Promise((end) => watch(() => page.acting, end, { once: true }))
    if (topPage() !== page) return
    const lines = await waiting()
    // What has happened meanwhile is known to the next look alone.
    if (own !== looks) return
    if (page.acting) return look(said)
    if (lines?.length) prodata.value = prodataOf(lines)
    // Why nothing waits any more is told by the load alone, as after an order that was refused for it.
    if (said && lines?.length !== 0) App.error(said)
    void page.getdata()
  }

  async function waiting() {
    const { bid, tableId = '', mdid = 0, isbook = 0 } = place()
    const keys = menuKeys({ bid, tableId, mdid, isbook })
    const found = await App.report<MenuAnswer>(endpointOf(family.line, 'index'), keys)
    return found && !isRefused(found) ? toList(found.cartList?.list) : undefined
  }

  useTableNews(place, { look, count })
  return { prodata, look }
}
