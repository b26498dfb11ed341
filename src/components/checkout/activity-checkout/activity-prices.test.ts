/*
 * Runs `activityPrices` over made-up checkout answers and compares the total, then checks the
 * dollar amount and the cases in which `pointsOf` gives nothing. An answer starts from goods of 81
 * yuan and freight of 10, so 91.00 is the sum before a row's own fields change it. Those fields go
 * through `answerOf`, and the choice is a fresh `newLineChoice()` with the row's picks on top.
 */
import { expect, it } from 'vitest'
import { fromCents } from '@/app'
import { newLineChoice, type LineChoice } from '@/components/checkout/line-checkout/line-choice'
import { activityPrices, pointsOf, type ActivityCheckoutAnswer } from './activity-prices'

type Its = Partial<Omit<ActivityCheckoutAnswer, 'product'>> & { product?: object }

/**
 * `product` is merged field by field, while any other key in `its` replaces the default whole. The
 * price 81 stands in three places because the lines read it from different ones: teams from
 * `product_price`, seckill from `guige`, tuangou from `product`. Kanjia reads `joininfo`, which
 * has no default, so its rows must bring one.
 */
const answerOf = ({ product, ...its }: Its): ActivityCheckoutAnswer => ({
  product: { id: 1, name: '', pic: '', sell_price: '81', ...product },
  freightList: [{ id: 1, name: '快递', pstype: 0, freight_price: '10' }],
  guige: { id: 1, name: '', sell_price: 81 },
  product_price: '81',
  num: 1,
  ...its,
})
/**
 * The second argument lands inside `userinfo`, so limits and discounts belong there; `scorebdkyf`
 * sits on the answer itself and is added beside it.
 */
const worth = (scoredk_money: number, its: object = {}) => ({ userinfo: { scoredk_money, ...its } })

type Line = Parameters<typeof activityPrices>[0]

// Level and coupon come off before points. The set meal: 100 less 5% is 95, less the coupon 90,
// with freight 100; points worth 60 may pay half of that, which leaves 50.00. With `scorebdkyf`
// on, a collage takes its half of the goods alone: 91 − 40.50 = 50.50.
it.each<[string, Line, Its, Partial<LineChoice>, string]>([
  [
    'a set meal with level, coupon and points',
    'taocan',
    {
      product_price: '100',
      couponList: [{ id: '8', name: '', type: 1, money: '5' }],
      ...worth(60, { discount: '9.5', scoredkmaxpercent: '50' }),
    },
    { coupon: 8, usescore: true },
    '50.00',
  ],
  [
    'the leader of a team saves twice',
    'collage',
    { product_price: 100, buytype: '2', product: { leadermoney: '10' }, userinfo: { discount: 9 } },
    {},
    '91.00',
  ],
  ['half of all in points', 'collage', worth(60, { scoredkmaxpercent: 50 }), { usescore: true }, '45.50'],
  [
    'half of the goods, the freight in money',
    'collage',
    { ...worth(60, { scoredkmaxpercent: 50 }), scorebdkyf: '1' },
    { usescore: true },
    '50.50',
  ],
  [
    'half a cent stays to be paid',
    'collage',
    { product_price: '143.77', ...worth(200, { scoredkmaxpercent: 50 }) },
    { usescore: true },
    '76.89',
  ],
  ['without a limit', 'collage', worth(60), { usescore: true }, '31.00'],
  ['half of the goods', 'luckycollage', worth(60, { scoredkmaxpercent: 50 }), { usescore: true }, '50.50'],
  [
    'an amount under the name of a share',
    'luckycollage',
    worth(60, { scoremaxtype: 2, scoredkmaxpercent: 20 }),
    { usescore: true },
    '71.00',
  ],
  ['never the freight', 'luckycollage', { ...worth(200), scorebdkyf: '1' }, { usescore: true }, '10.00'],
  ['never below nothing', 'luckycollage', worth(500, { scoredkmaxpercent: 100 }), { usescore: true }, '0.00'],
  [
    'an amount at most',
    'tuangou',
    worth(60, { scoremaxtype: 1, scoredkmaxmoney: 20 }),
    { usescore: true },
    '71.00',
  ],
  [
    'a fifth of a bargain',
    'kanjia',
    { joininfo: { now_price: 50 }, ...worth(30, { scoredkmaxpercent: 20 }) },
    { usescore: true },
    '48.00',
  ],
  [
    'the freight of a bargain stays',
    'kanjia',
    { joininfo: { now_price: 50 }, ...worth(100), scorebdkyf: 1 },
    { usescore: true },
    '10.00',
  ],
  [
    'a price by level knows no discount',
    'seckill',
    { product: { lvprice: 1, no_discount: 0 }, userinfo: { discount: 8 } },
    {},
    '91.00',
  ],
  [
    'half a cent of a discount is one',
    'seckill',
    { guige: { id: 1, name: '', sell_price: 90.25 }, userinfo: { discount: '9.8' } },
    {},
    '98.44',
  ],
  ['a level makes it cheaper', 'seckill', { userinfo: { discount: 8 } }, {}, '74.80'],
  [
    'free freight',
    'seckill',
    { couponList: [{ id: 5, name: '', type: 4, money: 9 }] },
    { coupon: '5' },
    '81.00',
  ],
  [
    'a coupon worth more than the goods',
    'tuangou',
    { couponList: [{ id: 5, name: '', type: 1, money: 900 }] },
    { coupon: 5 },
    '10.00',
  ],
])('%s (%s)', (_, line, its, chosen, total) => {
  // `total` is in whole cents, so it is turned into text to match the yuan in the table.
  const { total: sum } = activityPrices(line, answerOf(its), { ...newLineChoice(), ...chosen })
  expect(fromCents(sum)).toBe(total)
})

it('tells dollars where the shop has a rate', () => {
  // 55 of goods and 10 of freight make 6500 cents; divided by 6.5 that is 1000, in cents of a
  // dollar.
  const its = { guige: { id: 1, name: '', sell_price: 55 }, price_dollar: 1, usdrate: '6.5' }
  expect(activityPrices('seckill', answerOf(its), newLineChoice()).dollars).toBe(1000)
})

it('takes no points where the sale or its limit forbids them', () => {
  // Seckill takes points only if `scoredkmaxset` isn't -1 and the member's percentage is above
  // zero.
  expect(pointsOf('seckill', answerOf({ ...worth(5), product: { scoredkmaxset: '-1' } }))).toBeUndefined()
  // Tuangou knows the limit types 0 and 1 only, so 3 means no points.
  expect(pointsOf('tuangou', answerOf(worth(5, { scoremaxtype: 3 })))).toBeUndefined()
})
