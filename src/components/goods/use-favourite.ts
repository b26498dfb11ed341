import { ref } from 'vue'
import { App, stillSo, thisPage } from '@/app'
import { timeToFinish } from '@/app/open-attempt'
import { lostWords } from '@/app/request'
import { endpointOf, type LineName } from './selling-lines/lines'

/** Whether the member keeps this product, and the tap that changes it. `isfavorite` follows the page's answer. */
export function useFavourite(line: LineName = 'shop') {
  const page = thisPage()
  const isfavorite = ref(false)

  /** It waits for no toast, so that the member can go on at once. */
  function addfavorite(proid: number | string) {
    const seen = isfavorite.value
    return page.act(
      endpointOf(line, 'addfavorite'),
      { proid, type: line },
      {
        confirm: () => stillSo(page, () => isfavorite.value),
        success: '1',
        waiting: false,
        quiet: true,
        // A second one would take it back: the mark shows what the server has, also once it must be done.
        async lost() {
          page.after(timeToFinish, page.renew)
          await page.renew()
          if (!(await page.settled())) return false
          const isSame = isfavorite.value === seen
          return { status: isSame ? 0 : 1, msg: isSame ? lostWords : '' }
        },
        then({ msg }) {
          isfavorite.value = !seen
          App.success(msg)
          // It may have been changed on another phone since.
          page.renew()
        },
      },
    )
  }
  return { isfavorite, addfavorite }
}
