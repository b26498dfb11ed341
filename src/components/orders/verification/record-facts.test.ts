/*
 * Checks the facts that `toldOf` gives for various kinds of records. Each case names a type, a
 * record and the facts expected of it; the cards are flattened into one object by label, so it
 * doesn't matter on which card a fact stands.
 */
import { expect, it } from 'vitest'
import { isEmpty } from '@/app'
import type { VerificationRecord } from '@/records/verification'
import { toldOf } from './record-facts'

/**
 * Spread into several cases, which add what they are about, such as `paytypeid` or points.
 */
const paid = { status: '1', paytime: '2026-07-01 10:00', paytype: '货到付款', totalprice: '20.00' }

/** Facts by their labels; those without a value aren't drawn. */
const factsOf = (type: string, record: VerificationRecord) =>
  Object.fromEntries((toldOf(type, record).facts ?? []).flat().filter(([, value]) => !isEmpty(value)))

it.each<[string, string, VerificationRecord, Record<string, unknown>]>([
  ['an order is paid when it arrives', 'shop', { ...paid, paytypeid: '4' }, { 支付方式: '货到付款' }],
  ['it was paid', 'shop', { ...paid, paytypeid: 1 }, { 支付时间: '2026-07-01 10:00' }],
  ['nothing was taken off', 'shop', { disprice: '0', leveldk_money: '0.00' }, { 会员折扣: undefined }],
  ['points were', 'seckill', { scoredk: '2', scoredk_money: '2.00' }, { 积分抵扣: '-￥2.00' }],
  ['a gift costs points', 'scoreshop', { totalprice: '0', totalscore: '90' }, { 实付款: '90积分' }],
  ['a refund is asked for', 'shop', { refund_status: '1', refund_money: 5 }, { 退款状态: '审核中,￥5.00' }],
  ['a good that was fetched never', 'shopproduct', { ogdata: { hexiao_num: 0 } as never }, { 已核销数: '0' }],
  ['a stay without points', 'hotel', paid, { 实付款: '￥20.00', 积分抵扣: undefined }],
  ['a stay with points', 'hotel', { ...paid, scoredk: 1, scoredk_money: 1 }, { 实付款: undefined }],
  ['a stay that was closed', 'hotel', { status: '-1' }, { 订单状态: '已关闭' }],
  ['a prize with an address', 'choujiang', { formdata: { 电话: '1' } }, { 核销类型: '抽奖奖品', 电话: '1' }],
  ['an unknown kind', 'strange', paid, { 支付方式: undefined }],
])('%s', (_, type, record, facts) => {
  // Only the labels that a case names are compared. An expected `undefined` means that the fact
  // must not be drawn, since `factsOf` has removed the empty ones.
  const told = factsOf(type, record)
  for (const label in facts) expect(told[label], label).toBe(facts[label])
})
