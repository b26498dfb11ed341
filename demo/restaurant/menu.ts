/*
 * Answers the menu, cart, search and dish pages of the restaurants, once for guests at a table and
 * once for takeaway. `menuEndpoints` builds either set from one flag, which decides the categories
 * and dishes shown, whether a cart needs a table, and whether packing is charged. Dishes come from
 * the shared `dishes` array through `dishRow`, and cart lines pass through `lineRecord`, so the
 * same dish looks alike on every page. Visits, favourites and posters are kept apart by the name
 * of the line.
 */
import type { ReviewRecord } from '@/records/review'
import { pageOf, refuse, sortedAs, type Ask, type Fields } from '../ask'
import { posterOf } from '../drawings/poster'
import { favouriteMark, isFavourite, noteVisit } from '../goods/favourites'
import { reviewsOfMerchant } from '../merchants/merchant-reviews'
import { restaurants } from '../merchants/merchants'
import { textPage } from '../pages/blocks'
import { askedDish, dishDetail, dishRow, dishWith, promisedByDish } from './dish'
import {
  addOnPrice,
  cartOf,
  changeCart,
  chosenDish,
  countedTitle,
  dishPrice,
  emptyCart,
  greet,
  mealPrice,
  tickedTitle,
  totalOf,
  type DishLine,
} from './dish-carts'
import { dishCategories, dishes, type Dish, type DishCategory } from './dishes'
import { dishReviewsOf } from './reviews'
import { promotionsOf } from './meal-prices'
import { ordersAt, tableOf, tableRecord } from './tables'

/** For each portion that leaves the house. */
export const packFee = 1

/** A restaurant as its menus tell it. */
const businessOf = (bid: number) => {
  // An unknown id gives undefined rather than a refusal, which is left to the caller.
  const restaurant = restaurants.find(({ id }) => id === bid)
  return (
    restaurant && {
      ...restaurant,
      start_hours: '10:30',
      end_hours: '21:30',
      zhengming: ['/upload/notebook.svg'],
    }
  )
}

/** How many of a hundred were happy. */
const happyPercent = (reviews: ReviewRecord[]) =>
  Math.round((100 * reviews.filter(({ score }) => Number(score) > 3).length) / (reviews.length || 1))

const isServed = (dish: Dish, atTable: boolean) => atTable || !dish.meal

/**
 * What a category leaves unset counts as 1, so it shows in both places; a status of 0 hides it in
 * both, whatever the other two say.
 */
const isShown = ({ status = 1, is_shop = 1, is_takeaway = 1 }: DishCategory, atTable: boolean) =>
  status && (atTable ? is_shop : is_takeaway)

