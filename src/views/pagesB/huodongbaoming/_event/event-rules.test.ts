import { expect, it } from 'vitest'
import { eventState, paidOf, priceOf } from './event-rules'

it.each([
  [0, 30, '30积分/人', '30 积分'],
  ['20.00', '0', '￥20.00', '￥20.00'],
  [20, 30, '30积分+20元', '￥20 + 30'],
  ['0.00', 0, '', ''],
])('money %s and points %s cost "%s" and are paid as "%s"', (money, points, price, paid) => {
  expect(priceOf({ sell_price: money, score_price: points })).toBe(price)
  expect(paidOf({ id: 1, bid: 0, ordernum: '', status: 1, totalprice: money, totalscore: points })).toBe(paid)
})

it.each([
  [{ isstart: 1, isend: 1, isapply: 2 }, '报名已结束'],
  [{ isstart: 0, isend: 0, isapply: 0 }, '报名未开始'],
  [{ isstart: 1, isend: 0, isapply: '1' }, '已报名'],
  [{ isstart: '1', isend: '0', isapply: '0' }, '报名进行中'],
])('%o is "%s"', (event, word) => {
  expect(eventState({ id: 1, name: '', pic: '', sell_price: 0, score_price: 0, ...event }).word).toBe(word)
})
