/*
 * Builds the fields that `index` in ApiIndex.ts spreads over the front page for modes 1, 2 and 3.
 * That spread is shallow: a returned `sysset` replaces the common one whole, while fields left out
 * here, such as `pagecontent` in modes 2 and 3, stay those of the front page.
 */
import type { Ask, Fields } from '../ask'
import { block, pageOfBlocks } from './blocks'
import { nearestFirst } from '../merchants/distance'
import { goods } from '../goods/goods'
import { merchants } from '../merchants/merchants'
import { stores } from '../merchants/stores'
import { merchantRow } from '../merchants/merchant-rows'
import { productRow } from '../goods/product'

/** The app shows one merchant's shop alone. */
export function shopOfMerchant({ data }: Ask): Fields {
  // A missing `select_bid` becomes NaN, which equals no id, so the first merchant is shown, as it
  // is for an unknown id.
  const merchant = merchants.find(({ id }) => id === Number(data.select_bid)) ?? merchants[0]
  const rows = goods.filter(({ bid }) => bid === merchant.id).map(productRow)
  return {
    sysset: { mode: 1 },
    business: merchantRow(merchant),
    needlocation: 1,
    pageinfo: { title: merchant.name, bgcolor: '#f5f6f8' },
    pagecontent: pageOfBlocks(block('product', { margin_x: 12, margin_y: 8, showsales: 1 }, rows)),
  }
}

/** The app shows what is sold in the member's area. */
export function shopOfArea(): Fields {
  return { sysset: { mode: 2, loc_range_type: 0 }, show_location: 1, show_indextip: 1 }
}

/** The app shows what one store sells: the chosen one, else the nearest. */
export function shopOfStore(ask: Ask): Fields {
  const { data } = ask
  const own = nearestFirst(
    stores.filter(({ bid }) => bid === 0),
    ask,
  )
  // A non-zero `mendian_isinit` ignores the id that was sent, so the nearest store wins.
  const chosen = Number(data.mendian_isinit)
    ? undefined
    : own.find(({ id }) => id === Number(data.mendian_id))
  // An id that belongs to no store of the operator also falls back to the nearest.
  const store = chosen ?? own[0]
  return {
    sysset: {
      mode: 3,
      agent_card: 1,
      agent_card_info: { juli: '', latitude: merchants[0].latitude, longitude: merchants[0].longitude },
    },
    needlocation: 1,
    show_mendian: 1,
    mendian_show_address: 1,
    mendian: store,
  }
}
