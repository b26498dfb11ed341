import { computed, reactive, shallowRef } from 'vue'
import { App, isOn, onShow, refuseLoad, thisPage, useLoad, type Answer } from '@/app'
import { nearestStores } from '@/components/checkout/delivery'
import type { Position } from '@/phone/position'
import { addressOf } from './checks'
import { newOrderChoice, newShopChoice } from './choices'
import { pricesOf } from './prices'
import type { Checkout } from './record'

/** The checkout as the server has it, what the member has chosen, and what it comes to. */
export function useCheckout() {
  const page = thisPage()
  const record = shallowRef<Answer<Checkout>>()
  const position = shallowRef<Position>()
  const choice = reactive(newOrderChoice())

  /**
   * With the stores nearest to the member first, once it is known where that is; but a store that was chosen
   * on a page of its own stays.
   */
  const checkout = computed(() => {
    if (!record.value || !position.value || isOn(record.value.mendian_upgrade)) return record.value
    const place = position.value
    const shops = Object.entries(record.value.allbuydata).map(([key, shop]) => {
      return [key, { ...shop, freightList: shop.freightList.map((option) => nearestStores(option, place)) }]
    })
    return { ...record.value, allbuydata: Object.fromEntries(shops) as Checkout['allbuydata'] }
  })
  const prices = computed(() => checkout.value && pricesOf(checkout.value, choice))

  useLoad(async () => {
    const answer = await App.get<Checkout>('ApiShop/buy', {
      prodata: page.opt.prodata,
      mendian_id: App.getLocationCache('mendian_id') || 0,
      devicedata: page.opt.devicedata ?? '',
    })
    if (!answer) return
    if (String(answer.status) === '0') {
      const msg = answer.msg || (answer.url ? '' : '您没有权限购买该商品')
      return refuseLoad(page, { ...answer, msg }, 'back')
    }
    for (const key of Object.keys(answer.allbuydata))
      choice.shops[key] ??= newShopChoice(answer.allbuydata[key])
    const { buyer } = choice
    buyer.linkman ||= answer.linkman ?? ''
    buyer.tel ||= answer.tel ?? ''
    buyer.usercard ||= answer.usercard ?? ''
    record.value = answer
    await page.loaded()
    if (isOn(answer.needLocation) && !position.value) locate()
  })

  /** The page doesn't wait for it. */
  async function locate() {
    position.value = await App.getLocation()
  }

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
