import { filled, isOn, isSet, t, timeText, toNumber, yuan } from '@/app'
import type { LineOrderAnswer, LineOrderDetail } from '@/records/line-order'
import { isPickup } from './deeds'
import { factWords, wordAt } from '@/components/orders/order-state'
import type { Fact } from '@/components/orders/order-parts/fact'
import { refundStatus } from './order-states'

/** How the amounts of some lines differ. */
interface Reckoned {
  /** A part comes back when the price falls later. */
  prepaid?: boolean
  cashOnDelivery?: boolean
  /** An order tells its fees, why it is refunded, and how long its service runs. */
  detailed?: boolean
}

/** An amount with its dollars before it, where both are shown. */
export function amountText(amount: unknown, dollars?: unknown): string {
  return (toNumber(dollars) > 0 ? `$${dollars} ` : '') + filled`￥${yuan(amount)}`
}

/** What the order costs, line by line as the server says it. */
export function orderAmounts(
  order: LineOrderDetail,
  answer: Pick<LineOrderAnswer, 'showprice_dollar'> = {},
  { prepaid = false, cashOnDelivery, detailed = false }: Reckoned = {},
): Fact[] {
  const has = (amount: unknown) => toNumber(amount) > 0
  const dollars = (amount: unknown) => (isOn(answer.showprice_dollar) ? amount : undefined)
  const isFetched = isPickup(order)
  const end = toNumber(order.fuwuendtime)
  const paid = cashOnDelivery ? '已付款' : isFetched ? '待提货' : '待发货'
  const rows: [label: string, value: unknown, shown?: boolean][] = [
    ['商品金额', amountText(order.product_price, prepaid && dollars(order.usd_productprice))],
    ['团长优惠', `-￥${yuan(order.leader_money)}`, has(order.leader_money)],
    [`${t('会员')}折扣`, `-￥${yuan(order.leveldk_money)}`, has(order.leveldk_money)],
    ['满减活动', `-￥${yuan(order.manjian_money)}`, detailed && has(order.manjian_money)],
    ['配送方式', order.freight_text],
    [isFetched ? '服务费' : '运费', `+￥${yuan(order.freight_price)}`, has(order.freight_price)],
    [`${isFetched ? '提货' : '配送'}时间`, order.freight_time],
    [`${t('优惠券')}抵扣`, `-￥${yuan(order.coupon_money)}`, has(order.coupon_money)],
    [`${t('积分')}抵扣`, `-￥${yuan(order.scoredk_money)}`, has(order.scoredk_money)],
    [prepaid ? '预付款' : '实付款', amountText(order.totalprice, dollars(order.usd_totalprice))],
    ['已退款', `￥${yuan(order.tuimoney)}`, prepaid && has(order.tuimoney)],
    ['实付金额', amountText(order.real_price, dollars(order.usd_real_price)), prepaid && has(order.tuimoney)],
    ['订单状态', wordAt(order, { ...factWords, paid })],
    ['退款状态', refundStatus(order)],
    ['退款原因', order.refund_reason, detailed && has(order.refund_status)],
    ['审核备注', order.refund_checkremark, detailed],
    ['到期时间', timeText(end, 'Y-m-d H:i'), detailed && isOn(order.isfuwu)],
  ]
  return rows
    .filter(([, value, shown = true]) => shown && isSet(value))
    .map(([label, value]) => [label, value])
}
