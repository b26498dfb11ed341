/*
 * Checks the buttons, the refund tab and the amounts of orders paid with points, each against the
 * operator's setting for refunds where that matters.
 */
import { expect, it } from 'vitest'
import { amountsOf, detailDeeds, listDeeds, pointsTabs, type PointsOrderDetail } from './points-order-rules'

const order = (its: Partial<PointsOrderDetail>): PointsOrderDetail => ({
  id: 7,
  bid: 0,
  ordernum: '1',
  status: 0,
  ...its,
})

// The list and the page differ on purpose in these rows: only the page offers "code", it still
// tracks a finished order, and it puts "track" before "refund".
it.each<[Partial<PointsOrderDetail>, refunds: number, list: string, page: string]>([
  [{ status: '0' }, 1, 'detail close pay', 'close pay'],
  [{ status: 1, freight_type: 1 }, 1, 'detail refund', 'refund code'],
  [{ status: 1 }, 0, 'detail', ''],
  [{ status: 2, refund_status: 3 }, 1, 'detail refund track receive', 'track refund receive'],
  [{ status: 2, refund_status: 1, freight_type: 3 }, 1, 'detail receive', 'receive'],
  [{ status: 3 }, 1, 'detail remove', 'track remove'],
])('%j with refunds %j offers "%s" in its list, "%s" on its page', (its, show_refund, list, page) => {
  expect(listDeeds(order(its), { show_refund }).filter(Boolean).join(' ')).toBe(list)
  // The page finds the refund setting inside `scoreshopset`, the list directly in its answer.
  const answer = { detail: order(its), scoreshopset: { show_refund } }
  expect(detailDeeds(order(its), answer).filter(Boolean).join(' ')).toBe(page)
})

it('has a tab for refunds unless the operator takes nothing back', () => {
  // A missing setting counts as taking back; only 0 removes the tab with the key 10.
  expect([{}, { show_refund: '0' }].map((answer) => '10' in pointsTabs(answer))).toEqual([true, false])
})

it('tells points and money apart from the freight', () => {
  // The points belong to the goods, so they stand behind 9.90 and again behind the total of 17.90,
  // but not behind the freight.
  const its = { status: 1, totalmoney: '9.90', freight_price: '8.00', totalprice: '17.90', totalscore: 780 }
  expect(
    amountsOf(order({ ...its, refund_status: 1, refund_money: '0.00' })).map((row) => row.join(' ')),
  ).toEqual([
    '商品金额 ￥9.90 + 780积分',
    '运费 +￥8.00',
    '实付款 ￥17.90 + 780积分',
    '订单状态 已付款',
    '退款状态 审核中',
  ])
})
