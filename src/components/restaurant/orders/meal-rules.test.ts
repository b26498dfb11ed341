/*
 * Pins down which deeds, state words, dish lines and amounts a meal order gets. Cases start from
 * an unpaid order or a plain dish and override only the fields they are about; where the family
 * matters, table and takeaway are held against each other. Numbers and numeric strings are mixed
 * on purpose of coverage: both forms must lead to the same result.
 */
import { expect, it } from 'vitest'
import type { View } from '@/components/orders/line-orders/deeds'
import { named } from '@/components/orders/line-orders/named-for-test'
import { familyOf } from '@/components/restaurant/family'
import type { MealLine, MealRecord } from '@/records/meal'
import { dishLine, mealAmounts, mealDeeds, mealState, nextStep } from './meal-rules'

const dineIn = familyOf('restaurant/shop/orderlist')
const takeaway = familyOf('restaurant/takeaway/orderlist')

const order = (its: Partial<MealRecord>): MealRecord => ({ id: 7, bid: 4, ordernum: '1', status: 0, ...its })

const inCash = { paytypeid: '4' }

// Deeds known by a key appear under that key, the others under their text. So an unpaid table
// order with `is_topay` 0 shows 去付款, which only calls the waiter, where takeaway keeps `pay`. Cash
// takes `receive` away, and `freight_type` 1 or 3 takes 配送详情 away from takeaway.
it.each<[Partial<MealRecord>, atTable: string, takeaway: string]>([
  [{ status: '0', is_bar_table_order: '0', is_topay: 1 }, 'detail 加菜 pay', 'detail close pay'],
  [{ status: 0, is_bar_table_order: 1, is_topay: 0 }, 'detail 去付款', 'detail close pay'],
  [{ status: 1, refund_status: 0 }, 'detail', 'detail cancel'],
  [{ status: '12', refund_status: '3' }, 'detail refund', 'detail refund'],
  [{ status: 12, refund_status: 1 }, 'detail', 'detail'],
  [{ status: 2, refund_status: 0 }, 'detail refund receive', 'detail refund 配送详情 receive'],
  [{ status: 2, refund_status: 2, ...inCash }, 'detail', 'detail 配送详情'],
  [{ status: 2, refund_status: 2, freight_type: '3' }, 'detail receive', 'detail receive'],
  [{ status: 2, refund_status: 2, freight_type: 1 }, 'detail receive', 'detail receive'],
  [{ status: 3, iscommentdp: '0' }, 'detail 评价店铺', 'detail remove 配送详情 评价店铺'],
  [{ status: 3, iscommentdp: 1 }, 'detail', 'detail remove 配送详情'],
  [{ status: 4 }, 'detail', 'detail remove'],
])('%j offers "%s" at a table, "%s" for takeaway', (its, table, away) => {
  const offered = (family: typeof dineIn, view: View) => named(mealDeeds(family, order(its), view))
  expect(offered(dineIn, 'list')).toBe(table)
  expect(offered(takeaway, 'list')).toBe(away)
})

it('follows what is brought', () => {
  // `express_com` alone makes a table order something to follow; its Chinese name has to arrive
  // encoded in the link.
  const sent = order({ status: 2, express_com: '同城配送', express_no: 'PS1', express_type: 'express_wx' })
  const link = `/logistics?express_com=${encodeURIComponent('同城配送')}&express_no=PS1&type=express_wx`
  expect(mealDeeds(takeaway, sent, 'list')).toContainEqual({
    text: '配送详情',
    link: `/restaurant/takeaway${link}`,
  })
  // At a table the tracking link is offered in the detail view only, and under the family's own
  // folder.
  expect(mealDeeds(dineIn, sent, 'detail')).toContainEqual({
    text: '配送详情',
    link: `/restaurant/shop${link}`,
  })
})

it('shows the code of what is fetched on its own page', () => {
  // `refund_status` 1 keeps `refund` out of both views, which leaves the swap of `detail` for
  // `code` to be seen.
  const fetched = order({ status: 2, refund_status: 1, freight_type: 1, hexiao_qr: '/qr/1' })
  expect(named(mealDeeds(takeaway, fetched, 'list'))).toBe('detail receive')
  expect(named(mealDeeds(takeaway, fetched, 'detail'))).toBe('receive code')
})

it('tells who has paid in cash at the table', () => {
  // The same cash order reads differently because only a table family checks `paytypeid`; a status
  // outside the known ones gives "".
  const words = [dineIn, takeaway].map((family) => mealState(family, order({ status: 1, ...inCash })))
  expect(words).toEqual(['线下付款', '已付款'])
  expect(mealState(dineIn, order({ status: 9 }))).toBe('')
})

it.each<[typeof dineIn, Partial<MealRecord>, words: string]>([
  [dineIn, {}, '上菜中 正在为您上菜'],
  [dineIn, { express_com: '同城配送' }, '配送中 骑手正在为您配送'],
  [takeaway, {}, '配送中 骑手正在为您配送'],
  [takeaway, { freight_type: '1' }, '待取餐 餐品已备好，请到店取餐'],
])('a meal of %j that is ready, with %j, is %s', (family, its, words) => {
  // Status 2 is the one state in which both functions draw on `wayOf`: the first takes its short
  // word, the second its sentence.
  const ready = order({ status: 2, ...its })
  expect(`${mealState(family, ready)} ${nextStep(family, ready)}`).toBe(words)
})

const dish = { id: 1, proid: 2, ggid: 3, name: '鱼', pic: '', sell_price: '12.5', num: 2 }

// The add-on is summed into the price, 12.5 + 3 = 15.50, and its title joined to the name. At a
// table an empty `ggname` drops that title too, hence the leading space in the third row, and
// `product_type` 1 is priced by 斤 there only.
it.each<[Partial<MealLine>, atTable: string, takeaway: string]>([
  [{ ggname: '大份', jltitle: ',加蛋', jlprice: 3 }, '大份,加蛋 15.50 2', '大份,加蛋 15.50 2'],
  [{ ggname: '大份', jlprice: '0.00' }, '大份 12.50 2', '大份 12.50 2'],
  [{ ggname: '', jltitle: ',加蛋', product_type: 1 }, ' 12.50/斤 2斤', ',加蛋 12.50 2'],
  [{ ggtext: ['焖肉', '橙汁'], product_type: 2 }, '焖肉+橙汁 12.50 2', '焖肉+橙汁 12.50 2'],
])('%j is told as "%s" at a table, "%s" for takeaway', (its, table, away) => {
  const told = [dineIn, takeaway].map((family) => {
    const { ggtext, ggname, sell_price, num } = dishLine(family, { ...dish, ...its })
    return `${[...(ggtext || []), ggname].filter(Boolean).join('+')} ${sell_price} ${num}`
  })
  expect(told).toEqual([table, away])
})

it('tells what an order costs without what it is free of', () => {
  const its = {
    product_price: '60.00',
    tea_fee: '6.00',
    pack_fee: '0.00',
    cuxiao_money: '-5.5',
    totalprice: '60.50',
    refund_status: 1,
    refund_money: '10.00',
    refund_reason: '太咸',
  }
  // Signed rows vanish unless above 0, so the pack fee of 0.00 is missing. The promotion of -5.5
  // turns into a minus sign and 5.50.
  expect(mealAmounts(order(its)).map((row) => row.join(' '))).toEqual([
    '菜品金额 ￥60.00',
    '茶位费 +￥6.00',
    '促销活动 -￥5.50',
    '实付款 ￥60.50',
    '退款状态 退款中￥10.00',
    '退款原因 太咸',
  ])
})
