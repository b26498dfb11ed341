/*
 * Builds what the product pages of the activities share: categories, search results, the detail of
 * a product and what surrounds it. It is made once for each activity, whose name then decides
 * which goods appear and at what price. Nothing is kept between calls, so each answer follows the
 * current offers.
 */
import { pageOf, type Ask, type Fields } from '../ask'
import { couponsOnOffer } from '../coupons/coupons'
import { posterOf } from '../drawings/poster'
import { categoryTree, isIn, searchGoods } from '../goods/catalogue'
import { isFavourite } from '../goods/favourites'
import type { Good } from '../goods/goods'
import { detailOf, goodWith } from '../goods/product'
import { productRecord } from '../goods/product-page'
import { reviewsOf } from '../goods/reviews'
import { specsOf } from '../goods/specs'
import { sellerOf } from '../merchants/merchants'
import { fromCents, now } from '../texts'
import { offeredGood, offerPrice, offerRow, offerRows, type Activity } from './offers'

/** The goods of an activity, as its catalogues and pages begin with them. */
export function activityGoods(activity: Activity) {
  // Worked out anew at each call, because `offerGifts` can replace the list of the points shop
  // while the demo runs.
  const offered = () => offerRows(activity).map(({ id }) => goodWith(id)!)
  const isOffered = (category: Fields) => offered().some((good) => isIn(good, category.id))

  return {
    /** The categories that hold some of them. */
    categories({ data }: Ask): Fields[] {
      const tree = categoryTree(Number(data.bid) || 0, 2).filter(isOffered)
      // Children are filtered like their parents, so no empty subcategory shows; a category
      // without children keeps `child` undefined.
      return tree.map(({ child, ...one }) => ({ ...one, child: child?.filter(isOffered) }))
    },

    /** What a list asks for, page by page. */
    found(ask: Ask): Fields[] {
      const goods = offered()
      // `includes` compares by identity, so this relies on the search and `goodWith` giving the
      // very same objects. The order is that of the search.
      const wanted = searchGoods(ask.data).filter((good) => goods.includes(good))
      return pageOf(wanted, ask).map((good) => offerRow(activity, good))
    },

    /** The product with its specs, each at its price in the activity and outside. */
    detail(good: Good): Fields {
      // The description is JSON text. It is kept out of the product and parsed into pagecontent
      // below.
      const { detail: description, ...record } = productRecord(good)
      const { guigedata, guigelist } = detailOf(good)
      // Each specification needs an entry in guigelist under its `ks`, into which both prices are
      // written. In a flash sale at 0.7, a price of 19.9 gives 13.93, rounded up to 14.0, so 1400
      // cents.
      for (const spec of specsOf(good)) {
        const prices = {
          market_price: spec.price.toFixed(2),
          sell_price: fromCents(offerPrice(activity, spec)),
        }
        Object.assign(guigelist![spec.ks], prices)
      }
      return {
        product: { ...record, ...offerRow(activity, good) },
        pagecontent: JSON.parse(description),
        guigedata,
        guigelist,
        nowtime: now(),
      }
    },

    /** What stands around a product on its page. */
    around({ id, bid }: Good, { session: { member } }: Ask): Fields {
      const reviews = reviewsOf(id)
      return {
        commentcount: reviews.length,
        commentlist: reviews.slice(0, 1),
        business: sellerOf(bid),
        couponlist: couponsOnOffer(bid, member),
        isfavorite: isFavourite(member, activity, id),
      }
    },

    getposter(ask: Ask) {
      const { proid, teamid, joinid } = ask.data
      // Goods outside the activity are refused before a poster is drawn. A teamid goes before a
      // joinid.
      return { status: 1, poster: posterOf(ask, activity, offeredGood(activity, proid).id, teamid ?? joinid) }
    },
  }
}
