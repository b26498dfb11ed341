/*
 * Decides which buttons an order shows and what each of them sets off. A rule looks at the order,
 * the view and whether refunds are given, and answers with a button or with false. `shopActions`
 * walks the names that `views` lists for the view and keeps the buttons, so a rule settles whether
 * a button stands and `views` settles where. An effect is only a name at this point; nothing is
 * carried out here.
 */
import { isOn, isSet, same, toNumber } from '@/app'
import { isAt, payWays } from '@/components/orders/order-state'
import type { OrderRecord } from '@/records/order'
import { isPickup, type View } from '@/components/orders/line-orders/deeds'
import type { OrderButton } from '@/components/orders/order-actions/order-button'

/** What a button does; `shop-effects.ts` carries it out. */
export type ShopEffect =
  | 'follow'
  | 'workorder'
  | 'invoice'
  | 'instalments'
  | 'detail'
  | 'handOver'
  | 'close'
  | 'pay'
  | 'voucher'
  | 'refund'
  | 'pickupTrack'
  | 'track'
  | 'payBalance'
  | 'receive'
  | 'evaluate'
  | 'code'
  | 'refunds'
  | 'sendBack'
  | 'sentBack'
  | 'remove'
  | 'reorder'
  | 'card'
  | 'reviewShop'

/**
 * `effect` stays out where a press sets nothing off, as with 运输中 and 转账待审核.
 */
type ShopButton = Omit<OrderButton, 'run'> & { effect?: ShopEffect }

type Rule = (order: OrderRecord, view: View, canrefund: boolean) => ShopButton | false

const plain = (text: string, effect?: ShopEffect): ShopButton => ({ text, look: 'plain', effect })
const primary = (text: string, effect?: ShopEffect): ShopButton => ({ text, look: 'primary', effect })
/**
 * Goes through `same` because numbers may arrive as text: a `paytypeid` of `'5'` has to count as
 * 5.
 */
const isAny = (value: unknown, ...wanted: number[]) => wanted.some((one) => same(value, one))

/**
 * The detail page does not count `collectable` as sent, so at status 8 only the list offers
 * refund, tracking and receipt.
 */
function isSent(order: OrderRecord, view: View): boolean {
  return isAt(order, 'underway') || (view === 'list' && isAt(order, 'collectable'))
}

/**
 * The last condition counts units: with a `procount` of 2, a `refundnum` of 1 still leaves
 * something to ask for, while 2 ends it.
 */
function canBeRefunded(order: OrderRecord, canrefund: boolean): boolean {
  const { paytypeid, order_can_refund, refundnum, procount } = order
  return (
    canrefund &&
    !same(paytypeid, payWays.cash) &&
    isOn(order_can_refund) &&
    toNumber(refundnum) < toNumber(procount)
  )
}

/** On its way, with nothing left to pay. */
function isComing(order: OrderRecord, view: View): boolean {
  // Settled means marked as paid or nothing due. A balance of 5 with a pay status of 0 is neither,
  // so 确认收货 stays away until it is paid.
  const isSettled = isOn(order.balance_pay_status) || toNumber(order.balance_price) === 0
  return isSent(order, view) && !same(order.paytypeid, payWays.cash) && isSettled
}

/**
 * `satisfies` checks each rule against `Rule` but keeps the exact keys, so that `views` can name
 * only rules that exist.
 */
