import { App, type OpenPage } from '@/app'
import { endpointOf, type LineName } from '@/components/goods/selling-lines/lines'
import type { LineOrderAnswer } from '@/records/line-order'
import { isRefundable } from './deeds'

/** Asks for the money of an order back, once, and goes back to the order. */
export function refundRequest(page: OpenPage, line: LineName, orderid?: string) {
  const askOrder = () => App.get<LineOrderAnswer>(endpointOf(line, 'orderdetail'), { id: orderid })

  /** The order itself tells whether its money has been asked for, perhaps on another phone. */
  async function arrived() {
    const answer = await askOrder()
    if (!answer?.detail) return undefined
    return !isRefundable(answer.detail) && { msg: '订单已申请退款' }
  }

  const send = (entry: object) =>
    page.act(
      endpointOf(line, 'refund'),
      { orderid, ...entry },
      { success: '1', refusal: 'alert', then: 'back and refresh', lost: arrived },
    )

  return { askOrder, arrived, send }
}