/** What menus, searches and dish pages answer; set meals are served at the tables alone. */
export function menuEndpoints(atTable: boolean) {
  // The same two names mark the orders of each kind in `orders.ts`.
  const line = atTable ? 'restaurant_shop' : 'restaurant_takeaway'
  /** Guests without a table have no cart yet. */
  const cartWith = (ask: Ask, bid: number) =>
    atTable && !tableOf(ask) ? [] : cartOf({ ...ask, data: { ...ask.data, bid } })

  return {
    index(ask: Ask) {
      const table = atTable ? tableOf(ask) : undefined
      const { member, staff } = ask.session
      // Only a member who isn't acting as staff is greeted, so a waiter opening the menu doesn't
      // count as a guest of the table.
      if (table && member && !staff) greet(table, member)
      // The table's own restaurant wins over the one asked for. Without a table, a missing, zero
      // or unreadable `bid` falls back to restaurant 4.
      const bid = table?.bid ?? (Number(ask.data.bid) || 4)
      const business = businessOf(bid) ?? refuse('商家不存在')
      // Categories are dropped after their dishes are filtered, because a category can be allowed
      // and still have nothing to serve. Category 6 holds only a set meal, so it vanishes from the
      // takeaway menu.
      const data = dishCategories
        .filter((category) => category.bid === bid && isShown(category, atTable))
        .map(({ pic, ...category }) => ({
          ...category,
          pic: pic && `/upload/${pic}`,
          prolist: dishes
            .filter((dish) => dish.cid === category.id && isServed(dish, atTable))
            .map((dish) => dishRow(dish)),
        }))
        .filter(({ prolist }) => prolist.length)
      return {
        status: 1,
        business,
        data,
        cartList: cartList(cartWith(ask, bid), atTable),
        sysset: {
          // Whoever has ordered first has said it for the table.
          change_people_number: table && ordersAt(table).length ? 0 : 1,
          // The noodle house tells more of its dishes than a list can.
          open_restaurant_detail_status: bid === 5 ? 1 : 0,
          min_price: '20.00',
          // What is delivered is best cooked nearby.
          is_loc_business: atTable ? 0 : 1,
          mode: 1,
          shop_comment: 1,
          takeaway_comment: 1,
        },
        ...(table && { table: tableRecord(table) }),
      }
    },

    addcart(ask: Ask) {
      changeCart(ask)
      // The cart is changed first, and the name is looked up only for the answer. It is sent for a
      // positive `num` alone, so taking a portion away announces no dish.
      const { name } = dishWith(ask.data.proid)!
      return { status: 1, msg: '添加成功', addmsg: Number(ask.data.num) > 0 ? name : '' }
    },

    cartclear(ask: Ask) {
      emptyCart(ask)
      return { status: 1 }
    },

    getdatalist(ask: Ask) {
      // Only `st` 2 asks for reviews; other values answer an empty page instead of a refusal.
      const rows = Number(ask.data.st) === 2 ? reviewsOfMerchant(Number(ask.data.id)) : []
      return { status: 1, data: pageOf(rows, ask) }
    },

    getprolist(ask: Ask) {
      const { keyword = '', bid, cid } = ask.data
      // A missing or zero `bid` searches both restaurants, unlike the menu, which falls back to
      // one. Dishes taken off the menu are still found, with a stock of 0 from `dishRow`.
      const found = dishes
        .filter((dish) => (!Number(bid) || dish.bid === Number(bid)) && (!cid || dish.cid === Number(cid)))
        .filter((dish) => isServed(dish, atTable) && dish.name.includes(keyword))
        .map(dishRow)
      // Sorting has to come before paging, or each page would be ordered only within itself.
      return { status: 1, data: pageOf(sortedAs(found, ask, ['sell_price', 'sales']), ask) }
    },

    getproductdetail({ data }: Ask) {
      return { status: 1, ...dishDetail(askedDish(data.id)) }
    },

    product(ask: Ask) {
      const dish = askedDish(ask.data.id)
      const { member } = ask.session
      // Guests who aren't signed in can open the page too; they just leave no visit behind.
      if (member) noteVisit(member, line, dish.id)
      const reviews = dishReviewsOf(dish.id)
      // The count and the percentage take in all reviews, though only the first is sent along. The
      // cart number adds up the portions of the dish's whole restaurant, not of this dish.
      return {
        status: 1,
        product: {
          ...dishRow(dish),
          status: dish.isOff ? 0 : 1,
          pics: [`/upload/${dish.pic}`, `/scene/wide/${dish.pic}`],
          market_price: (dish.price + 6).toFixed(2),
          pack_fee: atTable ? 0 : packFee.toFixed(2),
          ...promisedByDish(dish),
          commission_desc: '元',
          comment_haopercent: happyPercent(reviews),
        },
        shopset: { showcommission: 1, shop_comment: 1, takeaway_comment: 1 },
        cuxiaolist: promotionsOf(Infinity, atTable).map(({ tip, name }) => ({ tip, name })),
        couponlist: [],
        commentcount: reviews.length,
        commentlist: reviews.slice(0, 1),
        pagecontent: description(dish),
        cartnum: cartWith(ask, dish.bid).reduce((sum, { num }) => sum + num, 0),
        isfavorite: isFavourite(member, line, dish.id),
      }
    },

    addfavorite: favouriteMark(line, askedDish),

    getposter(ask: Ask) {
      return { status: 1, poster: posterOf(ask, line, askedDish(ask.data.proid).id) }
    },
  }
}

/**
 * Some dishes have an empty selling point, and `||` puts their name there, which `??` would not.
 */
const description = ({ sellpoint, name }: Dish) =>
  textPage(sellpoint || name, '每天早上采购，现点现做；有忌口请在下单时备注。')

function cartList(lines: DishLine[], atTable: boolean): Fields {
  // Packing is charged by portion and not by line: one line of 2 and one of 1 make 3 portions, or
  // "3.00". It is answered beside `totalprice`, not added to it.
  const pieces = lines.reduce((sum, { num }) => sum + num, 0)
  return {
    list: lines.map(lineRecord),
    totalprice: totalOf(lines).toFixed(2),
    ...(!atTable && { totalpricePack: (pieces * packFee).toFixed(2) }),
  }
}

function lineRecord(line: DishLine): Fields {
  const { dish, spec, num, counted, meal } = line
  const { product, guige } = chosenDish(line)
  // `counted` on the line holds how many units were taken, on the dish what one unit costs. The
  // assertion relies on a line having units only where its dish offers them.
  const units = Object.entries(counted).map(([title, num]) => ({ title, num, price: dish.counted![title] }))
  // `sell_price` already includes the add-ons, and `jlprice` repeats their share for display, so
  // adding the two would count them twice.
  return {
    id: line.id,
    proid: dish.id,
    ggid: spec.id,
    num,
    name: dish.name,
    pic: product.pic,
    product_type: product.product_type,
    ggname: spec.name,
    ggtext: guige.ggtext,
    sell_price: (dishPrice(line) + addOnPrice(line)).toFixed(2),
    havejl: line.ticked.length || units.length ? 1 : 0,
    jlprice: addOnPrice(line).toFixed(2),
    jltitle: tickedTitle(line),
    njltitle: countedTitle(line),
    jldata: units,
    package_data: Object.entries(meal).map(([title, name]) => ({ title, name })),
    add_price: mealPrice(line).toFixed(2),
  }
}
