import { parseJSON } from '@/app/checks'
import { same, toList, toNumber } from '@/app/values'
import type { DishCart, DishLine, DishWay } from '@/records/dish'

/** A change that the server's cart doesn't show yet; `sent` once the server has taken it. */
export interface CartChange {
  line: DishLine
  num: number
  sent: boolean
}

const listOf = <T>(value: T[] | string | undefined): T[] =>
  toList(typeof value === 'string' ? parseJSON<T[]>(value) : value)

const unitsOf = ({ jldata }: DishWay) => listOf(jldata).filter(({ num }) => toNumber(num) > 0)

/** The same text for portions that are alike, however the server or the dish dialog words them. */
function wayText(way: DishWay): string {
  const { proid, ggid, jltitle = '', package_data } = way
  return [
    proid,
    ggid,
    jltitle,
    unitsOf(way).map(({ title, num }) => `${title}${num}`),
    listOf(package_data).map(({ name }) => name),
  ].join('|')
}

export const isAlike = (a: DishWay, b: DishWay) => wayText(a) === wayText(b)

/** The cart as the guest means it to be: what the server holds with the changes on their way. */
export function linesWith(cart: DishCart | undefined, changes: CartChange[]): DishLine[] {
  const lines = toList(cart?.list).map((line) => ({ ...line, num: toNumber(line.num) }))
  for (const { line, num } of changes) {
    const known = lines.find((other) => isAlike(other, line))
    if (known) known.num += num
    else lines.push({ ...line, num })
  }
  return lines.filter(({ num }) => num > 0)
}

/** How many portions of a dish there are. */
export function portionsOf(lines: DishLine[], proid: unknown): number {
  return lines.filter((line) => same(line.proid, proid)).reduce((sum, { num }) => sum + toNumber(num), 0)
}

const hasAddOns = (line: DishLine) => toNumber(line.havejl) > 0 || !!line.jltitle || unitsOf(line).length > 0

/** The one line of a dish that "-" on the menu can mean; nothing when the guest has to choose. */
export function onlyLine(lines: DishLine[], proid: unknown): DishLine | undefined {
  const own = lines.filter((line) => same(line.proid, proid))
  return own.length > 1 || own.some(hasAddOns) ? undefined : own[0]
}

/** What `addcart` takes for `num` more of a dish. */
export function cartEntry(line: DishWay, num: number) {
  const { proid, ggid, jlprice = '', jltitle = '', jldata, package_data, add_price = '' } = line
  const meal = listOf(package_data)
  return {
    proid,
    ggid,
    num,
    jlprice,
    jltitle,
    jldata: listOf(jldata),
    package_data: meal.length ? meal : '',
    add_price,
  }
}

/** All lines as the checkouts take them. */
export function prodataOf(cart: DishCart | undefined): string {
  return toList(cart?.list)
    .map(({ proid, ggid, num, id }) => [proid, ggid, num, id].join())
    .join('-')
}
