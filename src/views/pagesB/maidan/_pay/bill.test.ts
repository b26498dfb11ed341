/*
 * Checks the bill at the till, row by row: what the till knows of the member, what was typed, and
 * then the amount due in cents with the deductions that took something off.
 */
import { expect, it } from 'vitest'
import type { TillRecord } from '@/records/till'
import { billOf, type Entry } from './bill'

/**
 * The second coupon leaves 80 percent to pay, the third needs 59.00, and the fourth is of a type
 * that carries no money and takes nothing off.
 */
const coupons = [
  { id: 1, name: '立减', type: '1', money: '10' },
  { id: 2, name: '八折', type: 10, discount: '80' },
  { id: 3, name: '满减', type: 1, money: 10, minprice: '59.00' },
  { id: 4, name: '包邮', type: 4 },
]

// Deductions follow one another. For the points, 10000 less the coupon's 1000 leaves 9000, of
// which 20 percent is 1800, less than the 5000 the member has, so 7200 is due. For the balance, 30
// percent would be 3000, but the member has 1000. The half cent is 5 percent of 10 cents, rounded
// up to 1.
it.each<[string, TillRecord, Partial<Entry> & { money: string }, string]>([
  ['nothing off', {}, { money: '12.5', points: true, balance: true, fund: true }, '1250'],
  ['nothing entered', { userinfo: { discount: 9.5 } }, { money: '', coupon: 1 }, '0'],
  ['the member’s discount', { userinfo: { discount: '9.5' } }, { money: '100' }, '9500 discount 500'],
  ['… a half cent up', { userinfo: { discount: 9.5 } }, { money: '0.10' }, '9 discount 1'],
  ['… of 10 or 0', { userinfo: { discount: '10' } }, { money: '100' }, '10000'],
  ['a coupon', {}, { money: '100', coupon: '1' }, '9000 coupon 1000'],
  ['… worth more than the amount', {}, { money: '6', coupon: 1, fund: true }, '0 coupon 600'],
  ['… a share of the amount as it stands', {}, { money: '50', coupon: 2 }, '4000 coupon 1000'],
  ['… that needs a larger amount', {}, { money: '58.99', coupon: 3 }, '5899'],
  ['… now it has it', {}, { money: '59', coupon: 3 }, '4900 coupon 1000'],
  ['… for something else', {}, { money: '59', coupon: 4 }, '5900'],
  [
    'points within their share',
    { userinfo: { dkmoney: 50, scoredkmaxpercent: '20' } },
    { money: '100', coupon: 1, points: true },
    '7200 coupon 1000 points 1800',
  ],
  ['… that is not told', { userinfo: { dkmoney: 50 } }, { money: '60', points: true }, '1000 points 5000'],
  [
    '… that is 0',
    { userinfo: { dkmoney: 50, scoredkmaxpercent: '0' } },
    { money: '60', points: true },
    '6000',
  ],
  ['… more than the amount', { userinfo: { dkmoney: 50 } }, { money: '6', points: true }, '0 points 600'],
  [
    'the balance, as far as it goes',
    { moneydec: '1', money_dec_rate: '30', userinfo: { money: '10.00' } },
    { money: '100', balance: true },
    '9000 balance 1000',
  ],
  [
    '… where it isn’t taken',
    { moneydec: '0', money_dec_rate: 30, userinfo: { money: 10 } },
    { money: '100', balance: true },
    '10000',
  ],
  [
    'the fund, as far as it goes',
    { userinfo: { dedamount: 5, dedamount_maxdkpercent: 10 } },
    { money: '100', fund: true },
    '9500 fund 500',
  ],
])('%s', (_, till, typed, expected) => {
  const entry = { coupon: 0, points: false, balance: false, fund: false, ...typed }
  const { due, ...off } = billOf({ couponList: coupons, ...till }, entry)
  // Zeros are dropped and the rest become pairs of name and amount, as in "7200 coupon 1000 points
  // 1800".
  const parts = Object.entries(off).filter(([, amount]) => amount)
  expect([due, ...parts.flat()].join(' ')).toBe(expected)
})
