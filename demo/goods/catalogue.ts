import type { Category as CategoryNode } from '@/records/category'
import type { ParamFilter } from '@/records/product-filter'
import { refuse, type Fields } from '../ask'
import { couponWith, isForAll } from '../coupons/coupons'
import { namesGood } from '../coupons/reach'
import { categories, goods, type Category, type Good } from './goods'

/** The operator's own categories, and those of each merchant, which begin with what its goods stand under. */
const arranged = new Map<number, Category[]>()

export function isIn({ cid, bid }: Pick<Good, 'cid' | 'bid'>, wanted: unknown): boolean {
  if (cid === Number(wanted)) return true
  const pid = (arranged.get(bid) ?? categories).find(({ id }) => id === cid)?.pid
  return !!pid && isIn({ cid: pid, bid }, wanted)
}

export function categoriesOf(bid: number): Category[] {
  const begin = () =>
    categories.filter(({ id }) => !bid || goods.some((good) => good.bid === bid && isIn(good, id)))
  if (!arranged.has(bid)) arranged.set(bid, structuredClone(begin()))
  return arranged.get(bid)!
}

const bySort = (a: Category, b: Category) => (a.sort ?? 0) - (b.sort ?? 0)

/** The categories below `pid`, so many levels deep. */
export function categoryTree(bid: number, levels: number, pid = 0): CategoryNode[] {
  return categoriesOf(bid)
    .filter((category) => category.pid === pid && !category.isHidden)
    .sort(bySort)
    .map(({ id, name, pic }) => ({
      id,
      name,
      pic: pic && `/upload/${pic}`,
      child: levels > 1 ? categoryTree(bid, levels - 1, id) : [],
    }))
}

/** Each category with those below it, how deep it stands and below what, as the staff see them. */
export function categoryRows(bid: number, pid = 0, deep = 0, above = ''): Fields[] {
  return categoriesOf(bid)
    .filter((category) => category.pid === pid)
    .sort(bySort)
    .flatMap(({ id, name, pic, sort = 0, isHidden }) => [
      {
        id,
        parentid: pid,
        name,
        deep,
        path: above + name,
        pic: pic && `/upload/${pic}`,
        sort,
        status: isHidden ? 0 : 1,
      },
      ...categoryRows(bid, id, deep + 1, `${above}${name} / `),
    ])
}

/** Such a row as one of a list to choose from. */
export const choice = ({ id, path }: Fields) => ({ id, name: path })

/** Goods that the operator has put together across the categories. */
export const groups: { id: number; name: string; has(good: Good): boolean }[] = [
  { id: 1, name: '大家都在买', has: ({ sales }) => sales > 3000 },
  { id: 2, name: '限时好价', has: ({ price, market }) => market > price * 1.35 },
  { id: 3, name: '新上架', has: ({ id }) => id % 6 === 0 },
]

/** What goods can be narrowed down by: each value with the ids of its goods. */
const params: { key: string; name: string; values: Record<string, number[]> }[] = [
  {
    key: 'material',
    name: '材质',
    values: {
      陶瓷: [1, 9, 14, 19],
      金属: [12, 13, 16, 30, 39, 42],
      木竹: [5, 15, 37, 41],
      布艺: [2, 3, 4, 10, 32, 36],
    },
  },
  {
    key: 'use',
    name: '适合',
    values: { 送朋友: [1, 7, 9, 17, 18, 19, 24, 35, 41], 自己用: [2, 10, 13, 15, 20, 22, 26, 30, 36, 39] },
  },
]

/** The parameters that goods of the category have. */
export function paramsOf(cid: unknown): ParamFilter[] {
  const inside = new Set(goods.filter((good) => !Number(cid) || isIn(good, cid)).map(({ id }) => id))
  return params
    .map(({ key, name, values }) => ({
      key,
      name,
      values: Object.keys(values).filter((value) => values[value].some((id) => inside.has(id))),
    }))
    .filter(({ values }) => values.length)
}

function hasParams({ id }: Good, wanted: Record<string, string>): boolean {
  return params.every(({ key, values }) => !wanted[key] || values[wanted[key]]?.includes(id))
}

/** What is known of one good: "材质" → "陶瓷". */
export function paramsOfGood({ id }: Good): Record<string, string> {
  const known = params.map(({ name, values }) => [
    name,
    Object.keys(values).filter((value) => values[value].includes(id)),
  ])
  return Object.fromEntries(
    known.filter(([, found]) => found.length).map(([name, found]) => [name, String(found)]),
  )
}

/** Pages of the designer with categories of their own; another one shows all. */
export const pageCategories: Record<string, number[]> = { 1: [1, 2], 2: [3, 4, 5] }

/** What a list asks for, in its order. */
export function searchGoods(wanted: Fields): Good[] {
  return goods.filter((good) => isWanted(good, wanted)).sort(sorter(wanted.field, wanted.order))
}

export function isWanted(good: Good, wanted: Fields): boolean {
  const words = String(wanted.keyword ?? '').split(/\s+/)
  const said = `${good.name}${good.sellpoint} ${good.words ?? ''}`.toLowerCase()
  const group = [wanted.gid ?? []].flat().map(Number).filter(Boolean)
  const category = Number(wanted.cid2) || Number(wanted.cid)
  const page = pageCategories[wanted.pageid]
  return (
    words.every((word) => said.includes(word.toLowerCase())) &&
    (!Number(wanted.bid) || good.bid === Number(wanted.bid)) &&
    (!category || isIn(good, category)) &&
    (!page || page.some((id) => isIn(good, id))) &&
    (!group.length || groups.some(({ id, has }) => group.includes(id) && has(good))) &&
    (!Number(wanted.cpid) || isFor(good, couponWith(wanted.cpid))) &&
    hasParams(good, wanted.proparams ?? {})
  )
}

/** A coupon is for the goods of who offers it, or for some of them. */
function isFor(good: Good, coupon: ReturnType<typeof couponWith>): boolean {
  return !!coupon && good.bid === coupon.bid && (isForAll(coupon) || namesGood(good)(coupon))
}

function sorter(field: string, order: string): (a: Good, b: Good) => number {
  if (field && !['sort', 'sales', 'sell_price'].includes(field)) refuse('不支持的排序')
  const key = field === 'sell_price' ? 'price' : 'sales'
  if (!field || field === 'sort') return (a, b) => a.id - b.id
  return (a, b) => (order === 'asc' ? a[key] - b[key] : b[key] - a[key])
}
