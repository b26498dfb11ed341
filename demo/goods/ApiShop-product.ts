/*
 * Gathers all that a product's page shows in one answer, and serves its favourite button and
 * poster. `product` looks the good up first and refuses an unknown one, then collects merchant,
 * stores, reviews, coupons and related goods around it. It also works without a member, who is
 * then passed on as undefined.
 */
import { refuse, type AnswerOf, type Ask } from '../ask'
import { carts } from '../cart/cart'
import { couponsOnOffer } from '../coupons/coupons'
import { posterOf } from '../drawings/poster'
import { nearestFirst } from '../merchants/distance'
import { isFavourite, noteVisit, toggleFavourite } from './favourites'
import { stores } from '../merchants/stores'
import { goods, type Good } from './goods'
import { hasMemberPrice } from './member-prices'
import { goodWith, productRow } from './product'
import { modeOf } from './product-modes'
import { productRecord } from './product-page'
import { reviewsOf } from './reviews'
import { sellerOf } from '../merchants/merchants'
import { faceOf } from '../members'

const services = [
  { name: '七天无理由退货', desc: '收到后七天内，不影响再次销售的都可以退。' },
  { name: '48 小时发货', desc: '付款后两天内交给快递，遇节假日顺延。' },
  { name: '破损包赔', desc: '签收时发现破损，拍照发给客服，当天补发或退款。' },
]

export function product(ask: Ask): AnswerOf<'ApiShop/product'> {
  const { data, session } = ask
  const { member } = session
  const good = goodWith(data.id) ?? refuse('商品不存在或已下架')
  // Only a member has visits to note; for a guest the page is answered without this step.
  if (member) noteVisit(member, 'shop', good.id)
  // The mode's parts are spread last into `shopset`, `custom` and the answer as a whole, so they
  // win over the plain values there.
  const mode = modeOf(good, member)
  const reviews = reviewsOf(good.id)
  // Sorted once for two uses: the ids of all the merchant's stores, and the nearest as `mendian`,
  // which is undefined if there are no stores.
  const near = nearestFirst(
    stores.filter(({ bid }) => bid === good.bid),
    ask,
  )
  return {
    status: 1,
    product: productRecord(good, member),
    business: sellerOf(good.bid),
    shopset: { comment: 1, showjd: 1, showcommission: 1, hide_sales: 0, hide_stock: 0, ...mode.shopset },
    custom: { commission_max_times_status: 0, ...mode.custom },
    sysset: {
      name: '小满生活',
      logo: '/upload/logo-home.svg',
      price_show_type: hasMemberPrice(good) ? '2' : '0',
    },
    cartnum: member ? carts.of(member).rows.reduce((sum, { num }) => sum + num, 0) : 0,
    commentlist: reviews.slice(0, 1),
    commentcount: reviews.length,
    cuxiaolist: good.bid ? [] : [{ tip: '满减', name: '全场满 199 元减 30 元' }],
    couponlist: couponsOnOffer(good.bid, member),
    fuwulist: services,
    bboglist: recentBuyers(good),
    tjdatalist: related(good).map(productRow),
    isfavorite: isFavourite(member, 'shop', good.id),
    commentposition: 0,
    showtoptabbar: 1,
    needlocation: 0,
    bindmendianids: near.map(({ id }) => id),
    mendian: near[0],
    ...mode.page,
  }
}

/**
 * Up to six other goods of the same merchant that are in stock, by how near their category ids
 * are: for category 5, one in 4 comes before one in 8. `filter` makes a new array, so sorting
 * leaves `goods` in its own order.
 */
const related = (good: Good) =>
  goods
    .filter(({ id, bid, stock }) => id !== good.id && bid === good.bid && stock > 0)
    .sort((a, b) => Math.abs(a.cid - good.cid) - Math.abs(b.cid - good.cid))
    .slice(0, 6)

/** Others who have just bought it, when many do. */
function recentBuyers({ id, sales }: Good) {
  if (sales < 3000) return []
  // `place` runs from 0 to 2, which gives 3, 10 and 17 minutes, the latest buyer first.
  return ['小**鱼', '林**', 'A**y'].map((nickname, place) => ({
    proid: id,
    nickname,
    headimg: faceOf(id + place),
    showtime: `${place * 7 + 3}分钟前`,
  }))
}

export function addfavorite(ask: Ask) {
  const { proid, type } = ask.data
  if (!goodWith(proid)) refuse('商品不存在')
  return toggleFavourite(ask, String(type), Number(proid))
}

/** The product with the member's own link to it. */
export function getposter(ask: Ask) {
  // The lookup refuses an unknown good before any poster is drawn.
  const { id } = goodWith(ask.data.proid) ?? refuse('商品不存在')
  return { status: 1, poster: posterOf(ask, 'shop', id) }
}
