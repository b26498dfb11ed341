import { ref } from 'vue'
import { App, stillSo, thisPage } from '@/app'
import { endpointOf, type LineName } from './selling-lines/lines'

/** Whether the member keeps this product, and the tap that changes it. `isfavorite` follows the page's answer. */
export function useFavourite(line: LineName = 'shop') {
  const page = thisPage()
  const isfavorite = ref(false)

  /** It waits for no toast, so that the member can go on at once. */
  function addfavorite(proid: number | string) {
    return page.act(
      endpointOf(line, 'addfavorite'),
      { proid, type: line },
      {
        confirm: () => stillSo(page, () => isfavorite.value),
        success: '1',
        waiting: false,
        quiet: true,
        then({ msg }) {
          isfavorite.value = !isfavorite.value
          App.success(msg)
          // It may have been changed on another phone since.
          page.renew()
        },
      },
    )
  }
  return { isfavorite, addfavorite }
}
