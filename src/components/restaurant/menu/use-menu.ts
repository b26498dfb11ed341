import { computed, reactive, ref, shallowRef } from 'vue'
import { App, isOn, isRefused, refuseLoad, reloadOnShow, thisPage, toList, toNumber, useLoad } from '@/app'
import { asSender } from '@/app/sender'
import { endpointOf } from '@/components/goods/selling-lines/lines'
import type { DishCategory } from '@/records/dish'
import type { Loose } from '@/records/loose'
import { prodataOf } from '../dish-cart'
import { tellHeadcount, tellTable, type DishPlace } from '../dish-place'
import { useDishChoice } from '../dish/use-dish-choice'
import { restaurantLink, useFamily } from '../family'
import type { MenuAnswer } from './menu-answer'
import { useDishCart } from './use-dish-cart'
import { useTableNews } from './use-table-news'
import { beginVisit, headcountOf, menuKeys, noteTable } from './visit'

/** A restaurant's menu with the cart of the table or of the member, and what can be done with both. */
export function useMenu() {
  const page = thisPage()
  const family = useFamily()
  const { line, atTable } = family
  const visit = reactive(beginVisit(page.opt))
  const answer = shallowRef<MenuAnswer>()
  const categories = shallowRef<DishCategory[]>([])
  /** The categories as they were sent. */
  let menuText: string | undefined
  let loads = 0
  let newest: Promise<void>

  const place = computed<DishPlace>(() => ({
    bid: visit.bid,
    ...(atTable && {
      mdid: toNumber(visit.mdid) || undefined,
      tableId: visit.tableId,
      pindan_status: answer.value?.table?.pindan_status,
      frompage: visit.type,
      renshu: guests(),
      fzcode: visit.fzcode,
      isbook: visit.isbook,
      bookid: visit.bookid,
    }),
  }))

  /** How many sit at the table; nobody is asked where it doesn't matter. */
  function guests(): Loose {
    const isAsked = isOn(answer.value?.sysset?.change_people_number)
    // It may have been corrected at the checkout.
    return isAsked ? toNumber(headcountOf(visit.tableId)) || visit.renshu : 1
  }

  const cart = useDishCart({
    answer: () => answer.value,
    owner: () => ({ bid: visit.bid, ...(atTable && { tableid: visit.tableId }) }),
    // Without the page's sign of loading: the menu stays as it is.
    load: () => asSender({ page }, load),
    changed: (msg) => tellTable(place.value, 'restaurant_add_cart', msg, answer.value?.token),
  })

  const load = () => (newest = ask(++loads))

  /** Who waits for a load waits for the newest: an older one doesn't know what has happened meanwhile. */
  async function ask(own: number): Promise<void> {
    const found = await App.get<MenuAnswer>(
      endpointOf(line, 'index'),
      atTable ? menuKeys(visit) : { bid: visit.bid },
    )
    if (own !== loads) return newest
    if (!found) return
    if (isRefused(found)) {
      if (beginsElsewhere()) return load()
      return refuseLoad(page, found, atTable ? undefined : 'back')
    }
    take(found)
    await page.loaded()
  }

  /** The merchant of the last visit may be gone: a link that names nobody then leads to the operator's choice. */
  function beginsElsewhere(): boolean {
    const { select_bid, bid, tableId } = page.opt
    if (answer.value || select_bid || bid || tableId || !toNumber(visit.bid)) return false
    Object.assign(visit, { bid: 0, tableId: '' })
    return true
  }

  function take(found: MenuAnswer) {
    const { business, sysset, table } = found
    answer.value = found
    // Hundreds of dishes that are as they were needn't be drawn again for one that went into the cart.
    const text = JSON.stringify(found.data)
    if (text !== menuText) categories.value = toList(found.data as DishCategory[])
    menuText = text
    page.title = business?.name || sysset?.diancan_text || page.title
    // The code of a table may not say whose it is. The operator's own restaurant is merchant 0.
    visit.bid = business?.id ?? visit.bid
    if (table) noteTable(visit.tableId, visit.bid, table.pindan_status)
  }

  useLoad(load)
  reloadOnShow()

  const news = atTable
    ? useTableNews(() => place.value, {
        look: () => cart.load(),
        count: (renshu) => (visit.renshu = renshu),
      })
    : ref('')
  const sayHeadcount = (renshu: number) => tellHeadcount(place.value, renshu)

  const choice = useDishChoice(() => place.value, cart.add)

  function checkout() {
    const prodata = prodataOf(cart.lines)
    const link = (name: string, query: Record<string, number | string | undefined>) =>
      page.goto(restaurantLink(family, name, query))
    if (!atTable) return link('buy', { frompage: 'fastbuy', prodata, btype: 0 })
    const { bid, tableId, mdid, fzcode, isbook, bookid, type: frompage } = visit
    const renshu = guests()
    if (isOn(place.value.pindan_status)) {
      // A waiter stays one on the way to the checkout.
      const type = frompage === 'index' ? undefined : frompage
      const booking = isOn(isbook) ? { isbook, bookid } : {}
      return link('enterorder', {
        tableId,
        bid,
        prodata,
        renshu,
        type,
        ...booking,
        fzcode: fzcode || undefined,
      })
    }
    link('buy', { frompage, tableId, prodata, btype: 0, bid, mdid, renshu, fzcode, isbook, bookid })
  }

  return { family, visit, answer, categories, news, sayHeadcount, cart, choice, checkout }
}

export type Menu = ReturnType<typeof useMenu>
