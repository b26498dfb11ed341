/*
 * Checks one order that was paid partly from the balance: which rows appear, in which order and
 * with which signs.
 */
import { expect, it } from 'vitest'
import { amountRows } from './shop-amounts'

it('lists the amounts that there are, with their signs', () => {
  // `scoredk_money` is `0.00` and must leave no row; `paytypeid` 3 is what lets `combine_alipay`
  // show.
  const order = {
    id: 7,
    status: 2,
    paytypeid: 3,
    freight_type: 2,
    freight_text: '同城配送',
    freight_price: '5.00',
    product_price: '90.00',
    service_fee: 2,
    coupon_money: '10.00',
    scoredk_money: '0.00',
    totalprice: '85.00',
    combine_money: '20.00',
    combine_alipay: '65.00',
    refundedMoneyTotal: 3,
  }
  const rows = amountRows(order as never).map(({ label, value }) => `${label} ${value}`)
  expect(rows).toEqual([
    '商品金额 ￥90.00 +2服务费',
    '配送方式 同城配送',
    '配送费 +￥5.00',
    '优惠券抵扣 -￥10.00',
    '实付款 ￥85.00',
    '余额已付 -￥20.00',
    '支付宝已付 -￥65.00',
    '订单状态 已发货',
    '已退款 ￥3.00',
  ])
})
