/*
 * Maps payment endpoints to the shape of what they answer, so a request's path can select the type
 * of its result. One of them answers with a shared cashier record, the others with shapes spelled
 * out here.
 */
import type { Loose } from '@/records/loose'
import type { CashierRecord, Payee } from '@/records/pay-order'

export interface PaymentAnswers {
  'ApiInviteFree/index': {
    title?: string
    pic?: string
    content?: string
  }
  'ApiPay/daifu': {
    friend: { nickname: string; headimg?: string }
    money: Loose
    ispaid?: Loose
    prolist?: { id: Loose; name: string; pic: string; sell_price: Loose; num: number }[]
  }
  'ApiPay/pay': CashierRecord
  'ApiPay/transfer': {
    detail: {
      ordernum: string
      money: Loose
      paytypeid?: Loose
      paytype?: string
      paypics?: string[]
      /** 1: the vouchers have been accepted. */
      check_status?: Loose
      check_status_label?: string
      check_remark?: string
      orderid: Loose
      transfer_order_parent_check?: Loose
    }
    /**
     * Rule out '' before reading a payee's fields.
     */
    pay_transfer_info: Payee | ''
    orderDetail?: { createtime?: string }
  }
}
