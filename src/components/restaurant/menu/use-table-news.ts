import { onScopeDispose, ref, watch } from 'vue'
import { App, filled, thisPage, toNumber } from '@/app'
import { isFromTable, type DishPlace } from '../dish-place'

const timeToRead = 3000
/** Else the cart would be empty all of a sudden. */
const hasOrdered = '小伙伴已提交订单'

/** What the others at a shared table do; `look` loads the menu with the table's cart. */
export function useTableNews(place: () => DishPlace, look: () => void) {
  const page = thisPage()
  /** What somebody has just chosen, or that they have ordered. */
  const news = ref('')
  let timer: ReturnType<typeof setTimeout> | undefined
  onScopeDispose(() => clearTimeout(timer))

  page.receiveMessage = (message) => {
    const { type, data } = message
    if (!['restaurant_add_cart', 'restaurant_shop_createorder'].includes(type)) return
    if (!isFromTable(message, place().tableId)) return
    const { msg } = data as { msg?: string }
    const said = type === 'restaurant_shop_createorder' ? hasOrdered : filled`小伙伴点了 ${msg}`
    if (said) {
      news.value = said
      clearTimeout(timer)
      timer = setTimeout(() => (news.value = ''), timeToRead)
    }
    look()
  }

  // What was said while the phone was off the net isn't said again.
  watch(
    () => App.globalData.socketOpen,
    (open) => open && page.isload && toNumber(place().pindan_status) && look(),
  )
  return news
}
