import { computed, reactive, shallowRef, toRefs } from 'vue'
import {
  App,
  isOn,
  isRefused,
  keepEntry,
  onShow,
  refuseLoad,
  thisPage,
  useEntry,
  useLoad,
  type Answer,
} from '@/app'
import { addressOf, useContact } from '@/components/checkout/contact'
import { nearestOfAll } from '@/components/checkout/delivery'
import { hasAllGoods } from '@/components/checkout/has-all-goods'
import { usePosition } from '@/components/checkout/use-position'
import { newOrderChoice, newShopChoice, type OrderChoice } from './choices'
import { pricesOf } from './prices'
import type { Checkout } from '@/records/shop-checkout'
import { proposalStays } from './stores'

/** The checkout as the server has it, what the member has chosen, and what it comes to. */
export function useCheckout() {
  const page = thisPage()
  const record = shallowRef<Answer<Checkout>>()
  const { position, locate } = usePosition()

  const known = useEntry(() => ({ usercard: String(record.value?.usercard ?? '') }))
  const { buyer, ...unchosen } = newOrderChoice()
  const choice: OrderChoice = reactive({
    ...unchosen,
    buyer: { ...buyer, ...toRefs(useContact(() => record.value)), ...toRefs(known) },
  })
  keepEntry('choice', choice)

  /** With the stores nearest to the member first, once it is known where that is. */
  const checkout = computed(() => {
    const [answer, place] = [record.value, position.value]
    if (!answer || !place) return answer
    const allbuydata = nearestOfAll(answer.allbuydata, place, (option) => proposalStays(option, answer))
    return { ...answer, allbuydata }
  })
  const prices = computed(() => checkout.value && pricesOf(checkout.value, choice))

  useLoad(async () => {
    const answer = await App.get('ApiShop/buy', {
      prodata: page.opt.prodata,
      mendian_id: App.getLocationCache('mendian_id') || 0,
      devicedata: page.opt.devicedata ?? '',
    })
    if (!answer) return
    if (isRefused(answer)) return refuseLoad(page, answer, 'back unless loaded', '您没有权限购买该商品')
    if (!hasAllGoods(answer.allbuydata)) return
    for (const key of Object.keys(answer.allbuydata)) choice.shops[key] ??= newShopChoice()
    record.value = answer
    await page.loaded()
    locate(answer)
  })

  // The store is chosen on a page of its own, which remembers it.
  let isFirst = true
  onShow(() => {
    if (!isFirst && isOn(record.value?.mendian_upgrade)) page.getdata()
    isFirst = false
  })

  /** Sent with the order. */
  const place = () => {
    const { latitude = '', longitude = '' } = position.value ?? addressOf(record.value!) ?? {}
    return { latitude, longitude }
  }

  return { checkout, choice, prices, place }
}
