/*
 * Builds the full answer for the page of one good on top of its list row. Later spreads win, so
 * the terms of `modeOf` come last and can replace anything set before them. One list of pictures
 * serves both the gallery and the description.
 */
import type { ShopProduct } from '@/records/product-page'
import type { Fields, Own } from '../ask'
import { sceneNames } from '../drawings/scenes'
import type { Member } from '../members'
import { block, pageOfBlocks, paragraph } from '../pages/blocks'
import { categoriesOf, paramsOfGood } from './catalogue'
import type { Good } from './goods'
import { productRow } from './product'
import { modeOf } from './product-modes'
import { happyPercent, reviewsOf } from './reviews'
import { sellerOf } from '../merchants/merchants'
import { promisedFor } from '../orders/promises'
import { specsOf } from './specs'

/** Its own picture and the same good seen otherwise. */
const picturesOf = ({ pic }: Good) => [
  `/upload/${pic}`,
  ...sceneNames.map((scene) => `/scene/${scene}/${pic}`),
]

/** The product as its page receives it. */
export function productRecord(good: Good, member?: Member): Own<ShopProduct> {
  // Specifications are matched by object identity, so a copy of a good would find none and its
  // lowest price would read "Infinity".
  const prices = specsOf(good).map(({ price }) => price)
  const pics = picturesOf(good)
  return {
    ...productRow(good),
    status: 1,
    pics,
    min_price: Math.min(...prices).toFixed(2),
    max_price: Math.max(...prices).toFixed(2),
    comment_haopercent: happyPercent(reviewsOf(good.id)),
    ...promisedFor(good.price),
    commission_desc: '元',
    discount_tips: '',
    paramdata: {
      品牌: sellerOf(good.bid).name,
      分类: categoriesOf(good.bid).find(({ id }) => id === good.cid)?.name ?? '',
      ...paramsOfGood(good),
      ...Object.fromEntries(
        Object.entries(good.specs ?? {}).map(([title, items]) => [title, items.join('、')]),
      ),
    },
    can_ziti: 1,
    detail: JSON.stringify(description(good, pics)),
    ...modeOf(good, member).product,
  }
}

/**
 * The first picture, the good's own, is skipped here; only the scenes go between the paragraphs.
 */
function description({ detail, sellpoint }: Good, [, ...scenes]: string[]): Fields[] {
  // Scene and paragraph pair up by place: paragraphs beyond the last scene stand alone, and
  // surplus scenes are left out.
  return pageOfBlocks(
    paragraph(sellpoint, { fontsize: 18, align: 'center' }),
    ...detail.flatMap((content, place) => [
      paragraph(content),
      ...(scenes[place] ? [block('picture', {}, [{ imgurl: scenes[place] }])] : []),
    ]),
  )
}
