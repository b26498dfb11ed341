import type { Fields } from '../ask'
import type { Good } from './goods'
import { specsOf } from './specs'

/** What the answer of a product page says beside the usual: of the product, and of the shop's settings. */
interface Mode {
  product?: Fields
  shopset?: Fields
  sysset?: Fields
  custom?: Fields
  page?: Fields
}

const cheapest = (good: Good) => Math.min(...specsOf(good).map(({ price }) => price))

/** Goods whose pages are arranged otherwise, by id. */
const modes: Record<number, (good: Good) => Mode> = {
  // Coupons stand in a row, no tabs, and reviews come last.
  3: () => ({ page: { showtoptabbar: 0, commentposition: 1 }, shopset: { product_comment: 1 } }),
  // A deposit now, the rest when it arrives.
  5: ({ price }) => ({
    product: { advance_price: (price * 0.2).toFixed(2), balance_price: (price * 0.8).toFixed(2) },
  }),
  // How it looks at home can be tried.
  6: () => ({ product: { diypics: 1 } }),
  // Where the customer is decides which store is shown.
  8: () => ({ page: { needlocation: 1 } }),
  12: () => ({ product: { upsavemoney: '35.80', nextlevelname: '金卡会员' } }),
  17: (good) => ({
    sysset: { price_show_type: '2' },
    product: {
      is_vip: '0',
      lvprice: 1,
      level_name: '银卡会员',
      vip_price: (cheapest(good) * 0.95).toFixed(2),
      video: '/upload/film-tea.webm',
      video_type: 0,
      video_duration: '00:06',
    },
  }),
  // Specifications are chosen on the page itself.
  30: () => ({ custom: { product_guige_showtype: 1 }, shopset: { show_guigetype: 2 } }),
  // Customers earn by sharing it.
  40: () => ({ page: { showjiesheng: 1 }, product: { jiesheng_money: '15.00' } }),
  // Made to order: members collect what they will ask for together.
  45: () => ({ shopset: { show_purchase_order: 1 } }),
}

export function modeOf(good: Good): Mode {
  return modes[good.id]?.(good) ?? {}
}
