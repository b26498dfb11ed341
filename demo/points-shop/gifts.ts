import { refuse, type Fields } from '../ask'
import { giftPrice, offeredGood, offerRow, offerRows } from '../activities/offers'
import { isWanted } from '../goods/catalogue'
import type { Good } from '../goods/goods'
import { detailOf, goodWith } from '../goods/product'
import { specsOf, specWith, type Spec } from '../goods/specs'
import { levels, reachedBy, type Level } from '../member/levels'
import type { Member } from '../members'
import type { GiftPrice } from './gift-settings'

/** What the list asks for, in its order. */
export function searchGifts({ field, order, ...wanted }: Fields): Fields[] {
  if (field && !['sales', 'score_price'].includes(field)) refuse('不支持的排序')
  const rows = offerRows('scoreshop').filter(({ id }) => isWanted(goodWith(id)!, wanted))
  return field ? rows.sort((a, b) => (order === 'asc' ? 1 : -1) * (a[field] - b[field])) : rows
}

/** Dear gifts cost members of a higher level fewer points. */
export const hasLevelPrices = ({ price }: Pick<Good, 'price'>) => price > 50

export function giftPriceAt(level: Level, wanted: Good | Spec): GiftPrice {
  const price = giftPrice(wanted)
  const good = 'good' in wanted ? wanted.good : wanted
  const percent = hasLevelPrices(good) ? 100 - level.percent + levels[0].percent : 100
  return { ...price, score_price: Math.ceil((price.score_price * percent) / 100) }
}

/** What a gift or one of its specifications costs a member; guests see the price of the lowest level. */
export const giftPriceFor = (wanted: Good | Spec, member?: Member) =>
  giftPriceAt(member ? reachedBy(member) : levels[0], wanted)

/** A gift with its specifications, each at its price in points and money. */
export function giftDetail(good: Good, member?: Member): Fields {
  const { guigedata, guigelist } = detailOf(good)
  for (const spec of specsOf(good)) {
    Object.assign(guigelist![spec.ks], {
      ...giftPriceFor(spec, member),
      market_price: spec.price.toFixed(2),
    })
  }
  return {
    product: { ...giftRow(good), ...giftPriceFor(good, member) },
    guigedata,
    guigelist,
    shopset: giftShop,
  }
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
