/*
 * Flattens the labels and values of an order's amounts into one string, so a missing, extra or
 * misplaced row fails.
 */
import { expect, it } from 'vitest'
import type { LineOrderDetail } from '@/records/line-order'
import { orderAmounts } from './order-amounts'

/** An order on which everything that can be is taken off or added. */
const order: LineOrderDetail = {
  id: 7,
  bid: 0,
  ordernum: '1',
  status: 2,
  product_price: '100.00',
  leader_money: 1,
  leveldk_money: '2.00',
  manjian_money: 3.5,
  freight_text: '快递',
  freight_price: 8,
  coupon_money: '4.00',
  scoredk_money: 5,
  totalprice: '92.50',
  refund_status: 1,
  refund_money: 6,
  refund_reason: '太大',
}
/**
 * These three pieces hold the rows that cases share; those that vary are written between them.
 */
const goods = '商品金额 ￥100.00 团长优惠 -￥1.00 会员折扣 -￥2.00'
const rest = '优惠券抵扣 -￥4.00 积分抵扣 -￥5.00 实付款 ￥92.50'
const refund = '退款状态 审核中,￥6.00'

// The 满减活动 row and the refund's reason need `detailed`. With `freight_type` 1 the fee, time and
// paid state change their words, and refund status 0 drops the refund row.
it.each<[Partial<LineOrderDetail>, Parameters<typeof orderAmounts>[2], string]>([
  [{}, {}, `${goods} 配送方式 快递 运费 +￥8.00 ${rest} 订单状态 已发货 ${refund}`],
  [
    { status: '1' },
    { detailed: true },
    `${goods} 满减活动 -￥3.50 配送方式 快递 运费 +￥8.00 ${rest} 订单状态 待发货 ${refund} 退款原因 太大`,
  ],
  [
    { status: 1, freight_type: 1, freight_time: '周五', refund_status: 0 },
    {},
    `${goods} 配送方式 快递 服务费 +￥8.00 提货时间 周五 ${rest} 订单状态 待提货`,
  ],
])('%j, %j: %s', (its, reckoned, told) => {
  expect(
    orderAmounts({ ...order, ...its }, {}, reckoned)
      .flat()
      .join(' '),
  ).toBe(told)
})
