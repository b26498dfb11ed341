import type { Component } from 'vue'
import { App, inArray, isOn, isRefused, type OpenPage } from '@/app'
import type { DialogLine } from '@/components/goods/selling-lines/buying'
import type { CartAddRecord, ProductDetail, ProductRecord } from '@/records/product'
import { loadDetail } from './load-detail'
import type { ChosenSpec } from './use-spec-choice'

export interface BuydialogOptions {
  proid: number | string
  /** 0 into the cart or buy now, 1 only into the cart, 2 only buy, 3 order and pay at once. */
  btntype?: number | string
  /** How the product is sold, "shop" unless said. */
  line?: DialogLine
  /** What the page knows of the product already; the server is asked otherwise. */
  detail?: ProductDetail
  /**
   * The types of goods that are ordered row by row, many specifications at once: [4] unless said. A product's own
   * page adds 6, goods sold by units.
   */
  wholesale?: number[]
  /** How the page sees the product, where something else counts for it than for who buys it. */
  read?(detail: ProductDetail): ProductDetail
  /** false: the page adds by itself what the dialog answers. */
  needaddcart?: boolean
  /** Where the choice begins, unless with what was chosen last on the page. */
  chosen?: ChosenSpec
  /** false: the quantity isn't asked for. */
  showbuynum?: boolean
  /** What the checkout is told beside what was chosen. */
  query?: Record<string, number | string | undefined>
  /** Shows how to reach the seller of a product without a price. */
  contact?(): void
}

/**
 * Lets the member choose specification and quantity of a product, then puts them into the cart or opens the
 * checkout. Answers what has gone into the cart, or what was chosen for the page; nothing otherwise.
 */
export async function openBuydialog(page: OpenPage, options: BuydialogOptions) {
  const { line = 'shop', proid } = options
  if (line === 'shop' && isOn(App.globalData.isdouyin)) return sendToDouyin(proid)
  if (page.acting) return undefined
  page.acting = page.loading = true
  try {
    const found = options.detail ?? (await loadDetail(line, proid))
    if (!found) return undefined
    const detail = options.read?.(found) ?? found
    const dialog = await dialogOf(options, detail.product).catch(() => App.error('网络不给力，请稍后再试'))
    return dialog && page.openDialog<CartAddRecord>(dialog.default, { detail, ...options })
  } finally {
    page.acting = page.loading = false
  }
}

/** Goods of a Douyin store are sold there, and this app has no way into it. */
async function sendToDouyin(proid: number | string) {
  const answer = await App.post('ApiShop/getDouyinProductId', { proid })
  if (answer) App.alert(isRefused(answer, '1') ? answer.msg : '请在抖音中购买此商品')
  return undefined
}

function dialogOf(
  options: BuydialogOptions,
  { product_type }: ProductRecord,
): Promise<{ default: Component }> {
  const { line = 'shop', needaddcart = true, wholesale = [4] } = options
  if (line.startsWith('restaurant_')) return import('./dish/buydialog-restaurant.vue')
  // A page that adds by itself takes one specification at a time.
  const byRows = line === 'shop' && needaddcart && inArray(product_type, wholesale)
  return byRows ? import('./wholesale/buydialog-pifa.vue') : import('./buydialog.vue')
}
