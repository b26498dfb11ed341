import type { ChosenDish } from '@/records/dish'
import { memberOf, oneOf, refuse, type Ask, type Fields } from '../ask'
import type { Member } from '../members'
import { ofAll } from '../records'
import { askedDish, promisedByDish, specsOfDish, stockOfDish, type DishSpec } from './dish'
import type { Dish } from './dishes'
import { leave, ordersAt, tableOf, type Table } from './tables'

/** Whose cart it is: that of all at a table with `mid` 0, of a member at a table, or for takeaway with `tableid` 0. */
interface Owner {
  mid: number
  tableid: number
  bid: number
}

export interface DishLine extends Owner {
  id: number
  dish: Dish
  spec: DishSpec
  num: number
  /** Add-ons that are taken or not, those taken in units, and the dishes of a set meal by their group. */
  ticked: string[]
  counted: Record<string, number>
  meal: Record<string, string>
}

/** What waits in the carts of all tables and members. */
const lines = ofAll<DishLine>()

/** The cart that a request means: that of the table it names, else the member's own with the merchant. */
function ownerOf(ask: Ask): Owner {
  const { id } = memberOf(ask)
  const table = tableOf(ask)
  return {
    mid: table?.pindan_status ? 0 : id,
    tableid: table?.id ?? 0,
    bid: table?.bid ?? (Number(ask.data.bid) || 0),
  }
}

const isOf = (line: Owner, { mid, tableid, bid }: Owner) =>
  line.mid === mid && line.tableid === tableid && line.bid === bid

/** The lines of that cart, the oldest first. A guest has none. */
export function cartOf(ask: Ask): DishLine[] {
  if (!ask.session.member) return []
  const owner = ownerOf(ask)
  return lines.rows.filter((line) => isOf(line, owner)).reverse()
}

/** Puts `num` more of a dish into the cart, or takes some out again. */
export function changeCart(ask: Ask) {
  const num = Number(ask.data.num)
  const line = { ...lineFrom(ask.data), ...ownerOf(ask), num }
  if (line.dish.bid !== line.bid) refuse('本店没有这道菜')
  const own = cartOf(ask)
  const known = own.find((other) => sameDish(other) === sameDish(line))
  const wanted = (known?.num ?? 0) + num
  const waiting = own.filter(({ dish }) => dish === line.dish).reduce((sum, { num }) => sum + num, 0)
  if (!Number.isInteger(num) || !num || wanted < 0) refuse('数量有误')
  if (num > 0 && waiting + num > stockOfDish(line.dish)) refuse('库存不足')
  if (!known) lines.add(line)
  else if (wanted) known.num = wanted
  else lines.remove(known.id)
}

export const emptyCart = (ask: Ask) => removeLines(cartOf(ask))

/** What waits at a table goes along with its guests, also where the other has a cart for all, or none. */
export function moveCarts(from: Table, to: Table) {
  const [first] = from.phones
  for (const line of lines.rows)
    if (line.tableid === from.id)
      Object.assign(line, { tableid: to.id, mid: to.pindan_status ? 0 : line.mid || first?.id })
}

/** Somebody scans its code. Where nobody of the staff is at work, a table is free for the next once all have eaten. */
export function greet(table: Table, guest: Member) {
  if (table.phones.has(guest)) return
  if (table.orders.length && !ordersAt(table).length) clearTable(table, 0)
  table.phones.add(guest)
}

/** Its guests go, and what they have left in its carts isn't for the next. */
export function clearTable(table: Table, status: 0 | 3) {
  removeLines(lines.rows.filter(({ tableid }) => tableid === table.id))
  leave(table, status)
}

function removeLines(gone: DishLine[]) {
  for (const { id } of gone) lines.remove(id)
}

/** One portion of it is like another. */
const sameDish = ({ spec, ticked, counted, meal }: Omit<DishLine, 'id'>) =>
  JSON.stringify([spec.id, ticked, counted, meal])

/** A line from what a client sends; what it costs is the platform's own business. */
function lineFrom({
  proid,
  ggid,
  jltitle = '',
  jldata,
  package_data,
}: Fields): Omit<DishLine, keyof Owner | 'id'> {
  const dish = askedDish(proid)
  const spec = oneOf(specsOfDish(dish), ggid, '菜品规格不存在')
  const titles = String(jltitle).split(',').filter(Boolean)
  const units: [string, number][] = [
    ...titles.filter((title) => title.includes('×')).map((title) => title.split('×')),
    ...listOf(jldata).map(({ title, num }) => [title, num]),
  ].map(([title, num]) => [String(title), Number(num)])
  const meal = Object.fromEntries(
    listOf(package_data).map(({ title, name }) => [String(title), String(name)]),
  )
  for (const [title, items] of Object.entries(dish.meal ?? {})) {
    if (!(meal[title] in items)) refuse(`请选择${title}`)
  }
  return {
    dish,
    spec,
    num: 1,
    ticked: titles.filter((title) => title in (dish.ticked ?? {})),
    counted: Object.fromEntries(units.filter(([title, num]) => num > 0 && title in (dish.counted ?? {}))),
    meal,
  }
}

