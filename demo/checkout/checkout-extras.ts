import type { Fields } from '../ask'
import type { Basket } from './baskets'
import type { Good } from '../goods/goods'

/** What a checkout asks for or offers beside the usual, by a good in it. */
const extras: Record<number, Fields> = {
  // Made to order.
  5: {
    show_product_xieyi: 1,
    product_xieyi: [{ name: '定制家具协议', content: '<p>付款后开始制作，制作开始后不支持无理由退货。</p>' }],
    business_payconfirm: true,
  },
  16: { needusercard: true, usercardtip: '购买刀具需登记身份证号' },
  18: { goldsilverlist: [{ name: '不使用', value: 0, type: 0 }, { name: '金值', value: 8, type: 1 }, { name: '银值', value: 3, type: 2 }] },
  // Stores are chosen in a pop-up, on their own page, or not at all.
  11: { mendianShowType: 1 },
  13: { mendian_upgrade: true },
  15: { mendian_no_select: 1 },
  33: {
    order_change_price: true,
    show_other_order: true,
    buy_selectmember: true,
    fenqi_data: [3, 6, 12].map((fenqi_num) => ({ fenqi_num })),
  },
  34: { custom: ['discount_code_zc'] },
  35: { is_pingce: 1 },
  44: { price_dollar: true, usdrate: 7.1 },
} // prettier-ignore

export function checkoutExtras(baskets: Basket[]): Fields {
  return Object.assign({}, ...baskets.flatMap(({ lines }) => lines.map(({ good }) => extras[good.id])))
}

/** Whoever sells it for the shop may ask for more. */
export function opensPrices({ id }: Good): boolean {
  return !!extras[id]?.order_change_price
}
