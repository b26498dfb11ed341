import { memberOf, refuse, type Ask, type Fields } from '../ask'
import { stores } from '../merchants/stores'
import { fromCents } from '../texts'
import { chosenDishes, seenDishes, takeOut } from './dish-carts'
import { mealAnswer, mealOf, payer, settle } from './meal-prices'
import { addDishes, isWaiter, openOrderAt, orderIn, placeDineIn } from './orders'
import { ordersAt, tableOf, tableRecord, type Table } from './tables'

export { getcuxiaoinfo } from './meal-prices'

/** The tea of each guest in cents, and whether they pay before or after the meal. */
const houses: Record<number, { tea: number; pay_after: 0 | 1 }> = {
  4: { tea: 200, pay_after: 1 },
  5: { tea: 100, pay_after: 0 },
}

/** Who is known to eat: whoever asks, but for a waiter, who has somebody's order before them or a new one. */
const eaterOf = (ask: Ask, open?: Table['orders'][number]) => (isWaiter(ask) ? open?.member : memberOf(ask))

export function buy(ask: Ask) {
  const member = memberOf(ask)
  const table = tableOf(ask)
  // What is bought at once makes an order of its own.
  const open = table && !Number(ask.data.btype) ? openOrderAt(ask, table) : undefined
  const meal = mealOf(eaterOf(ask, open), chosenDishes(ask), true)
  const isLater = !!table && ordersAt(table).length > 0
  const store = stores.find(({ id }) => id === Number(ask.data.mdid))
  return {
    status: 1,
    tableinfo: table ? { ...tableRecord(table), ...(isLater && { minprice: '0.00' }) } : [],
    userinfo: isWaiter(ask) ? {} : payer(member),
    allbuydata: {
      [meal.bid]: {
        ...mealAnswer(meal),
        tea_fee: open || isLater ? 0 : fromCents(houses[meal.bid].tea),
        not_cuxiao_price: 0,
        renshu: table?.renshu ?? 0,
      },
    },
    ordertype: open ? 'edit_order' : 'create_order',
    is_bar_table: !table && store ? 1 : 0,
    mdinfo: store,
    change_people_number: isLater ? 0 : 1,
  }
}

/** The first order of a table pays for the tea of all its guests, and for what they may spend too little. */
export function createOrder(ask: Ask) {
  const member = memberOf(ask)
  const table = tableOf(ask)
  const isLater = !!table && ordersAt(table).length > 0
  const { entry, own } = orderIn(ask)
  const guests = isLater ? table.renshu : Number(entry.renshu) || 0
  if (table && guests < 1) refuse('请选择就餐人数')
  const meal = mealOf(eaterOf(ask), seenDishes(own), true)
  const { tea, pay_after } = houses[meal.bid]
  const tea_fee = isLater ? 0 : tea * Math.max(1, guests)
  const amounts = settle(member, meal, ask.data, entry, {
    own: tea_fee,
    rated: isLater ? 0 : tea,
    fee: (due) => (isLater ? 0 : feeBelowMinimum(due, table)),
  })
  const payorderid = placeDineIn(member, {
    bid: meal.bid,
    prolist: takeOut(meal.lines),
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
  const table = tableOf(ask) ?? refuse('请扫描桌台二维码')
  const open = openOrderAt(ask, table) ?? refuse('订单已支付，请重新下单')
  const { entry, own } = orderIn(ask)
  const meal = mealOf(eaterOf(ask, open), seenDishes(own), true)
  const added = settle(memberOf(ask), meal, ask.data, entry, { own: 0 })
  const payorderid = addDishes(ask, open, takeOut(meal.lines), together(open.order, added, table))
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