const rules = {
  // Needs both the link and the words. With a `payafter_username` the button still stands, but
  // without an effect.
  followUp: ({ payaftertourl, payafterbtntext, payafter_username }) =>
    !!payaftertourl && !!payafterbtntext && plain(payafterbtntext, payafter_username ? undefined : 'follow'),
  workorder: ({ isworkorder }) => isOn(isworkorder) && plain('发起工单', 'workorder'),
  invoice: ({ status, invoice }) =>
    isAt({ status }, 'paid', 'underway', 'done') && isSet(invoice) && plain('发票', 'invoice'),
  instalments: ({ is_fenqi }) => isOn(is_fenqi) && plain('分期详情', 'instalments'),
  detail: () => plain('详情', 'detail'),
  handOver: ({ status, transfer_order_parent_check }) =>
    !isAt({ status }, 'closed') && isSet(transfer_order_parent_check) && plain('转给上级审核', 'handOver'),
  close: ({ status }) => isAt({ status }, 'unpaid') && plain('关闭订单', 'close'),
  // Transfers are left to `voucher`. In the list an order in instalments gets 分期详情 instead, while
  // its detail page still offers the payment.
  pay: ({ status, paytypeid, is_fenqi, payorderid }, view) =>
    isAt({ status }, 'unpaid') &&
    isSet(payorderid) &&
    !same(paytypeid, payWays.transfer) &&
    !(view === 'list' && isOn(is_fenqi)) &&
    primary('去付款', 'pay'),
  // `transfer_check` picks the button: 1 lets a voucher be handed in, 0 and -1 only tell how the
  // transfer stands. Any other value gives no button, and `pay` does not step in, since it leaves
  // transfers out.
  voucher({ status, paytypeid, transfer_check }, view) {
    if (!isAt({ status }, 'unpaid') || !same(paytypeid, payWays.transfer)) return false
    if (isAny(transfer_check, 1)) return primary(view === 'list' ? '付款凭证' : '上传付款凭证', 'voucher')
    if (isAny(transfer_check, 0)) return primary('转账待审核')
    return isAny(transfer_check, -1) && primary('转账已驳回')
  },
  refundPaid: (order, view, canrefund) =>
    isAt(order, 'paid') &&
    !(view === 'list' && isOn(order.is_fenqi)) &&
    canBeRefunded(order, canrefund) &&
    plain('退款', 'refund'),
  // Asks for other states than `refundPaid`, so 退款 stands once at most. Instalments hold back only
  // the other one, and only in the list.
  refundSent: (order, view, canrefund) =>
    isSent(order, view) && canBeRefunded(order, canrefund) && plain('退款', 'refund'),
  pickupTrack: (order) =>
    isAt(order, 'paid') &&
    isPickup(order) &&
    isOn(order.freight_type1_shipping_status) &&
    plain('查看物流', 'pickupTrack'),
  // A completed order can still be tracked from its detail page but not from the list. Freight
  // types 3 and 4 get no tracking in either.
  track: (order, view) =>
    (isSent(order, view) || (view === 'detail' && isAt(order, 'done'))) &&
    !isAny(order.freight_type, 3, 4) &&
    plain(order.express_type === 'express_wx' ? '订单跟踪' : '查看物流', 'track'),
  // Shuts out `receive` and `onItsWay`: an open balance above 0 is just what `isComing` refuses.
  payBalance: (order, view) =>
    isSent(order, view) &&
    isAny(order.balance_pay_status, 0) &&
    toNumber(order.balance_price) > 0 &&
    primary('支付尾款', 'payBalance'),
  receive: (order, view) =>
    isComing(order, view) && isSet(order.can_collect) && primary('确认收货', 'receive'),
  // The other half of `receive`: `can_collect` decides between the two, so they never stand
  // together.
  onItsWay: (order, view) => isComing(order, view) && !isSet(order.can_collect) && plain('运输中'),
  evaluate: ({ is_pingce, pingce_status }) =>
    isOn(is_pingce) && plain(isAny(pingce_status, 2) ? '查看测评' : '测评', 'evaluate'),
  code: ({ status, freight_type, hexiao_qr }) =>
    isAt({ status }, 'paid', 'underway', 'collectable') &&
    isAny(freight_type, 1, 5) &&
    !!hexiao_qr &&
    plain('核销码', 'code'),
  refunds: ({ refundCount, is_fenqi }, view) =>
    isSet(refundCount) && !(view === 'list' && isOn(is_fenqi)) && plain('查看退款', 'refunds'),
  // Units sent back must stay below those bought: 1 of 2 keeps the button, 2 of 2 removes it.
  sendBack: ({ ishand, status, canhand, hand_num, procount }) =>
    isOn(ishand) &&
    isAt({ status }, 'done') &&
    isSet(canhand) &&
    toNumber(hand_num) < toNumber(procount) &&
    plain('回寄', 'sendBack'),
  sentBack: ({ ishand, handCount }) => isOn(ishand) && isSet(handCount) && plain('查看回寄', 'sentBack'),
  remove: ({ status }) => isAt({ status }, 'done', 'closed') && plain('删除订单', 'remove'),
  reorder: ({ status }) => isAt({ status }, 'done') && plain('再来一单', 'reorder'),
  card: ({ isNeedCard }) => isOn(isNeedCard) && plain('补充资料', 'card'),
  reviewShop: ({ bid, status, iscommentdp }) =>
    toNumber(bid) > 0 &&
    isAt({ status }, 'done') &&
    isAny(iscommentdp, 0) &&
    primary('评价店铺', 'reviewShop'),
  // Shares its effect with `reviewShop`, so both open the same page. Only the detail view lists
  // it; in the list a reviewed order shows neither.
  shopReview: ({ bid, status, iscommentdp }) =>
    toNumber(bid) > 0 && isAt({ status }, 'done') && isOn(iscommentdp) && plain('查看评价', 'reviewShop'),
} satisfies Record<string, Rule>

/** Which buttons a view knows, from left to right. */
const views: Record<View, (keyof typeof rules)[]> = {
  list: [
    'invoice', 'instalments', 'detail', 'handOver', 'close', 'pay', 'voucher', 'refundPaid', 'pickupTrack',
    'refundSent', 'track', 'payBalance', 'receive', 'onItsWay', 'code', 'refunds', 'sendBack', 'sentBack',
    'remove', 'reorder', 'card', 'reviewShop',
  ],
  detail: [
    'followUp', 'workorder', 'handOver', 'close', 'pay', 'voucher', 'refundPaid', 'track', 'pickupTrack',
    'invoice', 'evaluate', 'refundSent', 'receive', 'onItsWay', 'payBalance', 'code', 'refunds', 'sendBack',
    'sentBack', 'remove', 'reviewShop', 'shopReview',
  ],
} // prettier-ignore

/** The buttons of a shop order. */
export function shopActions(order: OrderRecord, view: View, canrefund: boolean): ShopButton[] {
  // The rules take differing numbers of parameters; the cast lets them all be called alike, and a
  // rule ignores the arguments that it does not name.
  return views[view]
    .map((name) => (rules[name] as Rule)(order, view, canrefund))
    .filter((button): button is ShopButton => !!button)
}
