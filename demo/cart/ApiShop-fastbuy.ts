/*
 * Serves quick ordering: a merchant's goods by category beside the part of the member's cart that
 * belongs to that merchant. fastbuy builds both, fastbuy2 adds details of the merchant, and
 * cartclear empties that part. The mini cart and the clearing both go through linesOf, so they
 * cover the same lines.
 */
import type { QuickCategory } from '@/records/mini-cart'
import type { AnswerOf, Ask, Fields } from '../ask'
import { carts } from './cart'
import { categoryTree, isIn } from '../goods/catalogue'
import { goods } from '../goods/goods'
import { merchantRow } from '../merchants/merchant-rows'
import { productRow } from '../goods/product'
import { merchants, sellerOf } from '../merchants/merchants'
import { specsOf, specWith } from '../goods/specs'

export function fastbuy(ask: Ask): AnswerOf<'ApiShop/fastbuy'> {
  // A missing bid becomes 0, which is matched like any other merchant and does not mean all of
  // them.
  const bid = Number(ask.data.bid) || 0
  return { status: 1, data: categoriesOf(bid), cartList: miniCartOf(ask, bid) }
}

export function fastbuy2(ask: Ask): AnswerOf<'ApiShop/fastbuy2'> {
  const bid = Number(ask.data.bid) || 0
  // For a bid not in the list, 0 included unless it is there, business falls back to seller 0 and
  // paylist stays empty.
  const merchant = merchants.find(({ id }) => id === bid)
  return {
    ...fastbuy(ask),
    bid,
    business: merchant ? merchantRow(merchant) : sellerOf(0),
    menuList: [
      { st: 0, name: '点单' },
      { st: 2, name: '评价' },
      { st: 1, name: '商家' },
    ],
    paylist: merchant ? [{ id: bid * 10 + 1, name: '到店茶位 ￥18' }] : [],
  }
}

export function cartclear(ask: Ask) {
  // linesOf filters into a new array, so removing lines from the cart does not disturb the loop.
  for (const { id } of linesOf(ask, Number(ask.data.bid) || 0)) carts.of(ask).remove(id)
  return { status: 1, msg: '已清空' }
}

/** The categories at the top with the merchant's goods. */
function categoriesOf(bid: number): QuickCategory[] {
  const own = goods.filter((good) => good.bid === bid)
  return categoryTree(bid, 1)
    .map((category) => ({ ...category, prolist: own.filter((good) => isIn(good, category.id)) }))
    .filter(({ prolist }) => prolist.length)
    .map((category) => ({
      ...category,
      prolist: category.prolist.map((good) => {
        // Only a good with a single specification carries its ggid; with more, the choice is still
        // open.
        const specs = specsOf(good)
        return { ...productRow(good), ...(specs.length === 1 && { ggid: specs[0].id }) }
      }),
    }))
}

/**
 * A line does not store its merchant, so it is taken from the good behind the spec. A ggid without
 * a spec would throw here.
 */
const linesOf = (ask: Ask, bid: number) =>
  carts.of(ask).rows.filter(({ ggid }) => specWith(ggid)!.good.bid === bid)

function miniCartOf(ask: Ask, bid: number): Fields {
  const list = linesOf(ask, bid).map(({ proid, ggid, num }) => {
    const { good, name, price } = specWith(ggid)!
    return { proid, ggid, num, name: good.name, ggname: name, sell_price: price.toFixed(2) }
  })
  // Adds up prices already rounded to two decimals, so the total fits the rows: 2 at 168.50 make
  // 337.00.
  const total = list.reduce((sum, { num, sell_price }) => sum + num * Number(sell_price), 0)
  return { list, totalprice: total.toFixed(2) }
}
