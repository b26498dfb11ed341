import { onScopeDispose, ref, watch } from 'vue'
import { App, filled, thisPage, toNumber } from '@/app'
import type { Loose } from '@/records/loose'
import { isFromTable, tellHeadcount, type DishPlace } from '../dish-place'
import { headcountOf, keepHeadcount } from './visit'

const timeToRead = 3000
/** Else the cart would be empty all of a sudden. */
const hasOrdered = '小伙伴已提交订单'

interface TableListener {
  /** The cart isn't as it was: `said` tells why, where that is worth a word. Nobody knows it of what a lost connection kept back. */
  look(said?: string): void
  /** Another phone has been told how many they are. */
  count?(renshu: number): void
}

/** What the others at a shared table do. */
export function useTableNews(place: () => DishPlace, { look, count }: TableListener) {
  const page = thisPage()
  /** What somebody has just chosen, or that they have ordered. */
  const news = ref('')
  let timer: ReturnType<typeof setTimeout> | undefined
  onScopeDispose(() => clearTimeout(timer))

  page.receiveMessage = (message) => {
    const { type, data } = message
    const { tableId = '' } = place()
    if (!['restaurant_add_cart', 'restaurant_shop_createorder'].includes(type)) return
    if (!isFromTable(message, tableId)) return
    const { msg, renshu } = data as { msg?: string; renshu?: number }
    if (renshu !== undefined) return hearHeadcount(renshu, tableId)
    const said = type === 'restaurant_shop_createorder' ? hasOrdered : filled`小伙伴点了 ${msg}`
    if (said) {
      news.value = said
      clearTimeout(timer)
      timer = setTimeout(() => (news.value = ''), timeToRead)
    }
    look(said)
  }

  function hearHeadcount(renshu: number, tableId: Loose) {
    const known = toNumber(headcountOf(tableId))
    if (renshu) {
      keepHeadcount(tableId, renshu)
      count?.(renshu)
    } else if (known) tellHeadcount(place(), known)
  }

  // What was said while the phone was off the net isn't said again.
  watch(
    () => App.globalData.socketOpen,
    (open) => open && page.isload && toNumber(place().tableId) && look(),
  )
  return news
}
