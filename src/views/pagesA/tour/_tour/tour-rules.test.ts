/*
 * Checks the state and the buttons of tour orders, and what a code leaves to pay.
 */
import { expect, it } from 'vitest'
import { newLineChoice } from '@/components/checkout/line-checkout/line-choice'
import { tourDeeds, tourPrices, tourState } from './tour-rules'

// A total of '0.00' counts as free and offers no refund. A refund status of 1 changes the word and
// hides the button, while 3 offers it again.
it.each<[state: string, its: object, deeds: string[]]>([
  ['待付款', { status: 0 }, ['close', 'pay']],
  ['待参加', { status: '1', hexiao_qr: '/qr' }, ['refund', 'code']],
  ['待参加', { status: 1, totalprice: '0.00' }, []],
  ['退款审核中', { status: 1, refund_status: '1' }, []],
  ['待参加', { status: 1, refund_status: 3 }, ['refund']],
  ['已完成', { status: 3 }, ['remove']],
  ['已关闭', { status: 4, refund_status: 2 }, ['remove']],
])('%s: %o', (state, its, deeds) => {
  const order = { id: 1, bid: 0, ordernum: '', status: 0, totalprice: '98.00', ...its }
  expect(tourState(order)).toBe(state)
  expect(tourDeeds(order).filter(Boolean)).toEqual(deeds)
})

// Goods of 9800 and freight of 500 make 10300. 20.50 off leaves 7750 + 500 = 8250, and 200 off
// takes the goods to 0 but spares the freight.
it.each([
  ['', 10300],
  ['0', 10300],
  ['20.50', 8250],
  [200, 500],
])('a code worth "%s" leaves %i cents', (reduction, total) => {
  const answer = {
    product: { id: 1, name: '', pic: '' },
    product_price: '98.00',
    freightList: [{ id: 1, name: '', pstype: 1, freight_price: 5 }],
  }
  expect(tourPrices(answer, newLineChoice(), reduction).total).toBe(total)
})
