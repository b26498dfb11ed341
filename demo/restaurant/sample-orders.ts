/*
 * Builds the restaurant's sample orders, for takeaway and for the table, from four fixed baskets.
 * A basket is priced first, then gets the fields of its way of serving, and the state given for
 * the sample is spread last, so that it can replace them. The lists are computed while the module
 * loads: the functions below them are hoisted, but the baskets and the receiver are constants and
 * have to stand above.
 */
import type { Fields } from '../ask'
import { orderedDish, totalOf, type DishLine } from './dish-carts'
import { dishWith, specsOfDish } from './dish'
import type { NewMeal } from './orders'
import { contactOf, home } from '../addresses/receivers'

type Choice = Partial<Pick<DishLine, 'ticked' | 'counted' | 'meal'>>

/**
 * Takes the first specification of the dish. The id has to be one that dishWith knows, because the
 * dish is read at once, while the module loads. What `choice` names replaces the empty defaults.
 */
function lineOf(id: number, num: number, choice: Choice = {}): DishLine {
  const dish = dishWith(id)!
  const [spec] = specsOfDish(dish)
  return {
    id: 0,
    mid: 0,
    tableid: 0,
    bid: dish.bid,
    dish,
    spec,
    num,
    ticked: [],
    counted: {},
    meal: {},
    ...choice,
  }
}

const quick = [lineOf(1011, 2, { counted: { 煎蛋: 1, 笋片: 1 } }), lineOf(1015, 1)]
const shared = [lineOf(1001, 1), lineOf(1004, 1, { ticked: ['加五花肉'] }), lineOf(1006, 1), lineOf(1013, 3)]
const weighed = [lineOf(1002, 2), lineOf(1010, 1)]
const set = [lineOf(1014, 1, { meal: { 主菜: '虾仁小碗', 素菜: '清炒时蔬', 饮品: '大麦茶' } })]

const inCash = { paytypeid: 4, paytype: '线下支付' }
/**
 * The number is put behind a fixed beginning, so it has to differ between samples, and one digit
 * keeps them equally long.
 */
const ridden = (number: number) => ({ express_com: '同城配送', express_no: `PS20261223000${number}` })

const receiver = {
  ...contactOf({ tel: '13800000001' }),
  ...home,
}

/** In every state, the newest first. */
export const takeawaySamples: NewMeal[] = [
  brought(quick, { status: 0 }),
  brought(shared, { status: 1 }),
  brought(quick, { status: 12 }),
  brought(shared, { status: 2, ...ridden(1) }),
  brought(quick, { status: 2, ...ridden(2), ...inCash }),
  brought(shared, { status: 3, ...ridden(3), message: '不要香菜，汤和饭分开装' }),
  brought(quick, { status: 12, refund_status: 3, refund_money: '10.00', refund_reason: '点错了', refund_checkremark: '菜已经做好，马上送到' }),
  brought(set, { status: 4, refund_status: 2, refund_money: '52.00', refund_reason: '地址填错了' }),
] // prettier-ignore

export const dineInSamples: NewMeal[] = [
  eaten(shared, { status: 0, pay_after: 1 }),
  eaten(quick, { status: 0, is_bar_table_order: 1, tableid: 0, tablename: '', is_topay: 0 }),
  eaten(weighed, { status: 1, ...inCash }),
  eaten(quick, { status: 12 }),
  eaten(set, { status: 2 }),
  // Ordered at the counter, and brought to the office next door.
  eaten(quick, { status: 2, is_bar_table_order: 1, tableid: 0, tablename: '', ...receiver, ...ridden(4) }),
  eaten(shared, { status: 3 }),
  eaten(set, { status: 12, refund_status: 1, refund_money: '53.00', refund_reason: '等太久了' }),
] // prettier-ignore

function brought(chosen: DishLine[], state: Fields): NewMeal {
  // The 5 given to `priced` is the freight_price below; change both together, or the total no
  // longer matches its parts.
  return {
    ...priced(chosen, 5),
    freight_price: '5.00',
    freight_type: 2,
    freight_text: '商家配送',
    ...receiver,
    ...state,
  }
}

/**
 * Here the 6 is the tea_fee. Orders from the counter override the table with tableid 0 and an
 * empty name through `state`.
 */
function eaten(chosen: DishLine[], state: Fields): NewMeal {
  return { ...priced(chosen, 6), tea_fee: '6.00', renshu: 3, tableid: 1, tablename: 'A01', ...state }
}

/** `fee` comes on top of the dishes. */
function priced(chosen: DishLine[], fee: number) {
  // The restaurant is taken from the first line, so a basket must not be empty or mix restaurants.
  // A sum of 47 with a fee of 5 gives a product_price of "47.00" and a totalprice of "52.00".
  const sum = totalOf(chosen)
  return {
    bid: chosen[0].bid,
    prolist: chosen.map(orderedDish),
    product_price: sum.toFixed(2),
    totalprice: (sum + fee).toFixed(2),
  }
}
