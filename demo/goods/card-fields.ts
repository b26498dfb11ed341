/*
 * Adds to a product card what goes beyond name, picture and price. `cardFields` lays three layers
 * over each other, and the later ones win: common values, the member price, and the extras in
 * `special`.
 */
import type { Fields } from '../ask'
import type { Good } from './goods'
import { memberPrice } from './member-prices'
import { sellerOf } from '../merchants/merchants'
import { promisedFor } from '../orders/promises'

/**
 * The merchant's id is the index: 0 gives 1.2km and 3 gives 850m, so a further merchant needs an
 * entry of its own.
 */
const distances = ['1.2km', '3.6km', '12.4km', '850m']

/** Goods whose cards say more than the others', by id. */
const special: Record<number, (good: Good) => Fields> = {
  20: () => ({ fwlist: ['当周烘烤', '破损包赔'] }),
  22: () => ({ product_unit: '袋' }),
  27: () => ({
    fwlist: ['门店可试搭'],
    merchant_name: '岭北野营社 体验店',
    main_business: '露营、徒步、骑行装备',
  }),
  40: () => ({ hongbaoEdu: 20 }),
  // These replace the common `price_type` 0, so the card offers a contact to ask instead of a
  // price.
  45: ({ bid }) => ({
    price_type: 1,
    sell_price: '0.00',
    xunjia_text: '问师傅',
    lx_name: '木工房陈师傅',
    lx_bid: bid,
    lx_bname: sellerOf(bid).name,
    lx_tel: '0571-00000103',
  }),
}

/** What the cards of lists show beside name, picture and price. */
export function cardFields(good: Good): Fields {
  const { name, logo } = sellerOf(good.bid)
  return {
    show_sellprice: 1,
    price_type: 0,
    commission_price: promisedFor(good.price).commission,
    commission_desc: '元',
    binfo: { name, logo, distance: distances[good.bid] },
    ...memberPrice(good),
    ...special[good.id]?.(good),
  }
}
