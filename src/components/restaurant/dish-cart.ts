import { same, toList, toNumber } from '@/app'
import { parseJSON } from '@/app/checks'
import type { DishLine, DishWay } from '@/records/dish'

const listOf = <T>(value: T[] | string | undefined): T[] =>
  toList(typeof value === 'string' ? parseJSON<T[]>(value) : value)

const unitsOf = ({ jldata }: DishWay) => listOf(jldata).filter(({ num }) => toNumber(num) > 0)

/** The same text for portions that are alike, however the server or the dish dialog words them. */
export function wayText(way: DishWay): string {
  const { proid, ggid, jltitle = '', package_data } = way
  return [
    proid,
    ggid,
    jltitle,
    unitsOf(way).map(({ title, num }) => `${title}${num}`),
    listOf(package_data).map(({ name }) => name),
  ].join('|')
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
export const prodataOf = (lines: DishLine[]) =>
  lines.map(({ proid, ggid, num, id }) => [proid, ggid, num, id].join()).join('-')
