import type { ChosenDish } from '@/records/dish'
import { memberOf, oneOf, refuse, type Ask, type Fields } from '../ask'
import { ofAll } from '../records'
import { askedDish, promisedByDish, specsOfDish, stockOfDish, type DishSpec } from './dish'
import type { Dish } from './dishes'
import { tableOf } from './tables'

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
  const table = tableOf(ask)
  const mid = table?.pindan_status ? 0 : memberOf(ask).id
  return { mid, tableid: table?.id ?? 0, bid: table?.bid ?? (Number(ask.data.bid) || 0) }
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

/** What waits at a table goes along with its guests. */
export function moveCarts(from: number, to: number) {
  for (const line of lines.rows) if (line.tableid === from) line.tableid = to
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

/**
 * The dishes that the link of a checkout names, joined by "-": lines of a cart that are still there ("dish,spec,num,
 * line"), or one that is bought at once ("dish,spec,num"), whose add-ons stand in `jldata` ("price-titles").
 */
export function chosenDishes(ask: Ask): DishLine[] {
  const member = memberOf(ask)
  const { prodata = '', jldata = '' } = ask.data
  return String(prodata)
    .split('-')
    .filter(Boolean)
    .flatMap((part) => {
      const [proid, ggid, num, id] = part.split(',')
      if (id) return lines.rows.filter((line) => line.id === Number(id) && [0, member.id].includes(line.mid))
      const jltitle = String(jldata).split('-').slice(1).join('-')
      const line = lineFrom({ proid, ggid, jltitle })
      return [{ ...line, ...ownerOf(ask), bid: line.dish.bid, id: 0, num: Number(num) || 1 }]
    })
}

/** Takes the chosen dishes out of their cart, to be ordered; none can be ordered twice. */
export function takeOut(ask: Ask): DishLine[] {
  const taken = chosenDishes(ask)
  if (!taken.length) refuse('小伙伴已提交订单')
  removeLines(taken.filter(({ id }) => id))
  return taken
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
