/*
 * Plugs set meals into the shared checkout and the shared order endpoints. `read` turns a request
 * into the basket, the product, the answer and the order, and `lineCheckout` gets it together with
 * the `place` that `lineOrders` returns. Sample orders and new ones both take their meal fields
 * from `orderOf`, so they have the same shape.
 */
import { refuse, type Ask } from '../ask'
import type { BasketLine } from '../checkout/baskets'
import { lineCheckout } from '../checkout/line-checkout'
import { specsOf } from '../goods/specs'
import { lineOrders } from '../orders/line-orders'
import { itemReviews, packageItem } from '../orders/packages'
import { mealRow, meals, mealWith, type Meal } from './meals'
import { contactOf } from '../addresses/receivers'

/** What an order keeps of the meal. */
function orderOf(meal: Meal) {
  // `sell_price` is already text with two decimals here, such as "339.00".
  const { pic, name, sell_price } = mealRow(meal)
  return {
    proid: meal.id,
    proname: name,
    propic: pic,
    product_price: sell_price,
    prolist: meal.contents.map(({ good, num }) => packageItem(good, num)),
  }
}

const samples = [
  { status: 3, freight_type: 0, freight_text: '快递配送' },
  { status: 1, freight_type: 1, freight_text: '到店自提', mdid: 1 },
]

const { endpoints, place } = lineOrders({
  name: 'taocan',
  folder: '/pagesA/taocan',
  // `1 - place` crosses the two lists: the shipped sample takes meal 2 and the pick-up sample meal
  // 1. A third sample would read `meals[-1]` and throw. An address is added just where
  // `freight_type` is 0.
  samples: ({ tel }) =>
    samples.map((state, place) => ({
      bid: meals[1 - place].bid,
      totalprice: meals[1 - place].price.toFixed(2),
      ...contactOf({ tel }),
      ...(!state.freight_type && { area: '浙江省杭州市西湖区', address: '文三路 478 号 3 幢 501' }),
      ...orderOf(meals[1 - place]),
      ...state,
    })),
  page: ({ prolist }) => ({ prolist }),
})
export const { orderlist, orderdetail, closeOrder, delOrder, orderCollect, refund } = endpoints
export const comment = itemReviews('taocan')

export const { buy, createOrder } = lineCheckout({ read, place, pointsForFreight: true })

function read({ data }: Ask) {
  const meal = mealWith(data.proid)
  const { bid, price, contents, packages } = meal
  const lines = contents.map(({ good, num }): BasketLine => {
    const [spec] = specsOf(good)
    // One short part refuses the whole meal: meal 2 needs two of good 24, so a stock of 1 isn't
    // enough.
    if (spec.stock < num) refuse('库存不足')
    // Line prices are in cents, rounded because a decimal times 100 may miss the whole number by a
    // fraction.
    return { good, spec, num, price: Math.round(spec.price * 100), glass_record_id: 0 }
  })
  const guige_data = lines.map(({ good, spec, num }) => ({
    pic: `/upload/${good.pic}`,
    product_name: good.name,
    name: spec.name || '默认规格',
    num,
  }))
  // The sum is the meal's own price in cents, 339 becoming 33900. It isn't added up from the
  // lines, which carry the prices of the single goods.
  return {
    basket: { bid, lines, sum: price * 100 },
    product: mealRow(meal),
    answer: { guige_data, totalnum: packages, product_price: price.toFixed(2) },
    order: orderOf(meal),
  }
}
