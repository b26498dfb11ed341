/*
 * Checks the price of an event in money and points, and the word for its signing up.
 */
import { expect, it } from 'vitest'
import { eventState, priceOf } from './event-rules'

it.each([
  [0, 30, '30积分/人'],
  ['20.00', '0', '￥20.00'],
  [20, 30, '30积分+20元'],
  ['0.00', 0, ''],
])('money %s and points %s cost "%s"', (money, points, price) =>
  expect(priceOf({ sell_price: money, score_price: points })).toBe(price),
)

// The end outweighs the rest: the first event has ended, so having signed up for it no longer
// shows.
it.each([
  [{ isstart: 1, isend: 1, isapply: 2 }, '报名已结束'],
  [{ isstart: 0, isend: 0, isapply: 0 }, '报名未开始'],
  [{ isstart: 1, isend: 0, isapply: '1' }, '已报名'],
  [{ isstart: '1', isend: '0', isapply: '0' }, '报名进行中'],
])('%o is "%s"', (event, word) => {
  expect(eventState({ id: 1, name: '', pic: '', sell_price: 0, score_price: 0, ...event }).word).toBe(word)
})
