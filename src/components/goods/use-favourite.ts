import { ref } from 'vue'
import { App, thisPage } from '@/app'

/**
 * Whether the member keeps this product, and the tap that changes it. `isfavorite` follows the page's answer.
 * `type` is the word of the selling line.
 */
export function useFavourite(controller = 'ApiShop', type = 'shop') {
  const page = thisPage()
  const isfavorite = ref(false)

  /** It waits for no toast, so that the member can go on at once. */
  function addfavorite(proid: number | string) {
    return page.act(
      `${controller}/addfavorite`,
      { proid, type },
      {
        success: '1',
        waiting: false,
        quiet: true,
        then({ msg }) {
          isfavorite.value = !isfavorite.value
          App.success(msg)
        },
      },
    )
  }
  return { isfavorite, addfavorite }
}
