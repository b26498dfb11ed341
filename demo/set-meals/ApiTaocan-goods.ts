/*
 * Answers the browsing side of set meals: list, product page, reviews, favourites and poster.
 * Apart from the list, the endpoints find their meal with `mealWith` and build on the goods it
 * contains, so a meal has no reviews or detail pictures of its own. List and product page both
 * start from `mealRow`, which keeps them in agreement.
 */
import { pageOf, type Ask } from '../ask'
import { posterOf } from '../drawings/poster'
import { favouriteMark, isFavourite } from '../goods/favourites'
import { productRow } from '../goods/product'
import { happyPercent, reviewsOf } from '../goods/reviews'
import { specsOf } from '../goods/specs'
import { sellerOf } from '../merchants/merchants'
import { block, pageOfBlocks, paragraph } from '../pages/blocks'
import { mealRow, meals, mealWith, type Meal } from './meals'

export function index(ask: Ask) {
  // A missing, zero or non-numeric `bid` becomes 0 and switches the filter off, so the meals of
  // merchant 0 can't be asked for alone. With `bid=2` just meal 3 is left.
  const bid = Number(ask.data.bid) || 0
  return { status: 1, datalist: pageOf(meals.filter((meal) => !bid || meal.bid === bid).map(mealRow), ask) }
}

/** What is said of a part is said of the whole. */
const mealReviews = ({ contents }: Meal) =>
  contents.flatMap(({ good }) => reviewsOf(good.id)).sort((a, b) => b.createtime.localeCompare(a.createtime))

export function product(ask: Ask) {
  const { data, session } = ask
  const meal = mealWith(data.id)
  const { id, bid, contents, sellpoint } = meal
  // These come newest first, so the single review in `commentlist` is the latest one, while the
  // count and the percentage are taken from the whole list.
  const reviews = mealReviews(meal)
  return {
    status: 1,
    product: {
      ...mealRow(meal),
      comment_haopercent: happyPercent(reviews),
    },
    guigelist: contents.map(({ good, num }) => ({
      name: `${good.name} ×${num}`,
      ggname: specsOf(good)[0].name,
      stock: good.stock,
    })),
    shopset: { comment: 1, showjd: 1 },
    commentcount: reviews.length,
    commentlist: reviews.slice(0, 1),
    business: sellerOf(bid),
    tjdatalist: contents.map(({ good }) => productRow(good)),
    pagecontent: pageOfBlocks(
      paragraph(sellpoint),
      ...contents.map(({ good }) => block('picture', {}, [{ imgurl: `/upload/${good.pic}`, hrefurl: '' }])),
    ),
    showtoptabbar: 1,
    isfavorite: isFavourite(session.member, 'taocan', id),
  }
}

/**
 * The meal's id arrives as `proid` here and in `getposter`, but as `id` in `product`.
 */
export function commentlist(ask: Ask) {
  return { status: 1, data: pageOf(mealReviews(mealWith(ask.data.proid)), ask) }
}

export const addfavorite = favouriteMark('taocan', mealWith)

export function getposter(ask: Ask) {
  return { status: 1, poster: posterOf(ask, 'taocan', mealWith(ask.data.proid).id) }
}
