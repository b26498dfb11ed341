/*
 * Tests a withdrawal from the typed amount to the recorded outcome: which fault an amount has,
 * what the card says will arrive, what the record notes afterwards, and which payout ways a server
 * answer opens. Cases start from a shared draft, form or answer and change just the fields under
 * test. The expected texts are the exact words shown to the member.
 */
import { describe, expect, it } from 'vitest'
import { drawForTest } from '@/app/draw-for-test'
import type { WithdrawAnswer } from '@/records/withdraw'
import { feeNotes } from '../withdraw-states'
import AmountCard from './amount-card.vue'
import { faultOf, usualChecks, type Draft } from './amount-checks'
import { allWays, firstOf, intoFund, offered, smallForm, usualFirst } from './payout-ways'

/**
 * Passes every check as it stands. Cases spread their fields over it, and an explicit `undefined`
 * overwrites too, which is how the way and the balance go missing.
 */
const draft: Draft = { money: '50', way: '支付宝', balance: '100.00', word: '余额' }

it.each<[string, Partial<Draft>, string | undefined]>([
  ['a usual amount', {}, undefined],
  ['no way out', { way: undefined }, '暂无可用提现方式'],
  ['nothing typed', { money: '' }, '提现金额必须大于0'],
  ['no number', { money: '1.2.3' }, '提现金额必须大于0'],
  ['below the minimum', { money: '9.99', min: '10.00' }, '提现金额必须大于￥10.00'],
  ['just the minimum', { money: '10', min: '10.00' }, undefined],
  ['no multiple', { money: '2.5', mul: '2' }, '提现金额需为2的整数倍'],
  ['a multiple that binary fractions would miss', { money: '1.1', mul: '0.1' }, undefined],
  ['the whole balance', { money: '100' }, undefined],
  ['more than there is', { money: '100.01' }, '余额不足'],
  ['hardly more than there is', { money: '0.1249', balance: '0.1234' }, '余额不足'],
  ['a missing balance', { money: '100.01', balance: undefined }, undefined],
])('%s', (_, its, fault) => expect(faultOf(usualChecks, { ...draft, ...its })).toBe(fault))

it.each([
  ['to a card', {}, '预计到账99.00元'],
  ['into another fund, without the fee', { way: intoFund('余额') }, undefined],
  ['in part, the rest stays in the balance', { limits: { fee: '1', kept: 20 } }, undefined],
])('what arrives of 100 that go out %s', (_, its, told) => {
  // `its` comes last and replaces `limits` as a whole, so the case with `kept` has to repeat the
  // fee.
  const form = { verb: '提现', money: '100', limits: { fee: '1' }, ...its }
  // Without a match this is `undefined`, so those cases demand that the card doesn't mention an
  // arriving sum.
  expect(drawForTest(AmountCard, { form }).textContent?.match(/预计到账[\d.]+元/)?.[0]).toBe(told)
})

it('nothing arrives of what was refused', () => {
  // 77 less 0.46 gives the 76.54 expected below.
  const request = { money: '77', fee: '0.46' }
  expect(feeNotes({ ...request, status: 1 })).toContainEqual(['预计到账', '76.54元'])
  expect(feeNotes({ ...request, status: '3' })).toContainEqual(['实际到账', '76.54元'])
  // Stricter than the checks above: no note at all may be left, not even one about the fee.
  expect(feeNotes({ ...request, status: '2' })).toEqual([])
})

describe('ways', () => {
  // `more` lands beside `sysset` and `userinfo`, where `selectbank` and `bank` belong.
  const answerOf = (sysset: object, userinfo = {}, more = {}): WithdrawAnswer => ({
    sysset,
    userinfo,
    ...more,
  })
  // One entry for each way on offer: the page that supplies what is missing, or `undefined` when
  // the way is ready. The length thus also proves how many ways are offered.
  const missing = (answer: WithdrawAnswer) => offered(allWays, answer).map(({ missing }) => missing?.[1])

  it('never choose by themselves what only some members have', () => {
    // Switches count as the number 1 and as the text "1".
    const some = answerOf({ withdraw_adapay: 1, withdraw_bankcard_xiaoetong: '1' })
    expect(offered(allWays, some).map(({ label }) => label)).toEqual(['汇付天下银行卡', '小额通银行卡'])
    expect(firstOf(usualFirst, some)).toBeUndefined()
    expect(firstOf(usualFirst, answerOf({ custom_status: 1, custom_name: '京账户' }))?.value).toBe('京账户')
  })

  it.each([
    [{ withdraw_weixin: 1, withdraw_aliaccount: 1 }, '微信钱包'],
    [{ withdraw_weixin: 0, withdraw_aliaccount: '1', withdraw_bankcard: 1 }, '支付宝'],
    [{}, '银行卡'],
  ])('of small forms fall back to the bank card: %j', (sysset, first) => {
    const answer = answerOf(sysset, {}, { selectbank: true, bank: { bankcardnum: '62' } })
    const chosen = smallForm().first(answer)
    expect(chosen?.value).toBe(first)
    // The card of the list is no card of theirs.
    if (first === '银行卡') expect(chosen?.missing?.[1]).toBe('/pagesExt/my/setbankinfo')
    // With no account in `userinfo`, the address handed to `smallForm` comes back as the page to
    // go to.
    if (first === '支付宝') expect(smallForm('txset').first(answer)?.missing?.[1]).toBe('txset')
  })

  it('lead to the account that is missing', () => {
    // All three fields are needed: a bank name alone still leads to the page for bank details.
    const card = { bankname: '农行', bankcarduser: '林', bankcardnum: '62' }
    expect(missing(answerOf({ withdraw_aliaccount: 1 }))).toEqual(['/pagesExt/my/setaliaccount'])
    expect(missing(answerOf({ withdraw_bankcard: 1 }, { bankname: '农行' }))).toEqual([
      '/pagesExt/my/setbankinfo',
    ])
    expect(missing(answerOf({ withdraw_bankcard: 1 }, card))).toEqual([undefined])
    // The cards of the list count in place of the profile's.
    expect(missing(answerOf({ withdraw_bankcard: 1 }, card, { selectbank: true, bank: [] }))).toEqual([
      '/pagesA/banklist/bankadd',
    ])
    expect(missing(answerOf({ withdraw_adapay: 1 }, { to_set_adapay: '1' }))).toEqual([
      '/pagesExt/my/setadapayinfo',
    ])
  })
})
