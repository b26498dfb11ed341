/*
 * Lays out a verification record for the staff as goods and cards of labelled facts. `toldOf`
 * gives whole orders one common layout and looks up the other types in `layouts`, whose entries
 * share helpers for times, refunds and amounts. A fact that doesn't apply keeps its row with an
 * empty or false value, which is left to the drawing side to skip. Apart from that, `usesOf`
 * condenses a record into a text that can be compared before and after a verification.
 */
import { filled, isSet, same, t, timeText, toList, toNumber, yuan } from '@/app'
import {
  factWords,
  isAt,
  isStayAt,
  orderStates,
  payWays,
  stayStates,
  stayWordAt,
  stayWords,
  wordAt,
} from '@/components/orders/order-state'
import { paidWords } from '@/components/goods/points-shop/points-price'
import { isPickup } from '@/components/orders/line-orders/deeds'
import { refundStatus } from '@/components/orders/line-orders/order-states'
import type { OrderLineRecord } from '@/records/order'
import type { PointsPrice } from '@/records/points-good'
import type { VerificationRecord } from '@/records/verification'
import type { Fact } from '@/components/orders/order-parts/fact'

/** What the staff see of a record: the goods, and cards of facts. */
interface Told {
  /**
   * Partial, because some layouts build a line from a few fields of the record itself.
   */
  lines?: Partial<OrderLineRecord & PointsPrice>[]
  /**
   * Each inner list is one card.
   */
  facts?: Fact[][]
  /** There is no order behind it, so the facts need a heading. */
  bare?: boolean
}

/**
 * A type in this list gets the common layout of `toldOf`, which never looks for it in `layouts`.
 */
const orderTypes = [
  'shop',
  'collage',
  'lucky_collage',
  'kanjia',
  'seckill',
  'tuangou',
  'scoreshop',
  'cycle',
  'restaurant_shop',
  'restaurant_takeaway',
]
/** Whole orders: with who gets them, and where. */
export const isOrder = (type: string) => orderTypes.includes(type)

/** What is told of a record by the `type` of its code. Coupons, forms and authorisations are drawn by themselves. */
export function toldOf(type: string, record: VerificationRecord): Told {
  if (isOrder(type))
    return { lines: toList(record.prolist), facts: [times(record), orderAmounts(type, record)] }
  // A type without a layout yields an empty object, so both `lines` and `facts` may be undefined
  // for the caller.
  return layouts[type]?.(record) ?? {}
}

/**
 * Keyed by the `type` of the code. The helpers used here are constants declared further down,
 * which works because the layouts run only when `toldOf` is called.
 */
