import { memberOf, refuse, type Ask, type Fields } from '../ask'
import { stores } from '../merchants/stores'
import { fromCents } from '../texts'
import { chosenDishes, orderedDish, takeOut } from './dish-carts'
import { mealAnswer, mealOf, payer, settle } from './meal-prices'
import { addDishes, openOrderAt, orderIn, placeDineIn } from './orders'
import { tableOf, type Table } from './tables'

export { getcuxiaoinfo } from './meal-prices'

/** The tea of each guest in cents, and whether they pay before or after the meal. */
const houses: Record<number, { tea: number; pay_after: 0 | 1 }> = {
  4: { tea: 200, pay_after: 1 },
  5: { tea: 100, pay_after: 0 },
}

export function buy(ask: Ask) {
  const member = memberOf(ask)
  const table = tableOf(ask)
  const meal = mealOf(member, chosenDishes(ask), true)
  // What is bought at once makes an order of its own.
  const joined = Number(ask.data.btype) ? undefined : table
  const open = joined && openOrderAt(ask, joined)?.order
  const store = stores.find(({ id }) => id === Number(ask.data.mdid))
  return {
    status: 1,
    tableinfo: table ?? [],
    userinfo: payer(member),
    allbuydata: {
      [meal.bid]: {
        ...mealAnswer(meal),
        tea_fee: open ? 0 : fromCents(houses[meal.bid].tea),
        not_cuxiao_price: 0,
        renshu: open?.renshu ?? 0,
      },
    },
    ordertype: open ? 'edit_order' : 'create_order',
    is_bar_table: !table && store ? 1 : 0,
    mdinfo: store,
    change_people_number: 1,
  }
}

export function createOrder(ask: Ask) {
  const member = memberOf(ask)
  const table = tableOf(ask)
  const { entry, own } = orderIn(ask)
  const guests = Number(entry.renshu) || 0
  if (table && guests < 1) refuse('请选择就餐人数')
  const meal = mealOf(member, chosenDishes(own), true)
  const { tea, pay_after } = houses[meal.bid]
  const tea_fee = tea * Math.max(1, guests)
  const amounts = settle(member, meal, ask.data, entry, {
    own: tea_fee,
    rated: tea,
    fee: (due) => feeBelowMinimum(due, table),
  })
  const prolist = takeOut(own).map(orderedDish)
  const payorderid = placeDineIn(member, {
    bid: meal.bid,
    prolist,
    ...amounts,
    tea_fee: fromCents(tea_fee),
    renshu: guests,
    tableid: table?.id ?? 0,
    tablename: table?.name ?? '',
    is_bar_table_order: table ? 0 : 1,
    pay_after,
    message: entry.message,
  })
  return { status: 1, payorderid, pay_after }
}

/** Adds dishes to the order that the table has. */
export function editOrder(ask: Ask) {
  const member = memberOf(ask)
  const table = tableOf(ask) ?? refuse('请扫描桌台二维码')
  const open = openOrderAt(ask, table) ?? refuse('订单已支付，请重新下单')
  const { entry, own } = orderIn(ask)
  const meal = mealOf(member, chosenDishes(own), true)
  const added = settle(member, meal, ask.data, entry, { own: 0 })
  const prolist = takeOut(own).map(orderedDish)
  const payorderid = addDishes(open, prolist, together(open.order, added, table))
  return { status: 1, payorderid, pay_after: houses[meal.bid].pay_after }
}

/** The bill of an order to which dishes were added: each amount of both, and the fee worked out anew. */
function together(order: Fields, added: ReturnType<typeof settle>, table: Table) {
  const centsOf = (bill: Fields, name: string) => Math.round(Number(bill[name] ?? 0) * 100)
  const both = (name: string) => centsOf(order, name) + centsOf(added, name)
  const amounts = ['product_price', 'leveldk_money', 'coupon_money', 'cuxiao_money', 'scoredk_money']
  const due = both('totalprice') - both('service_money')
  const fee = feeBelowMinimum(due, table)
  const { undo } = order
  return {
    ...Object.fromEntries(amounts.map((name) => [name, fromCents(both(name))])),
    service_money: fromCents(fee),
    totalprice: fromCents(due + fee),
    undo() {
      undo?.()
      added.undo()
    },
  }
}

function feeBelowMinimum(due: number, table?: Table): number {
  if (!table || due >= Number(table.minprice) * 100) return 0
  const fee = Number(table.service_fee)
  return Math.round(table.service_fee_type ? (due * fee) / 100 : fee * 100)
}
