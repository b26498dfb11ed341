import { App, isSet, thisPage, toNumber } from '@/app'
import { openBuydialog } from '@/components/goods/buydialog/open-buydialog'
import type { DishLine, DishRecord } from '@/records/dish'
import { hasTable, type DishPlace } from '../dish-place'
import { restaurantLink, useFamily } from '../family'
import { isMeal } from './dish-rules'

/**
 * What it takes before a dish can be ordered: a table, and a choice where there is one. The dialog only asks; `add`
 * puts the dish where it belongs.
 */
export function useDishChoice(place: () => DishPlace, add: (line: DishLine, num: number) => unknown) {
  const page = thisPage()
  const family = useFamily()

  /** A page of the same restaurant, which hears where its dishes go. */
  const goto = (name: string, query: Record<string, number | string> = {}) =>
    page.goto(restaurantLink(family, name, { ...query, ...place() }))

  /** Set meals are served at the tables alone. */
  const hasMeal = (dish: DishRecord) => family.atTable && isMeal(dish)

  function isAtTable(toChoose = false): boolean {
    if (!family.atTable || hasTable(place())) return true
    App.alert(toChoose || toNumber(place().mdid) ? '请先扫描桌台二维码' : '请先扫描二维码')
    return false
  }

  async function choose({ id: proid, name, pic }: DishRecord) {
    const chosen = await openBuydialog(page, { proid, line: family.line, btntype: 1, needaddcart: false })
    if (chosen && isAtTable()) add({ ...chosen, name, pic, sell_price: chosen.ggprice }, chosen.num)
  }

  const chooseMeal = ({ id, name }: DishRecord) => goto('taocan', { id, name: encodeURIComponent(name) })

  /** The "+" of a dish. */
  function more(dish: DishRecord) {
    const { id: proid, ggid, name, pic, sell_price } = dish
    if (!isAtTable(!isSet(ggid))) return
    if (hasMeal(dish)) chooseMeal(dish)
    else if (isSet(ggid)) add({ proid, ggid, name, pic, sell_price, num: 1 }, 1)
    else choose(dish)
  }

  return { goto, hasMeal, isAtTable, choose, chooseMeal, more }
}
