/*
 * Runs `shopActions` over sample orders and compares the button texts for the list and for the
 * detail page. Each row overrides a few fields of a shared unpaid order, so it names only what
 * sets its case apart.
 */
import { expect, it } from 'vitest'
import type { View } from '@/components/orders/line-orders/deeds'
import type { OrderRecord } from '@/records/order'
import { shopActions } from './shop-actions'

/**
 * What a row leaves out comes from here, such as the `procount` of 2 that `refundnum` is measured
 * against.
 */
const base = { id: 1, bid: 0, ordernum: '1', status: 0, totalprice: 10, procount: 2, payorderid: 5 }
const refundable = { order_can_refund: 1, refundnum: 0 }
/**
 * The balance of 0 counts as settled, so the last button is 运输中 or 确认收货 and not 支付尾款.
 */
const sent = { ...refundable, status: 2, balance_price: 0, express_com: 'X' }

/**
 * The texts are joined in sequence, so a row fixes the order of the buttons as well as their
 * choice.
 */
const texts = (order: Partial<OrderRecord>, view: View, canrefund = true) =>
  shopActions({ ...base, ...order }, view, canrefund)
    .map(({ text }) => text)
    .join(' ')

it.each<[string, Partial<OrderRecord>, list: string, detail: string]>([
  ['unpaid', {}, '详情 关闭订单 去付款', '关闭订单 去付款'],
  ['unpaid as text', { status: '0' }, '详情 关闭订单 去付款', '关闭订单 去付款'],
  ['unpaid in instalments', { is_fenqi: 1 }, '分期详情 详情 关闭订单', '关闭订单 去付款'],
  ['voucher wanted', { paytypeid: 5, transfer_check: 1 }, '详情 关闭订单 付款凭证', '关闭订单 上传付款凭证'],
  [
    'voucher in review',
    { paytypeid: '5', transfer_check: 0 },
    '详情 关闭订单 转账待审核',
    '关闭订单 转账待审核',
  ],
  ['paid', { status: 1, ...refundable, invoice: 1 }, '发票 详情 退款', '退款 发票'],
  [
    'all units in refunds',
    { status: 1, ...refundable, refundnum: 2, refundCount: 1 },
    '详情 查看退款',
    '查看退款',
  ],
  ['to be fetched', { status: 1, freight_type: 1, hexiao_qr: 'x' }, '详情 核销码', '核销码'],
  ['sent', sent, '详情 退款 查看物流 运输中', '查看物流 退款 运输中'],
  ['arrived', { ...sent, can_collect: 1 }, '详情 退款 查看物流 确认收货', '查看物流 退款 确认收货'],
  ['cash on delivery', { ...sent, paytypeid: 4, can_collect: 1 }, '详情 查看物流', '查看物流'],
  [
    'balance open',
    { ...sent, order_can_refund: 0, balance_price: 5, balance_pay_status: 0, can_collect: 1 },
    '详情 查看物流 支付尾款',
    '查看物流 支付尾款',
  ],
  ['at the collection point', { ...sent, status: 8, can_collect: 1 }, '详情 退款 查看物流 确认收货', ''],
  ['text delivery', { status: 2, freight_type: 3, paytypeid: 4 }, '详情', ''],
  [
    'completed',
    { status: 3, bid: 2, iscommentdp: 0 },
    '详情 删除订单 再来一单 评价店铺',
    '查看物流 删除订单 评价店铺',
  ],
  ['reviewed', { status: 3, bid: 2, iscommentdp: 1 }, '详情 删除订单 再来一单', '查看物流 删除订单 查看评价'],
  ['closed', { status: 4, transfer_order_parent_check: 1 }, '详情 删除订单', '删除订单'],
])('%s', (_name, order, list, detail) => {
  expect([texts(order, 'list'), texts(order, 'detail')]).toEqual([list, detail])
})

// The order itself would allow a refund here; the third argument alone takes the button away.
it('offers no refund where the shop gives none', () => {
  expect(texts({ status: 1, ...refundable }, 'list', false)).toBe('详情')
})
