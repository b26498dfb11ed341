/*
 * Serves the pages on which gifts are found and looked at: categories, search results, one gift in
 * detail and its poster. The category lists all pass through categoriesOf, which leaves out
 * branches without gifts. Visitors who haven't logged in can read the index and a gift too, so
 * both take the member from the session, where there may be none.
 */
import { pageOf, type Ask } from '../ask'
import { offeredGood, offerRows } from '../activities/offers'
import { posterOf } from '../drawings/poster'
import { categoryTree, groups, isIn } from '../goods/catalogue'
import { isFavourite } from '../goods/favourites'
import { goodWith } from '../goods/product'
import { productRecord } from '../goods/product-page'
import { sellerOf } from '../merchants/merchants'
import type { Fields } from '../ask'
import { giftCart } from './cart'
import { levels, reachedBy } from '../member/levels'
import { giftDetail, giftPriceAt, hasLevelPrices, searchGifts } from './gifts'

export { addfavorite } from '../goods/ApiShop-product'

/** The categories that hold gifts. */
function categoriesOf({ data }: Ask, levels: number): Fields[] {
  // In this function levels is the number handed on to categoryTree; it hides the imported member
  // levels.
  const gifts = offerRows('scoreshop').map(({ id }) => goodWith(id)!)
  // A category stays if at least one gift is in it, and its children are sieved the same way. Each
  // category that stays needs a child list, even an empty one, or the next step down would fail.
  const holding = (tree: Fields[]): Fields[] =>
    tree
      .filter(({ id }) => gifts.some((good) => isIn(good, id)))
      .map((category) => ({ ...category, child: holding(category.child) }))
  return holding(categoryTree(Number(data.bid) || 0, levels))
}

export function prolist(ask: Ask) {
  return {
    status: 1,
    clist: categoriesOf(ask, 1),
    glist: groups.map(({ id, name }) => ({ id, name })),
  }
}

export function getprolist(ask: Ask) {
  return { status: 1, data: pageOf(searchGifts(ask.data), ask) }
}

export function classify2(ask: Ask) {
  return { status: 1, data: categoriesOf(ask, 3), btntype: 0 }
}

export function index(ask: Ask) {
  const { member } = ask.session
  return { status: 1, clist: categoriesOf(ask, 1), userinfo: { score: member?.funds.score ?? '' } }
}

export function product({ data, session: { member } }: Ask) {
  const good = offeredGood('scoreshop', data.id)
  // The detail is JSON text. It is taken out of the record because it is sent parsed, as
  // pagecontent.
  const { detail, ...record } = productRecord(good)
  const gift = giftDetail(good, member)
  // A visitor is shown as being on the first level, so one price is marked for them as well.
  const own = member ? reachedBy(member) : levels[0]
  // The gift's fields are spread after the record's and win where both have the same name. A price
  // of 50 still brings no commission_score; only more than 50 brings 10.
  return {
    status: 1,
    ...gift,
    product: {
      ...record,
      ...gift.product,
      commission_score: good.price > 50 ? 10 : 0,
      commission_score_desc: '积分',
      show_lvprice: hasLevelPrices(good) ? 1 : 0,
      new_lvprice_data: levels.map((level) => {
        const { score_price: score, money_price: money } = giftPriceAt(level, good)
        // Levels are compared by identity, so reachedBy must answer an object out of levels itself
        // and not a copy.
        return { name: level.name, score, money, is_select: level === own ? 1 : 0 }
      }),
    },
    pagecontent: JSON.parse(detail),
    business: sellerOf(good.bid),
    cartnum: member ? giftCart.of(member).rows.reduce((sum, { num }) => sum + num, 0) : 0,
    isfavorite: isFavourite(member, 'scoreshop', good.id),
  }
}

export function getposter(ask: Ask) {
  return { status: 1, poster: posterOf(ask, 'scoreshop', offeredGood('scoreshop', ask.data.proid).id) }
}
