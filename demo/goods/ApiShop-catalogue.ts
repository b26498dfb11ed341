/*
 * Answers the category pages and the product list with its filters. The category endpoints are one
 * tree cut to different depths, built by `treeOf` for the merchant in `bid`, while the list itself
 * comes from `searchGoods`.
 */
import { pageOf, type AnswerOf, type Ask } from '../ask'
import { categoryTree, groups, pageCategories, paramsOf, searchGoods } from './catalogue'
import { productRow } from './product'

/**
 * A missing or unreadable `bid` counts as 0, which stands for the operator's own categories.
 */
const treeOf = ({ data }: Ask, levels: number) => categoryTree(Number(data.bid) || 0, levels)

export function classify(ask: Ask) {
  return { status: 1, data: treeOf(ask, 2) }
}

export function classify2(ask: Ask): AnswerOf<'ApiShop/classify2'> {
  return { status: 1, data: treeOf(ask, 3) }
}

export function getCategoryByPage(ask: Ask) {
  // Page 1 keeps categories 1 and 2; a page without an entry keeps the whole tree.
  const wanted = pageCategories[ask.data.id]
  return { status: 1, data: treeOf(ask, 2).filter(({ id }) => !wanted || wanted.includes(Number(id))) }
}

const banners: Record<number, string> = {
  1: 'banner-home.svg',
  3: 'banner-tea.svg',
  4: 'banner-camp.svg',
  5: 'banner-desk.svg',
}

export function category2(ask: Ask): AnswerOf<'ApiShop/category2'> {
  const data = treeOf(ask, 2)
  // `categoryTree` builds new objects on each call, so setting a banner here doesn't reach the
  // stored categories.
  for (const category of data) {
    const banner = banners[Number(category.id)]
    category.banner = banner ? `/upload/${banner}` : ''
  }
  return { status: 1, data }
}

export function category3(ask: Ask) {
  return { status: 1, data: treeOf(ask, 1) }
}

/**
 * Begins below the given category instead of at the top. A missing id becomes NaN, which equals no
 * `pid`, so the list is empty.
 */
export function getdownclist3({ data }: Ask) {
  return { status: 1, data: categoryTree(Number(data.bid) || 0, 2, Number(data.id)) }
}

/** What a product list offers to narrow it down by. */
export function prolist(ask: Ask): AnswerOf<'ApiShop/prolist'> {
  const tree = treeOf(ask, 1)
  // A merchant's categories go into `clist2` and the operator's into `clist`; the other one stays
  // empty.
  const merchant = Number(ask.data.bid) > 0
  return {
    status: 1,
    clist: merchant ? [] : tree,
    clist2: merchant ? tree : [],
    glist: groups.map(({ id, name }) => ({ id, name })),
    topshowcategory: ask.data.cid || merchant ? 0 : 1,
    set: { group_multi_select: 1 },
    list_sort_show: ['sales', 'sell_price'],
    needlocation: 0,
  }
}

export function getparamlist({ data }: Ask): AnswerOf<'ApiShop/getparamlist'> {
  return { status: 1, data: paramsOf(data.cid) }
}

export function getprolist(ask: Ask): AnswerOf<'ApiShop/getprolist'> {
  const { data, session } = ask
  // Staff who order for somebody sell what is their own.
  const bid = data.order_add_mobile ? Number(data.bid) || (session.staff?.bid ?? 0) : undefined
  // Undefined means no limit, but 0 is a real value that limits the list to the operator's goods,
  // hence the comparison with undefined.
  const found = searchGoods(data).filter((good) => bid === undefined || good.bid === bid)
  return {
    status: 1,
    data: pageOf(found, ask).map(productRow),
    shopset: { hide_sales: 0, hide_stock: 0, classify_show_stock: 1 },
  }
}
