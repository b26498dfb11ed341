/*
 * Compares what the member block works out from plain records with the expected Chinese texts.
 * Figures are flattened to "label value", so a wrong label, amount or position fails the case.
 */
import { expect, it } from 'vitest'
import { mayInvite, vouchingOf } from './member-tags'
import { orderRows } from './order-shortcuts'
import { fundsOf, walletsOf } from './wallets'

const labels = (figures: { label: string; value: unknown }[]) =>
  figures.map(({ label, value }) => `${label} ${value}`)

// Switches count alike as 1 and '1'. Without a switch the amount decides: '0.00' and an empty text
// show, -1 doesn't. A service fee of 0 stays hidden although its switch is on, while '0.00' shows.
// In the second case 5 and 10 add up to 15.
it.each([
  [{ moneyshow: '1', scoreshow: 0 }, { money: '12.50', score: 3 }, ['余额 12.50']],
  [{ bscoreshow: 1 }, { bscore: '5', score: '10' }, ['总积分 15']],
  [{ servicefeeshow: 1 }, { service_fee: 0 }, []],
  [{ servicefeeshow: 1 }, { service_fee: '0.00' }, ['服务费 0.00']],
  [{}, { fuchi_money: '0.00', gongxian: '' }, ['扶持金 0.00', '贡献 0']],
  [{}, { fuchi_money: -1 }, []],
  [{ formshow: 1, formtext: '我的报名', tongzhengshow: 1 }, { formcount: 2 }, ['我的报名 2', '通证 0']],
])('wallets for %o of %o', (params, userinfo, shown) => {
  expect(labels(walletsOf(params, { id: 1, ...userinfo }))).toEqual(shown)
})

it('further funds show where the operator has them', () => {
  expect(fundsOf({ id: 1 })).toEqual([])
  expect(labels(fundsOf({ id: 1, othermoney_status: '1', money3: '8.00' }))).toContain('余额3 8.00')
})

/**
 * Gives undefined when there is no order row at all, which is what showtype 2 leads to below.
 */
const stepsOf = (params: Record<string, unknown>, data = {}) =>
  orderRows(params, data)[0]?.shortcuts.map(({ text }) => text)

it('the order row has the usual steps, or those of the designer', () => {
  expect(stepsOf({ ordershow: 1 })).toEqual(['待付款', '待发货', '待收货', '已完成', '退款/售后'])
  expect(stepsOf({ ordershow: 1 }, { orderinfo: { transfer_order_parent_check: 1 } })).toContain('审核订单')
  const orderData = [
    { text: '甲', show: '0' },
    { text: '乙', type: '5' },
    { text: '丙', show: 1 },
  ]
  // Only an explicit show of '0' drops a step: 乙 has no show and stays.
  expect(stepsOf({ ordershow: 1, showtype: '1', orderData })).toEqual(['乙', '丙'])
  expect(stepsOf({ ordershow: 1, showtype: 2 })).toBeUndefined()
})

it('a code to invite others needs the level and the operator’s consent', () => {
  const sysset = { reg_invite_code: '1', reg_invite_code_type: 1 }
  expect(mayInvite({ userlevel: { can_agent: 1 }, sysset })).toBe(true)
  expect(mayInvite({ userlevel: { can_agent: 0 }, sysset })).toBe(false)
  expect(mayInvite({ userlevel: { can_agent: 1 }, sysset: { ...sysset, reg_invite_code: '0' } })).toBe(false)
})

it('a signed member is vouched for by the contract alone', () => {
  // All three flags are set, yet one text comes back.
  expect(vouchingOf({ show_zhaopin: 1, is_qiuzhi_renzheng: 1, is_qiuzhi_qianyue: 1 })).toEqual(['签约保障中'])
})
