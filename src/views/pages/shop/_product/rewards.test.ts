/*
 * Checks which rewards `rewardsOf` tells and how they read. Each row adds fields to a bare product
 * and settings to its answer, and a reward becomes its lead, its gains joined by +, and › when it
 * takes a higher level.
 */
import { expect, it } from 'vitest'
import type { ProductAnswer, ShopProduct } from '@/records/product-page'
import { rewardsOf } from './rewards'

/**
 * The 0 has to be given: the row with an empty `custom` leaves it undefined and loses the
 * commission line.
 */
const off = { commission_max_times_status: 0 }
const shown = { custom: off, shopset: { showcommission: '1' } }
/**
 * This `commission_desc` is the product's and serves as the unit; the one in `shopset` is the
 * operator's own invitation.
 */
const commission = { commission: '1.95', commission_desc: '元' }

it.each<[string, Partial<ShopProduct>, Partial<ProductAnswer>]>([
  ['分享好友购买预计可得佣金：1.95元', commission, shown],
  [
    '分享好友购买预计可得佣金：1.95元+8积分',
    { ...commission, commissionScore: 8, commission_desc_score: '积分' },
    shown,
  ],
  ['', { commission: '0.00' }, shown],
  ['', commission, { ...shown, custom: {} }],
  ['', commission, { ...shown, showjiesheng: 1 }],
  [
    '',
    commission,
    {
      custom: { ...off, product_commission_desc: 1 },
      shopset: { showcommission: 1, commission_desc: '分享有礼' },
    },
  ],
  [
    '分享好友购买预计可得3.00一级佣金+1.00二级佣金',
    { ...commission, commission_total1: 3, commission_total2: '1' },
    { custom: { commission_max_times_status: 1 } },
  ],
  ['购买预计可得激活币：5', { give_active_coin: 5 }, { custom: { active_coin: 1 } }],
  [
    '下单购买预计可得2银值+3金值',
    { givegoldmoney: 3, givesilvermoney: 2 },
    { custom: { member_goldmoney_silvermoney: 1 } },
  ],
  ['下单被选奖励预计可得佣金：6.00元', { buyselect_commission: 6 }, {}],
  ['升级到 金卡 预计可节省9.90元 ›', { upsavemoney: '9.90', nextlevelname: '金卡' }, {}],
])('%s', (line, its, settings) => {
  const product = { id: 1, name: '', pic: '', sell_price: 39, ...its }
  const rewards = rewardsOf({ product, ...settings }, (word) => word)
  const texts = rewards.map(
    ({ lead, gains, levelup }) =>
      lead + gains.map(({ amount, unit = '' }) => `${amount}${unit}`).join('+') + (levelup ? ' ›' : ''),
  )
  expect(texts.join()).toBe(line)
})
