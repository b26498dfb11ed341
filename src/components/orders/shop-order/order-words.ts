/*
 * Puts the state of an order and of a refund request into the customer's words.
 */
import { isSet, toNumber, yuan } from '@/app'
import { customerWords, wordAt } from '@/components/orders/order-state'
import type { OrderRecord } from '@/records/order'
import type { RefundRecord } from '@/records/refund'

export const stateOf = (order: OrderRecord) => wordAt(order, customerWords)

/** How a refund request stands: a word for its head and the amount's fate below. */
export function refundState({ refund_status, refund_money, isexpress }: RefundRecord) {
  const money = `￥${yuan(refund_money)}`
  const back = isSet(isexpress) ? '审核通过,已寄回' : '审核通过,待退货'
  // `refund_status` is the index here, so the entries must keep their order: 2 gives 已退款 with the
  // money, and a number past 4 finds no entry and leaves both words empty.
  const states: [word: string, text: string][] = [
    ['取消', `申请退款${money}`],
    ['审核中', `退款中${money}`],
    ['通过', `已退款${money}`],
    ['驳回', '退款申请已驳回'],
    [back, back],
  ]
  const [word, text] = states[toNumber(refund_status)] ?? ['', '']
  return { word, text }
}
