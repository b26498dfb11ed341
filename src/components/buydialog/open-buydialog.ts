import type { Component } from 'vue'
import { App, isOn, same, type OpenPage } from '@/app'
import type { CartAddRecord } from '@/records/product'
import { loadDetail } from './load-detail'

export interface BuydialogOptions {
  proid: number | string
  /** 0 into the cart or buy now, 1 only into the cart, 2 only buy, 3 order and pay at once. */
  btntype?: number | string
  /** The endpoint module of the product's selling line, "ApiShop" unless said. */
  controller?: string
  /** The product's type: wholesale goods (4) are ordered row by row. Without it they are sold one by one. */
  product_type?: number | string
  /** Goods sold by units (type 6) are ordered row by row too; only their own page does so. */
  byUnits?: boolean
  /** false: the page adds by itself what the dialog answers. */
  needaddcart?: boolean
  /** false: the quantity isn't asked for. */
  showbuynum?: boolean
  /** Handed on to the shop's checkout. */
  roomid?: number | string
  /** Shows how to reach the seller of a product without a price. */
  contact?(): void
}

/**
 * Lets the member choose specification and quantity of a product, then puts them into the cart or opens the
 * checkout. Answers what has gone into the cart, or what was chosen for the page; nothing otherwise.
 */
export async function openBuydialog(page: OpenPage, options: BuydialogOptions) {
  const { controller = 'ApiShop', proid } = options
  if (controller === 'ApiShop' && isOn(App.globalData.isdouyin)) return sendToDouyin(proid)
  if (page.acting) return undefined
  page.acting = page.loading = true
  try {
    const [detail, { default: dialog }] = await Promise.all([
      loadDetail(controller, proid),
      dialogOf(options),
    ])
    return detail && page.openDialog<CartAddRecord>(dialog, { detail, ...options })
  } finally {
    page.acting = page.loading = false
  }
}

/** Goods of a Douyin store are sold there, and this app has no way into it. */
async function sendToDouyin(proid: number | string) {
  const answer = await App.post('ApiShop/getDouyinProductId', { proid })
  if (answer) App.alert(isOn(answer.status) ? '请在抖音中购买此商品' : answer.msg)
  return undefined
}

function dialogOf({ controller, product_type, byUnits }: BuydialogOptions): Promise<{ default: Component }> {
  if (same(product_type, 4) || (byUnits && same(product_type, 6)))
    return import('./wholesale/buydialog-pifa.vue')
  if (controller?.startsWith('ApiRestaurant')) return import('./dish/buydialog-restaurant.vue')
  return import('./buydialog.vue')
}
