/*
 * Turns the amounts of an order into labelled rows for display, from the price of the goods down
 * to refunds and the open balance. Nothing is summed up here: each figure is taken from its own
 * field, and the signs are only put in front. The rows stand in the order in which `amountRows`
 * adds them, with the `before` list above the delivery and the `after` list below it.
 */
import { filled, isOn, same, t, toNumber, yuan } from '@/app'
import { factWords, payWays, wordAt } from '@/components/orders/order-state'
import { isPickup } from '@/components/orders/line-orders/deeds'
import { refundStatus } from '@/components/orders/line-orders/order-states'
import type { AmountField, OrderDetail } from '@/records/order-detail'

interface AmountRow {
  label: string
  value: string
  /** Where a tap leads. */
  link?: string
}

/** Amounts that stand in the list only when there is something to tell: label, sign, field. */
const before: [label: () => string, sign: '-' | '+' | '', field: AmountField][] = [
  [() => t('会员') + '折扣', '-', 'leveldk_money'],
  [() => '满减活动', '-', 'manjian_money'],
  [() => '发票费用', '+', 'invoice_money'],
]
/**
 * Labels are functions, so `t` is asked when the rows are built and not when the module loads.
 */
const after: typeof before = [
  [() => t('包装费'), '', 'weight_price'],
  [() => t('优惠券') + '抵扣', '-', 'coupon_money'],
  [() => '随机立减', '-', 'discount_rand_money'],
  [() => '商家优惠', '-', 'discount_money_admin'],
  [() => t('积分') + '抵扣', '-', 'scoredk_money'],
  [() => t('余额') + '抵扣', '-', 'dec_money'],
  [() => t('银值') + '抵扣', '-', 'silvermoneydec'],
  [() => t('金值') + '抵扣', '-', 'goldmoneydec'],
  [() => '抵扣金抵扣', '-', 'dedamount_dkmoney'],
]

/**
 * The shared words with two changes: cash on delivery is not yet paid at `paid`, and an order sent
 * in part says so.
 */
const stateWord = (order: OrderDetail) =>
  wordAt(order, {
    ...factWords,
    paid: same(order.paytypeid, payWays.cash) ? '待发货' : '已支付',
    underway: isOn(order.express_isbufen) ? '部分发货' : '已发货',
  })

/** What the order costs, line by line as the server says it. */
export function amountRows(order: OrderDetail, dollar = false): AmountRow[] {
  const rows: AmountRow[] = []
  // Drops undefined and empty text, so callers may pass what is missing. A 0 or a null would stay
  // and be shown as text.
  const add = (label: string, value: unknown, link?: string) => {
    if (value !== undefined && value !== '') rows.push({ label, value: String(value), link })
  }
  // Compares as a number, so `0.00` counts as nothing although it is text that is not empty.
  const has = (field: AmountField | 'refund_status' | 'balance_price') => toNumber(order[field]) > 0
  const addAll = (list: typeof before) => {
    for (const [label, sign, field] of list) if (has(field)) add(label(), `${sign}￥${yuan(order[field])}`)
  }
  // Appended to an amount and not a row of its own: a `service_fee` of 2 gives ` +2服务费`, and none
  // gives empty text.
  const fee = (field: AmountField) => (has(field) ? ` +${order[field]}${t('服务费')}` : '')

  add('商品金额', filled`￥${yuan(order.product_price)}` + fee('service_fee'))
  addAll(before)
  // A null would get past `add` and be shown as a word, so it is made empty first.
  add('配送方式', order.freight_text ?? '')
  if (order.freight_time) add(isPickup(order) ? '提货时间' : '配送时间', order.freight_time)
  if (has('freight_price')) {
    const isDelivery = same(order.freight_type, 0) || same(order.freight_type, 2)
    add(isDelivery ? '配送费' : '服务费', `+￥${yuan(order.freight_price)}`)
  }
  addAll(after)
  const dollars = dollar && has('usd_totalprice') ? `$${order.usd_totalprice} ` : ''
  add('实付款', dollars + filled`￥${yuan(order.totalprice)}` + fee('service_fee_money'))
  if (has('combine_money')) add(t('余额') + '已付', `-￥${yuan(order.combine_money)}`)
  const paytype = toNumber(order.paytypeid)
  if (paytype === 2 && has('combine_wxpay')) add('微信已付', `-￥${yuan(order.combine_wxpay)}`)
  // Counts 302 to 330, both ends included, along with 3. Without a matching way of payment the
  // share stays hidden even when it is above 0.
  const isAlipay = paytype === 3 || (paytype >= 302 && paytype <= 330)
  if (isAlipay && has('combine_alipay')) add('支付宝已付', `-￥${yuan(order.combine_alipay)}`)
  if (isOn(order.is_yuanbao_pay)) add(t('元宝'), order.total_yuanbao)
  add('订单状态', stateWord(order))

  // A relative link, shared by both rows on refunds.
  const refunds = `refundlist?orderid=${order.id}`
  if (has('refundingMoneyTotal')) add('退款中', `￥${yuan(order.refundingMoneyTotal)}`, refunds)
  if (has('refundedMoneyTotal')) add('已退款', `￥${yuan(order.refundedMoneyTotal)}`, refunds)
  add('退款状态', refundStatus({ refund_status: order.refund_status }))
  if (has('balance_price')) {
    add('尾款', `￥${yuan(order.balance_price)}`)
    add('尾款状态', isOn(order.balance_pay_status) ? '已支付' : '未支付')
  }
  return rows
}
