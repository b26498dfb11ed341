/*
 * Carries out what the buttons of an order stand for. `shopButtons` takes the buttons that
 * `shopActions` has chosen and binds each effect name to its entry in `effects`, together with the
 * page, the order and the view. Many entries only open a page through `open`; the others talk to
 * the server, show a dialog or hand over to a shared deed. The work starts when `run` is called,
 * not when the buttons are built.
 */
import { App, cashierLink, isRefused, isSet, toList, type OpenPage } from '@/app'
import { closeOrder, receiveOrder, removeOrder, type View } from '@/components/orders/line-orders/deeds'
import type { OrderButton } from '@/components/orders/order-actions/order-button'
import { showCode } from '@/components/orders/pickup-code/show-code'
import type { OrderRecord } from '@/records/order'
import InstalmentsDialog from './instalments.vue'
import { offerReview } from './offer-review'
import { shopActions, type ShopEffect } from './shop-actions'
import { track } from './track'

type Effect = (page: OpenPage, order: OrderRecord, view: View) => unknown

/** Opens a page that needs no more of the order than these options. */
const open =
  (link: (order: OrderRecord, view: View) => string | undefined): Effect =>
  (page, order, view) =>
    page.goto(link(order, view))

/**
 * The record type asks for an entry for each `ShopEffect`, so a new effect does not compile until
 * it is handled here.
 */
const effects: Record<ShopEffect, Effect> = {
  follow: open(({ payaftertourl }) => payaftertourl),
  workorder: open(({ id }) => `/pagesB/workorder/index?type=1&id=${id}`),
  invoice: open(({ id }) => `/pagesExt/order/invoice?type=shop&orderid=${id}`),
  detail: open(({ id }) => `/pagesExt/order/detail?id=${id}`),
  pay: open(({ payorderid }) => cashierLink(payorderid)),
  payBalance: open(({ balance_pay_orderid }) => cashierLink(balance_pay_orderid)),
  voucher: open(({ payorderid }) => `/pagesExt/pay/transfer?id=${payorderid}`),
  refund: open(({ id, totalprice }, view) => {
    // Only the list passes the total along in the link.
    const price = view === 'list' ? `&price=${totalprice}` : ''
    return `/pagesExt/order/refundSelect?orderid=${id}${price}`
  }),
  refunds: open(({ id }) => `/pagesExt/order/refundlist?orderid=${id}`),
  sendBack: open(({ id }) => `/pagesA/handwork/hand?orderid=${id}`),
  sentBack: open(({ id }) => `/pagesA/handwork/handlist?orderid=${id}`),
  card: open(({ id }) => `/pagesB/order/uploadcard?orderid=${id}`),
  reviewShop: open(({ id }) => `/pagesExt/order/commentdp?orderid=${id}`),
  reorder: open(({ prolist = [] }) => {
    // Units are joined by commas and lines by dashes: two lines give `11,21,1-12,22,3`, as
    // product, `ggid` and number.
    const lines = prolist.map(({ proid, ggid, num }) => `${proid},${ggid},${num}`)
    return `/pagesB/shop/buy?prodata=${lines.join('-')}`
  }),

  close: (page, order) => closeOrder(page, 'shop', order),
  async receive(page, order, view) {
    // The review is offered only in the list, and only once the receipt has gone through.
    const isReceived = await receiveOrder(page, 'shop', order, view)
    if (isReceived && view === 'list') await offerReview(page, order)
  },
  remove: (page, order, view) => removeOrder(page, 'shop', order, view),
  handOver: (page, { id }) =>
    page.act(
      'ApiTransferOrderParentCheck/transferOrder',
      { id },
      {
        waiting: '加载中',
        quiet: true,
        // Reads the order again to see whether the hand-over took place: undefined if no detail
        // comes back, false while the flag is still set, otherwise a message of the shape that
        // `then` reads.
        async lost() {
          const answer = await App.get('ApiOrder/detail', { id })
          if (!answer?.detail) return undefined
          return !isSet(answer.detail.transfer_order_parent_check) && { msg: '已转给上级审核' }
        },
        // The page loads its data again a second later, so the message comes first.
        then({ msg }) {
          App.alert(msg || '操作成功')
          page.after(1000, page.getdata)
        },
      },
    ),

  // The order's id goes along only from the detail page, and only with `hexiao_code_member` set.
  code: (page, { id, hexiao_qr = '', hexiao_num_remain, hexiao_code_member }, view) =>
    showCode(page, {
      code: hexiao_qr,
      remaining: hexiao_num_remain,
      orderid: view === 'detail' && isSet(hexiao_code_member) ? id : undefined,
    }),

  track,
  // The detail page tracks a copy with 自提 as the carrier and the order's own number as the
  // waybill, so the order itself is not changed. Parcels in `express_content` still come first in
  // `track`.
  pickupTrack: (page, order, view) =>
    track(page, view === 'list' ? order : { ...order, express_com: '自提', express_no: order.ordernum }),

  // A `url` in the answer is followed, an answer without one is shown as an error, and no answer
  // does nothing.
  async evaluate(page, { id }) {
    const answer = await App.post('ApiOrder/pingceOrder', { id })
    if (answer?.url) page.goto(answer.url)
    else if (answer) App.error(answer.msg)
  },

  async instalments(page, { id }) {
    const answer = await App.showLoading(() => App.post('ApiOrder/getFenqidata', { orderid: id }))
    if (!answer) return
    if (isRefused(answer, '1')) App.error(answer.msg)
    else await page.openDialog(InstalmentsDialog, { orderid: id, periods: toList(answer.data) })
  },
}

/** The buttons of a shop order, ready to be pressed. */
export function shopButtons(
  page: OpenPage,
  order: OrderRecord,
  view: View,
  canrefund: boolean,
): OrderButton[] {
  // A button without an effect gets no `run`. `void` drops the result, so nobody waits for the
  // effect to finish.
  return shopActions(order, view, canrefund).map(({ text, look, effect }) => ({
    text,
    look,
    run: effect && (() => void effects[effect](page, order, view)),
  }))
}
