/*
 * Pins down which ways of paying are offered for a pay order, which one is chosen before any tap,
 * how taps change that choice and which sum is shown as due. Small cashier records built by
 * `record` go through the functions of `./choice` and `./ways`. Offers are compared as typeids
 * joined by spaces, so their order counts as much as their presence.
 */
import { describe, expect, it } from 'vitest'
import type { CashierRecord } from '@/records/pay-order'
import { combinesOf, defaultChoice, dueOf, isPossible, mainWay, tap, type Choice } from './choice'
import { waysOf } from './ways'

/**
 * `more` replaces whole top-level fields, while `payorder` is merged into the default order: a
 * case that gives only a score keeps the money of 59.00.
 */
const record = (more: Partial<CashierRecord>, payorder = {}): CashierRecord => ({
  payorder: { id: 1, money: '59.00', score: 0, ...payorder },
  userinfo: { money: '500.00', score: 1200 },
  ...more,
})
const all: Partial<CashierRecord> = {
  wxpay: 1,
  wxpay_type: '0',
  alipay: '1',
  more_alipay: 1,
  more_alipay_data: [{ typeid: 302, name: '支付宝二' }],
  paypal: 1,
  baidupay: 1,
  toutiaopay: 1,
  overdraft_moneypay: 1,
  moneypay: '1',
  xiaofeipay: 1,
  yuanbaopay: 1,
}
/**
 * '0.00' is a truthy string, so `dueOf` has to compare it as a number to leave the yuan out and
 * show the points alone.
 */
const onlyPoints = { money: '0.00', score: 300 }

describe('the ways on offer and the one chosen at first', () => {
  it.each<[string, Partial<CashierRecord>, object, string, string]>([
    ['everything', all, {}, '2 3 302 51 11 12 38 1 71 yuanbao', '2'],
    ['nothing', {}, {}, '', ''],
    ['only the member’s own means', { ...all, moneypay: 2 }, {}, '1 71 yuanbao', '1'],
    ['points', all, onlyPoints, '1', '1'],
    ['a WeChat kind of other builds', { wxpay: 1, wxpay_type: 5, moneypay: 1 }, {}, '1', '1'],
    ['two kinds of web payment', { wxpay: 1, wxpay_type: 22, alipay: 2 }, {}, '22 23', '22'],
    [
      'balance before further channels',
      { ...all, wxpay: 0, alipay: 0, xiaofeipay: 0 },
      {},
      '302 51 11 12 38 1 yuanbao',
      '1',
    ],
    ['a channel without a row', { more_alipay: 1, more_alipay_data: [], xiaofeipay: 1 }, {}, '71', '71'],
    ['never by itself', { paypal: 1, overdraft_moneypay: 1, yuanbaopay: 1 }, {}, '51 38 yuanbao', ''],
    [
      'a price by the way of paying',
      { ...all, moneypay_lvprice_status: 1 },
      { moneypaytypeid: 0 },
      '2 3 302 51 11 12 38 1 71 yuanbao',
      '1',
    ],
    [
      '... that names one',
      { ...all, moneypay_lvprice_status: 1 },
      { moneypaytypeid: 3 },
      '2 3 302 51 11 12 38 1 71 yuanbao',
      '3',
    ],
  ])('%s', (_, more, payorder, offered, chosen) => {
    const shown = record(more, payorder)
    expect(
      waysOf(shown)
        .map(({ typeid }) => typeid)
        .join(' '),
    ).toBe(offered)
    // The order of `defaultChoice` decides here, not that of the offer: without 2 and 3 the
    // balance 1 wins over 302, although 302 is listed first. With a price by the way of paying,
    // `moneypaytypeid` and then 1 come before 2. An empty choice gives ''.
    expect(mainWay(defaultChoice(shown))).toBe(chosen)
  })

  // Two ways together need `iscombine` as well as both being on offer, which is why 2 with 1 fails
  // in the last row.
  it.each<[Choice, Partial<CashierRecord>, boolean]>([
    [['1'], all, true],
    [['51'], { paypal: 1 }, true],
    [['38'], { paypal: 1 }, false],
    [['2', '1'], { ...all, iscombine: 1 }, true],
    [['2', '1'], all, false],
  ])('%j stays chosen while it can be had', (chosen, more, isKept) => {
    expect(isPossible(chosen, record(more))).toBe(isKept)
  })

  it('has fewer ways beside 元宝', () => {
    expect(
      waysOf(record(all), true)
        .map(({ typeid }) => typeid)
        .join(' '),
    ).toBe('2 3 302 11 12 1 71')
  })
})

describe('a tap on a way', () => {
  // With `iscombine` on, two ways stay together only if one is the balance, and the tapped one
  // goes last. Ways are matched by part: 3 and 302 are both `alipay`, so tapping 302 while 3 is
  // held removes that part instead of swapping it.
  const combined = record({ iscombine: 1 })
  it.each<[string, Choice, string, Choice]>([
    ['the balance joins', ['2'], '1', ['2', '1']],
    ['... and leaves', ['2', '1'], '1', ['2']],
    ['an online way joins the balance', ['1'], '3', ['1', '3']],
    ['one takes the other’s place', ['2', '1'], '302', ['1', '302']],
    ['... and leaves the balance alone', ['2', '1'], '2', ['1']],
    ['the last one leaves', ['2'], '2', []],
    ['a second Alipay takes the first away', ['3', '1'], '302', ['1']],
    ['what can’t be combined stands alone', ['2', '1'], '71', ['71']],
    ['... until a part comes', ['71'], '1', ['1']],
  ])('%s', (_, before, typeid, after) => expect(tap(before, typeid, combined)).toEqual(after))

  it('chooses one where nothing is combined', () => {
    expect(tap(['2'], '1', record({}))).toEqual(['1'])
    expect(combinesOf(['1'], record({}))).toEqual({ moneypay: 0, wxpay: 0, alipay: 0 })
    expect(combinesOf(['302', '1'], combined)).toEqual({ moneypay: 1, wxpay: 0, alipay: 302 })
  })
})

// Tapping decides the price: undefined keeps 59.00, 1 alone takes `moneyprice`, and 2 with 1 takes
// `putongprice`, because `mainWay` passes over the balance. Without a price for the way, `money`
// stands.
it.each<[object, Choice | undefined, string]>([
  [{ money: '59' }, undefined, '59.00'],
  [{ money: 59, service_fee_money: '2.5' }, undefined, '59.00 + 2.50服务费'],
  [{ money: 59, score: 300 }, undefined, '59.00 + 300积分'],
  [onlyPoints, undefined, '300积分'],
  [{ money: 59, moneyprice: 50, putongprice: 60 }, undefined, '59.00'],
  [{ money: 59, moneyprice: 50, putongprice: 60 }, ['1'], '50.00'],
  [{ money: 59, moneyprice: 50, putongprice: 60 }, ['2', '1'], '60.00'],
  [{ money: 59 }, ['1'], '59.00'],
])('%j with %j is %s', (payorder, tapped, shown) => {
  // For points alone `money` is absent; the default keeps the word undefined out of the joined
  // text.
  const { money = '', beside } = dueOf(record({ moneypay_lvprice_status: 1 }, payorder), tapped)
  expect(money + beside).toBe(shown)
})
