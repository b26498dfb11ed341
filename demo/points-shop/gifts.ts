import { refuse, type Fields } from '../ask'
import { giftPrice, offeredGood, offerRow, offerRows } from '../activities/offers'
import { isWanted } from '../goods/catalogue'
import type { Good } from '../goods/goods'
import { detailOf, goodWith } from '../goods/product'
import { specsOf, specWith, type Spec } from '../goods/specs'

/** What the list asks for, in its order. */
export function searchGifts({ field, order, ...wanted }: Fields): Fields[] {
  if (field && !['sales', 'score_price'].includes(field)) refuse('不支持的排序')
  const rows = offerRows('scoreshop').filter(({ id }) => isWanted(goodWith(id)!, wanted))
  return field ? rows.sort((a, b) => (order === 'asc' ? 1 : -1) * (a[field] - b[field])) : rows
}

/** A gift with its specifications, each at its price in points and money. */
export function giftDetail(good: Good): Fields {
  const { guigedata, guigelist } = detailOf(good)
  for (const spec of specsOf(good)) {
    Object.assign(guigelist![spec.ks], { ...giftPrice(spec), market_price: spec.price.toFixed(2) })
  }
  return { product: giftRow(good), guigedata, guigelist, shopset: giftShop }
}

const giftShop = { showcommission: 1, showjd: 1, hide_stock: 0 }

export const giftRow = (good: Good): Fields => ({
  ...offerRow('scoreshop', good),
  guigeset: good.specs ? 1 : 0,
})

/** Refuses what the points shop doesn't have in this quantity. */
export function chooseGift(proid: unknown, ggid: unknown, num: unknown): { spec: Spec; num: number } {
  const good = offeredGood('scoreshop', proid)
  const spec = Number(ggid) ? specWith(ggid) : specsOf(good)[0]
  const count = Number(num)
  if (spec?.good !== good) return refuse('商品规格不存在')
  if (!Number.isInteger(count) || count < 1) refuse('商品数量不正确')
  if (count > spec.stock) refuse('库存不足')
  return { spec, num: count }
}