const layouts: Record<string, (record: VerificationRecord) => Told> = {
  shopproduct: (record) => ({
    lines: lineOf(record),
    facts: [
      [
        ...orderTimes(record),
        ['已核销数', filled`${record.ogdata?.hexiao_num}`],
        ['本次核销数', filled`${record.hxnum}`, 'strong'],
      ],
    ],
  }),
  // The number for this verification comes from `now_hxnum` here, not from `hxnum` as with
  // `shopproduct`.
  takeaway_order_product: (record) => ({
    lines: lineOf(record),
    facts: [[...orderTimes(record), ['本次核销数', filled`${record.now_hxnum}`, 'strong']]],
  }),
  gift_bag: (record) => ({
    lines: toList(record.prolist),
    facts: [[...orderTimes(record), ['实付款', filled`￥${yuan(record.totalprice)}`], ...refund(record)]],
  }),
  // The variant name is blanked on a copy of the line, so `ogdata` in the record keeps its own.
  gift_bag_goods: (record) => ({
    lines: lineOf(record).map((line) => ({ ...line, ggname: '' })),
    facts: [
      [
        ...orderTimes(record),
        ['已核销数', filled`${record.ogdata?.hexiao_num}`],
        ['本次核销数', filled`${record.hxnum}`, 'strong'],
      ],
    ],
  }),
  // What the winner filled in follows as further rows, labelled by the keys of `formdata`: { 电话:
  // '1' } adds a row 电话 with "1".
  choujiang: ({ name, jxmc, createtime, formdata }) => ({
    bare: true,
    facts: [
      [
        ['核销类型', '抽奖奖品'],
        ['活动名称', name],
        ['奖品名称', jxmc],
        ['中奖时间', minuteOf(createtime)],
        ...(formdata ? (Object.entries(formdata) as Fact[]) : []),
      ],
    ],
  }),
  huodong_baoming: (record) => ({ bare: true, facts: [signUp('活动报名', record)] }),
  business_miandan: (record) => ({ bare: true, facts: [signUp('商户免单', record)] }),
  // The price is taken out of the record and gates the payment rows: time and way of payment need
  // a paid state and a price above 0, so one that cost nothing shows neither. A status other than
  // 1 or 2 has no word.
  hbtk: ({ pic, name, price, ...record }) => ({
    lines: [{ pic, name, sell_price: price }],
    facts: [
      [
        ['下单时间', timeText(record.createtime)],
        ['支付时间', isPaid(record) && toNumber(price) > 0 && timeText(record.paytime)],
        ['支付方式', isPaid(record) && toNumber(price) > 0 && record.paytype],
        ['支付金额', toNumber(price) > 0 && `￥${yuan(price)}`],
        ['订单状态', { 1: '待核销', 2: '已核销' }[toNumber(record.status)]],
      ],
    ],
  }),
  // Three cards: the guest with the dates, the times, and the amounts. The confirmation time waits
  // for a state beyond paid; the times of arrival and departure both hang on the state `arrived`.
  hotel: (record) => ({
    lines: [{ pic: record.pic, name: record.title, sell_price: record.sell_price }],
    facts: [
      [
        ['入住姓名', record.linkman],
        ['联系手机', record.tel],
        ['入住日期', record.in_date],
        ['离店日期', record.leave_date],
      ],
      [
        ...orderTimes(record),
        ['确认时间', toNumber(record.status) > stayStates.paid && timeText(record.confirm_time)],
        ['到店时间', isStayAt(record, 'arrived') && timeText(record.daodian_time)],
        ['离店时间', isStayAt(record, 'arrived') && timeText(record.collect_time)],
      ],
      stayAmounts(record),
    ],
  }),
}

/**
 * Goes by the number of the state, so each state above unpaid counts as paid, not just the one
 * right after it.
 */
const isPaid = ({ status }: VerificationRecord) => toNumber(status) > orderStates.unpaid
/**
 * Wraps the single good of a record as a list; without one the list is empty.
 */
const lineOf = ({ ogdata }: VerificationRecord) => (ogdata ? [ogdata] : [])
const minuteOf = (time: unknown) => timeText(time, 'Y-m-d H:i')

const signUp = (kind: string, { title, num, createtime }: VerificationRecord): Fact[] => [
  ['核销类型', kind],
  ['活动名称', title],
  ['核销数量', num],
  ['报名时间', minuteOf(createtime)],
]

/** When it was ordered and paid. */
function orderTimes(record: VerificationRecord): Fact[] {
  // Both payment rows need a paid state and a payment time. Cash then loses only the time: the way
  // of payment still shows.
  const hasTime = isPaid(record) && isSet(record.paytime)
  return [
    ['下单时间', timeText(record.createtime)],
    ['支付时间', hasTime && !same(record.paytypeid, payWays.cash) && timeText(record.paytime)],
    ['支付方式', hasTime && record.paytype],
  ]
}

/** The same with what has become of it since. */
const times = (record: VerificationRecord): Fact[] => [
  ...orderTimes(record),
  ['发货时间', toNumber(record.status) > orderStates.paid && timeText(record.send_time)],
  ['收货时间', isAt(record, 'done') && timeText(record.collect_time)],
]

/**
 * The reason shows only along with a refund status, whereas the remark doesn't depend on it.
 */
const refund = (record: VerificationRecord): Fact[] => [
  ['退款状态', refundStatus(record)],
  ['退款原因', refundStatus(record) && record.refund_reason],
  ['审核备注', record.refund_checkremark],
]

