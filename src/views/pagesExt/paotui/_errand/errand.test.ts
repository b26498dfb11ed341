/*
 * Follows an errand from its two places through faults, price and pickup time to the body that is
 * sent. `between` makes a complete errand with both ends given, so each case varies only the end
 * or field in question.
 */
import { expect, it } from 'vitest'
import { atOnce, faultOf, orderOf, pickupTime, priceKeys, timeWords, type Errand } from './errand'
import { noPlace, type ErrandPlace } from './places'

const home = { ...noPlace, id: 3, name: '林晓夏', latitude: '30.25', longitude: 120.16 }
/**
 * Only a point: the id stays 0, which is enough for a price but not for sending the errand.
 */
const point = { ...noPlace, area: '湖滨街道', latitude: 30.2, longitude: 120.2 }

const between = (take: ErrandPlace, send: ErrandPlace, more: Partial<Errand> = {}): Errand => ({
  btntype: 1,
  take,
  send,
  time: atOnce,
  name: '',
  pic: '',
  weight: '1',
  tip_fee: '',
  remark: '',
  ...more,
})

// The pickup end is checked first, then the delivery end, then the weight.
it.each([
  [between(point, home), '请完善取件地址'],
  [between(home, noPlace), '请完善收件地址'],
  // The ends keep their names whoever the customer is.
  [between(home, point, { btntype: 2 }), '请完善收件地址'],
  [between(home, { ...home, latitude: '' }), '请完善收件地址'],
  [between(home, home, { weight: '' }), '请填写物品重量'],
  [between(home, home), false],
])('tells which end is incomplete', (errand, fault) => {
  expect(faultOf(errand)).toBe(fault)
})

// The coordinates pass through as they came, text or number, while the empty tip becomes 0.
it('has a price as soon as both points are known', () => {
  expect(priceKeys(between(home, noPlace))).toBeUndefined()
  expect(priceKeys(between(home, point))).toMatchObject({
    take_latitude: '30.25',
    send_latitude: 30.2,
    tip_fee: 0,
  })
})

// "立即取件" in the hour or the minute empties all three parts, even when a day stands beside it.
it.each([
  [['今天', '立即取件', '00'], atOnce, '立即取件'],
  [['明天', '09', '立即取件'], atOnce, '立即取件'],
  [['明天', '09', '30'], { dayVal: '明天', hourVal: '09', minuteVal: '30' }, '明天 09:30'],
])('reads %j from the wheels', (words, time, shown) => {
  expect(pickupTime(words)).toEqual(time)
  expect(timeWords(time)).toBe(shown)
})

it('sends each end under its name', () => {
  const sent = orderOf(between(home, { ...point, id: 4 }, { tip_fee: '5' }))
  expect(sent).toMatchObject({
    take_id: 3,
    take_name: '林晓夏',
    send_id: 4,
    send_area: '湖滨街道',
    tip_fee: 5,
    hourVal: '',
  })
  // The places are spread into prefixed fields, so the nested object itself must not go along.
  expect(sent).not.toHaveProperty('take')
})
