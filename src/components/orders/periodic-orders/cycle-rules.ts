/*
 * Holds the words, buttons and amounts of orders that are delivered in several stages. The order
 * and each of its stages have a status of their own, with separate words: `orderWord` reads the
 * first, `stageWord` the second, and `waitingFor` needs both. Orders that are fetched take other
 * words than those that are brought.
 */
import { filled, isOn, t, toNumber, yuan } from '@/app'
import { isPickup, isRefundable, type Deeds } from '@/components/orders/line-orders/deeds'
import { customerWords, isAt, wordAt } from '@/components/orders/order-state'
import type { Fact } from '@/components/orders/order-parts/fact'
import { refundWords } from '@/components/orders/line-orders/order-states'
import type { CycleOrder, CycleStage } from '@/records/cycle'

export const cycleWords = { ...customerWords, paid: '待配送', underway: '配送中' }
/**
 * Paid and underway read the same here: a buyer who fetches the goods sees no difference between
 * them.
 */
const fetchedWords = { ...customerWords, paid: '待提货', underway: '待提货' }

/** How an order stands, in a word. */
export const orderWord = (order: CycleOrder) => wordAt(order, isPickup(order) ? fetchedWords : cycleWords)

/** How one of its deliveries stands; nothing while it is only planned. */
export function stageWord(stage: CycleStage): string {
  // The place in the list is the stage's status, so the order of the words matters: 2 gives "配送中"
  // here and "待提货" below. Status 0 gives "", as does a number past the end.
  const brought = ['', '待配送', '配送中', '已收货', '已取消']
  const fetched = ['', '备货中', '待提货', '已提货', '已取消']
  return (isPickup(stage) ? fetched : brought)[toNumber(stage.status)] ?? ''
}

/** When a delivery comes, and how. */
export const stageFacts = (stage: CycleStage, { qsnum }: CycleOrder): Fact[] => [
  ['配送期数', filled`第${stage.cycle_number}/${qsnum}期`],
  ['配送日期', stage.ps_date],
  ['每期数量', filled`${stage.num}件`],
  ['配送公司', stage.express_com],
  ['配送单号', stage.express_no],
  ['发货时间', stage.send_time],
  ['收货时间', stage.collect_time],
]

/** The delivery that the member may wait for: "第3/8期 2026-12-30 配送中"; "" without one. */
export function waitingFor(order: CycleOrder): string {
  const { stage, qsnum, freight_type } = order
  // A stage may come with an order that is unpaid, done or closed; nobody waits for it then.
  if (!stage || !isAt(order, 'paid', 'underway')) return ''
  // The order's `freight_type` only fills in for a stage that has none, because the stage is
  // spread after it.
  const word = stageWord({ freight_type, ...stage })
  return [filled`第${stage.cycle_number}/${qsnum}期`, stage.ps_date, word].filter(Boolean).join(' ')
}

/**
 * Entries that don't apply stay in the list as false, and the rest keep this order: a finished
 * order without a review gives "配送计划", then "review".
 */
function deedsOf(order: CycleOrder): Deeds {
  return [
    isAt(order, 'unpaid') && 'close',
    isAt(order, 'unpaid') && 'pay',
    isAt(order, 'paid', 'underway') && isRefundable(order) && 'refund',
    isAt(order, 'paid', 'underway', 'done') && {
      text: '配送计划',
      link: `/pagesExt/cycle/planList?orderid=${order.id}`,
    },
    isAt(order, 'closed') && 'remove',
    isAt(order, 'done') && (isOn(order.iscomment) ? 'reviewed' : 'review'),
  ]
}

/**
 * The list puts the way to the order's page first; that page itself takes the same deeds without
 * it.
 */
export const listDeeds = (order: CycleOrder): Deeds => ['detail', ...deedsOf(order)]
export const detailDeeds = deedsOf

/** What the order costs, line by line as the server says it. */
export function amountsOf(order: CycleOrder): Fact[] {
  // An amount of 0 gives false instead of a text, so no discount or fee of nothing is told.
  const some = (sign: string, amount: unknown) => toNumber(amount) > 0 && `${sign}￥${yuan(amount)}`
  return [
    ['商品金额', filled`￥${yuan(order.product_price)}`],
    [`${t('会员')}折扣`, some('-', order.leveldk_money)],
    ['配送方式', order.freight_text],
    [isPickup(order) ? '服务费' : '运费', some('+', order.freight_price)],
    [`${t('优惠券')}抵扣`, some('-', order.coupon_money)],
    [isAt(order, 'unpaid', 'closed') ? '应付款' : '实付款', filled`￥${yuan(order.totalprice)}`],
    ['退款', refundWords(order)],
    ['审核备注', order.refund_checkremark],
  ]
}