/** `amount` where `counts` says that there is one. */
const less = (amount: unknown, counts: unknown) => toNumber(counts) > 0 && filled`-￥${yuan(amount)}`

/**
 * Builds the second card of a whole order. Deductions go through `less`, which takes the amount
 * from one field and asks another whether it applies: a `disprice` of "0" hides the member
 * discount whatever `leveldk_money` holds. In the points shop the goods and the total are worded
 * with points, so a total of 0 with 90 points reads "90积分".
 */
function orderAmounts(type: string, record: VerificationRecord): Fact[] {
  const { stage, totalprice, totalscore, message } = record
  // Decides whether the time is labelled as fetching or delivery, and whether a service fee can
  // show.
  const isFetched = isPickup(record)
  const inPoints = type === 'scoreshop'
  return [
    ['总配送期数', filled`共${record.qsnum}期`],
    ['当前配送期数', filled`第${stage?.cycle_number}期`],
    ['每期数量', filled`共${stage?.num}件`],
    [
      '商品金额',
      inPoints ? paidWords(record.totalmoney, totalscore) : filled`￥${yuan(record.product_price)}`,
    ],
    [`${t('会员')}折扣`, less(record.leveldk_money, record.disprice)],
    ['满减活动', less(record.manjian_money, record.jianmoney)],
    ['配送方式', record.freight_text],
    ['服务费', isFetched && toNumber(record.freightprice) > 0 && filled`+￥${yuan(record.freight_price)}`],
    [isFetched ? '提货时间' : '配送时间', record.freight_time],
    [`${t('优惠券')}抵扣`, less(record.coupon_money, record.couponmoney)],
    [`${t('积分')}抵扣`, less(record.scoredk_money, record.scoredk)],
    ['实付款', inPoints ? paidWords(totalprice, totalscore) : filled`￥${yuan(totalprice)}`],
    ['订单状态', wordAt(record, factWords)],
    ...refund(record),
    ['备注', message || '无'],
    ...([1, 2, 3, 4, 5] as const).map((place): Fact => {
      // `field1data` holds a label and a value, and `field1` says whether the value shows. Where
      // the pair is absent the label is empty.
      const [label = '', value] = record[`field${place}data`] ?? []
      return [label, record[`field${place}`] && value]
    }),
  ]
}

/**
 * Points taken off and the amount paid share one place: with `scoredk` above 0 the deduction shows
 * and the paid amount doesn't. The words for unpaid, confirmed and left are replaced for the
 * staff; other states keep the usual ones.
 */
function stayAmounts(record: VerificationRecord): Fact[] {
  const { totalprice, fuwu_money, dikou_money, scoredk, message } = record
  return [
    ['押金', filled`￥${yuan(record.yajin_money)}`],
    ['服务费', toNumber(fuwu_money) > 0 && `￥${yuan(fuwu_money)}`],
    ['余额抵扣', less(dikou_money, dikou_money)],
    [`${t('优惠券')}抵扣`, less(record.coupon_money, record.couponmoney)],
    toNumber(scoredk) > 0
      ? [`${t('积分')}抵扣`, filled`-￥${yuan(record.scoredk_money)}`]
      : ['实付款', filled`￥${yuan(totalprice)}`],
    ['订单状态', stayWordAt(record, { ...stayWords, unpaid: '未付款', confirmed: '待使用', left: '已完成' })],
    ...refund(record),
    ['备注', message || '无'],
  ]
}

/** What a verification uses up, as far as the record tells it: another text than before means that there was one. */
export function usesOf({ status, used_count, ogdata, prolist }: VerificationRecord): string {
  // Each good adds two values in the order of the list, so the same goods in another order would
  // look like a change.
  const goods = toList(prolist).flatMap(({ is_hx, hexiao_num }) => [is_hx, hexiao_num])
  // Missing values become empty but keep their separators: status 1, no `used_count`, `hexiao_num`
  // 2 and a good with 0 and 1 give "1  2 0 1". A record with none of these gives "".
  return [status, used_count, ogdata?.hexiao_num, ...goods].join(' ').trim()
}
