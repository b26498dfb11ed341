/*
 * Checks how a stay's price is split among balance, points, coupon, fees and deposit. Each case
 * lays a few changes over the same answer and choice, and `stayPrices` takes the balance off
 * first, then points, then the coupon. Expected amounts are in cents, except `balance.used`, which
 * is in the balance's own unit.
 */
import { expect, it } from 'vitest'
import { stayPrices, type PriceChoice, type StayAnswer } from './stay-prices'

/**
 * Percent of a night that the balance pays: 80 for the first room, 50 for the second and any
 * further one.
 */
const tiers = [{ dikou_bl: 80 }, { dikou_bl: '50' }]
const night = { sell_price: '100.00', daymoney: 100 }

/** Three nights for 300. */
const answerOf = ({ hotel, room, ...its }: Partial<StayAnswer> = {}): StayAnswer => ({
  room: { id: 1, name: '', ...room },
  hotel: { name: '', money_dikou_type: 0, ...hotel },
  roomprices: [night, night, night],
  totalroomprice: '300.00',
  userinfo: { money: 5000, scoredk_money: '500.00' },
  ...its,
})
const choice: PriceChoice = { rooms: 1, nights: 3, moneydec: true, usescore: false }
/**
 * Changes the balance alone; the default of 5000 is more than any case here needs.
 */
const money = (amount: number) => ({ userinfo: { money: amount, scoredk_money: 500 } })
const byUnit = { name: '', money_dikou_type: '1' }
const coupon = { id: 1, name: '', type: 1, money: 20 }

// Three rooms at 30000 each make 90000, of which the tiers pay 24000 + 15000 + 15000 = 54000. By
// nights with 220 units, the first room takes 80 + 80 and stops, as a third 80 would make 240; the
// second still takes 50, which gives 210. Points limited to 50 percent of 30000 pay 15000, and the
// coupon's 2000 leaves 13000.
it.each<[string, Partial<StayAnswer>, Partial<PriceChoice>, object]>([
  ['the last tier holds for all further rooms', { dikoutext: tiers }, { rooms: 3 }, { byBalance: 54000, left: 36000 }],
  ['no more than the balance', { dikoutext: tiers, ...money(50.5) }, { rooms: 2 }, { balance: { worth: 5050, used: 50.5 } }],
  [
    'a balance by nights: each room as far as it goes',
    { dikoutext: tiers, hotel: byUnit, ...money(220) },
    { rooms: 2 },
    { balance: { worth: 21000, used: 210 } },
  ],
  ['a balance that is just enough', { dikoutext: [{ dikou_bl: 55 }], hotel: byUnit, ...money(55) }, { nights: 1 }, { balance: { worth: 5500, used: 55 } }],
  ['the balance is off, and still told', { dikoutext: tiers }, { moneydec: false }, { byBalance: 0, balance: { worth: 24000, used: 240 }, left: 30000 }],
  ['the balance pays all', { dikoutext: [{ dikou_bl: 100 }] }, { usescore: true, coupon }, { isCovered: true, points: 0, coupon: 0, total: 0 }],
  ['points up to their share', { userinfo: { scoredk_money: 500, scoredkmaxpercent: 50 } }, { usescore: true, coupon }, { points: 15000, coupon: 2000, left: 13000 }],
  ['points up to a sum', { userinfo: { scoredk_money: 30, scoremaxtype: 1, scoredkmaxmoney: 5 } }, { usescore: true }, { points: 500, left: 29500 }],
  ['points without a share never pay more than is due', {}, { usescore: true, coupon }, { points: 30000, coupon: 0, left: 0 }],
  ['a coupon for freight', {}, { coupon: { ...coupon, type: '4' } }, { coupon: 0 }],
  ['a fee for each room and night', { room: { id: 1, name: '', isservice_money: 1, service_money: 8 } }, { rooms: 2 }, { service: 4800, total: 64800 }],
  ['a deposit for each room', { room: { id: 1, name: '', isyajin: 1, yajin_money: 100 } }, { rooms: 2 }, { deposit: 20000 }],
  ["the hotel's deposit, once", { room: { id: 1, name: '', isyajin: 0 }, hotel: { name: '', isyajin: 2, yajin_money: 90 } }, { rooms: 2 }, { deposit: 9000 }],
  ['a room without a deposit', { room: { id: 1, name: '', isyajin: -1 }, hotel: { name: '', isyajin: 2, yajin_money: 90 } }, {}, { deposit: 0 }],
  ['a deposit that has been paid', { yjcount: 1, hotel: { name: '', isyajin: 1, yajin_money: 90 } }, {}, { deposit: 0 }],
])('%s', (_, its, chosen, amounts) => {
  // Only the amounts that a case names are compared, so each row can leave out the rest.
  expect(stayPrices(answerOf(its), { ...choice, ...chosen })).toMatchObject(amounts)
}) // prettier-ignore
