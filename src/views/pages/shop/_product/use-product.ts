/*
 * Builds the reactive state of the product page and keeps it in step with the server's answer. The
 * request takes its keys from the page's options and the position, and take spreads what comes
 * back over the title, the cart count, the favourite mark and the rest. An answer that needs a
 * location sets off locate, which fills the position and loads the page again, this time with the
 * position in the request.
 */
import { reactive } from 'vue'
import { App, isOn, isRefused, isSet, placeFinder, same, thisPage, toList, toNumber, useAnswer } from '@/app'
import { serviceLink } from '@/components/goods/bar-item/service-link'
import type { GuigeChoice } from '@/components/goods/buydialog/guige-picker.vue'
import { useCartCount } from '@/components/goods/use-cart-count'
import { useFavourite } from '@/components/goods/use-favourite'
import type { StoreRecord } from '@/records/store'
import type { ProductAnswer } from '@/records/product-page'
import { productKeys } from './product-keys'

/** The page's answer, and what changes on the page after it. */
export function useProduct() {
  const page = thisPage()
  const { show_image } = page.opt

  // The request and the state share this one object, so a found place has to be written into it
  // and not put in its stead.
  const position = reactive({ latitude: '' as number | string, longitude: '' as number | string })
  const findPlace = placeFinder()

  const state = reactive({
    answer: useAnswer('ApiShop/product', () => productKeys(page.opt, position), {
      refused: 'back',
      needs: ['product'],
      take,
    }),
    ...useFavourite(),
    ...useCartCount(),
    /** The specification that was chosen on the page itself. */
    choice: undefined as GuigeChoice | undefined,
    kfurl: '',
    position,
    /** Once locked, the pictures stay so until an answer frees them. */
    locked: false,
    /** The nearest of the stores that have the product. */
    nearby: undefined as { mendian: StoreRecord; count: number } | undefined,
  })

  function take(answer: ProductAnswer) {
    const { product, business, bindmendianids, mendian } = answer
    page.title = product.name
    state.cartnum = toNumber(answer.cartnum)
    state.isfavorite = isOn(answer.isfavorite)
    state.kfurl = serviceLink(product.bid, business?.kfurl)
    // An option of '0' or '' in the page's address keeps the pictures from being locked, while a
    // missing one is undefined and lets them be. The answer frees them with a 0.
    if (isOn(answer.show_image) && show_image !== '0' && show_image !== '') state.locked = true
    else if (same(answer.show_image, 0)) state.locked = false
    const count = toList(bindmendianids).length
    if (isOn(product.can_ziti) && mendian && count) state.nearby = { mendian, count }
    // The purchase dialog begins without a prescription.
    if (same(product.product_type, 1)) App.setCache('_glass_record_id', '')
    if (isOn(answer.need_login)) autoaddlogin()
    // Without the look at the latitude, an answer that still asks for a location after the reload
    // would start the search again, round after round.
    if (isOn(answer.needlocation) && !isSet(position.latitude)) locate()
  }

  async function autoaddlogin() {
    // The answer is shown without waiting for this, and an empty result passes in silence.
    const answer = await App.post('ApiIndex/autoaddlogin')
    if (answer && isRefused(answer, '1')) App.error(answer.msg)
  }

  async function locate() {
    const found = await findPlace()
    // Finding the place takes time, and the page may be closed by then. With no place found the
    // first answer simply stays.
    if (!found || page.closed) return
    Object.assign(position, found)
    page.getdata()
  }

  return state
}

export type ProductState = ReturnType<typeof useProduct>