const listOf = (value: unknown): Fields[] => (Array.isArray(value) ? (value as Fields[]) : [])

/** The lines that went into an order. */
const ordered = new Set<number>()

/** The link of a checkout names dishes, joined by "-": lines of a cart ("dish,spec,num,line"), or one to buy at once. */
const namedIn = ({ data }: Ask) =>
  String(data.prodata ?? '')
    .split('-')
    .filter(Boolean)
    .map((part) => part.split(',').map(Number))

/**
 * What a checkout is about to order. All that waits at a table goes together, also what others have chosen since the
 * link was made. The add-ons of a dish that is bought at once stand in `jldata` ("price-titles").
 */
export function chosenDishes(ask: Ask): DishLine[] {
  const named = namedIn(ask)
  const [first = []] = named
  const [proid, ggid, num, line] = first
  if (first.length && !line) {
    const jltitle = String(ask.data.jldata ?? '')
      .split('-')
      .slice(1)
      .join('-')
    const bought = lineFrom({ proid, ggid, jltitle })
    return [{ ...bought, ...ownerOf(ask), bid: bought.dish.bid, id: 0, num: num || 1 }]
  }
  const ids = named.map(([, , , id]) => id)
  if (ids.every((id) => ordered.has(id))) return []
  const { id: mid } = memberOf(ask)
  const waiting = tableOf(ask)
    ? cartOf(ask)
    : lines.rows.filter((one) => one.mid === mid && ids.includes(one.id))
  return waiting.length ? waiting : refuse('购物车已清空，请重新点餐')
}

/** The same for an order, which takes what was seen and nothing else. */
export function seenDishes(ask: Ask): DishLine[] {
  const chosen = chosenDishes(ask)
  const seen = namedIn(ask)
  const isSeen = (line: DishLine) => seen.some(([, , num = 1, id = 0]) => line.id === id && line.num === num)
  if (chosen.length && !(chosen.length === seen.length && chosen.every(isSeen)))
    refuse('菜品有变化，请核对后再提交')
  return chosen
}

/** Takes dishes out of their cart, to be ordered; none can be ordered twice. */
export function takeOut(chosen: DishLine[]): Fields[] {
  const waiting = chosen.filter(({ id }) => id)
  for (const { id } of waiting) ordered.add(id)
  removeLines(waiting)
  return chosen.map(orderedDish)
}

const sum = (prices: number[]) => prices.reduce((all, price) => all + price, 0)

/** What the add-ons of one portion cost. */
export const addOnPrice = ({ dish, ticked, counted }: DishLine) =>
  sum([
    ...ticked.map((title) => dish.ticked![title]),
    ...Object.entries(counted).map(([title, num]) => dish.counted![title] * num),
  ])

/** What the choice within a set meal costs more. */
export const mealPrice = ({ dish, meal }: DishLine) =>
  sum(Object.entries(meal).map(([title, name]) => dish.meal?.[title]?.[name] ?? 0))

/** One portion without its add-ons. */
export const dishPrice = (line: DishLine) => line.spec.price + mealPrice(line)

/** All lines together. */
export const totalOf = (chosen: DishLine[]) =>
  sum(chosen.map((line) => (dishPrice(line) + addOnPrice(line)) * line.num))

/** ",加蛋" for each of the ticked add-ons, "煎蛋×2" for the others. */
export const tickedTitle = ({ ticked }: DishLine) => ticked.map((title) => `,${title}`).join('')
export const countedTitle = ({ counted }: DishLine) =>
  Object.entries(counted)
    .map(([title, num]) => `${title}×${num}`)
    .join(',')

/** As a shared table and the checkouts show it. */
export function chosenDish(line: DishLine): ChosenDish {
  const { dish, spec, num } = line
  return {
    product: {
      id: dish.id,
      name: dish.name,
      pic: `/upload/${dish.pic}`,
      product_type: dish.byWeight ? 1 : dish.meal ? 2 : 0,
    },
    guige: { name: spec.name, ggtext: Object.values(line.meal), sell_price: dishPrice(line).toFixed(2) },
    jldata: {
      jltitle: tickedTitle(line),
      njltitle: countedTitle(line),
      jlprice: addOnPrice(line).toFixed(2),
    },
    num,
  }
}

/** As a line of an order. */
export function orderedDish(line: DishLine): Fields {
  const { product, guige, num } = chosenDish(line)
  const counted = countedTitle(line)
  return {
    proid: product.id,
    ggid: line.spec.id,
    name: product.name,
    pic: product.pic,
    product_type: product.product_type,
    ggname: guige.name,
    ggtext: guige.ggtext,
    sell_price: guige.sell_price,
    jltitle: tickedTitle(line) + (counted && `,${counted}`),
    jlprice: addOnPrice(line).toFixed(2),
    num,
    ...promisedByDish(line.dish),
  }
}
