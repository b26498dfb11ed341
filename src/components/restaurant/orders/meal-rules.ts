import { App, cents, filled, inYuan, isOn, same, t, toNumber, yuan, type OpenPage } from '@/app'
import { endpointOf, linkOf, type LineName } from '@/components/goods/selling-lines/lines'
import {
  isPickup,
  isRefundable,
  isShipped,
  type Deeds,
  type View,
} from '@/components/orders/line-orders/deeds'
import { customerWords, isAt, payWays, tabsOf, wordAt } from '@/components/orders/order-state'
import type { Fact } from '@/components/orders/order-parts/fact'
import { refundWords, timesOf } from '@/components/orders/line-orders/order-states'
import { trackLink } from '@/components/orders/order-parts/track-link'
import { isByWeight } from '@/components/restaurant/dish/dish-rules'
import type { Family } from '@/components/restaurant/family'
import type { MealLine, MealRecord } from '@/records/meal'

/** How a meal that is ready gets to its guest, in a word and at length. */
export function wayOf({ atTable }: Family, order: Partial<MealRecord>): [word: string, words: string] {
  if (atTable && !order.express_com) return ['上菜中', '正在为您上菜']
  return isPickup(order) ? ['待取餐', '餐品已备好，请到店取餐'] : ['配送中', '骑手正在为您配送']
}

const words = { ...customerWords, paid: '已付款' }

export const mealTabs = (family: Family) => ({
  ...tabsOf({ ...words, underway: wayOf(family, {})[0] }, 'unpaid', 'paid', 'underway', 'done'),
  10: '退款',
})

/** How an order stands, in a word. */
export function mealState(family: Family, order: MealRecord): string {
  const isPaidThere = family.atTable && same(order.paytypeid, payWays.cash)
  if (isPaidThere && isAt(order, 'paid')) return '线下付款'
  return wordAt(order, { ...words, underway: wayOf(family, order)[0] })
}

/** What happens next with it. */
export function nextStep(family: Family, order: MealRecord): string {
  if (isAt(order, 'paid')) return '等待商家接单'
  if (isAt(order, 'accepted')) return '厨房正在制作'
  return isAt(order, 'underway') ? wayOf(family, order)[1] : ''
}

/** What can be done with an order, in its list and on its own page. */
export function mealDeeds({ line, folder, atTable }: Family, order: MealRecord, view: View): Deeds {
  const { id, express_com } = order
  const inCash = same(order.paytypeid, payWays.cash)
  // What is served or fetched is only followed when somebody brings it after all.
  const isBrought = !!express_com || (!atTable && !isPickup(order))
  const track = isShipped(order) &&
    isBrought &&
    (!atTable || view === 'detail') && { text: '配送详情', link: trackLink(order, `${folder}/logistics`) }
  return [
    view === 'list' && 'detail',
    atTable &&
      isAt(order, 'unpaid') &&
      same(order.is_bar_table_order, 0) && {
        text: '加菜',
        primary: true,
        run: (page) => addDishes(page, line, order),
      },
    !atTable && isAt(order, 'unpaid') && 'close',
    isAt(order, 'unpaid') && (atTable && !isOn(order.is_topay) ? payToWaiter : 'pay'),
    !atTable && isAt(order, 'paid') && 'cancel',
    isAt(order, 'accepted', 'underway') && isRefundable(order) && 'refund',
    isAt(order, 'underway') && track,
    isAt(order, 'underway') && !inCash && 'receive',
    view === 'detail' && isAt(order, 'paid', 'accepted', 'underway') && !!order.hexiao_qr && 'code',
    !atTable && isAt(order, 'done', 'closed') && 'remove',
    isAt(order, 'done') && track,
    isAt(order, 'done') &&
      same(order.iscommentdp, 0) && {
        text: '评价店铺',
        primary: true,
        link: linkOf(line, 'commentdp', { orderid: id }),
      },
  ]
}

/** At the table where the guests sit by now: they may have been moved since the page was loaded, if that can be had. */
async function addDishes(page: OpenPage, line: LineName, order: MealRecord) {
  const answer = await App.showLoading(() =>
    App.report<{ detail?: MealRecord }>(endpointOf(line, 'orderdetail'), { id: order.id }),
  )
  const now = answer?.detail ?? order
  const { tableid = '', bid, renshu = '' } = now
  if (isAt(now, 'unpaid')) page.goto(linkOf(line, 'index', { tableId: tableid, bid, renshu }))
  else void page.getdata()
}

const payToWaiter = { text: '去付款', primary: true, run: () => App.alert('请呼叫服务员结账') }

/** A dish is reviewed once it has been eaten; the review can always be read. */
export function dishDeeds({ line }: Family, order: MealRecord, { id, iscomment }: MealLine): Deeds {
  const text = isOn(iscomment) ? '查看评价' : '去评价'
  return [isAt(order, 'done') && { text, link: linkOf(line, 'comment', { ogid: id }) }]
}

/** A dish as a line of an order, with its add-ons in name and price. */
export function dishLine({ atTable }: Family, dish: MealLine): MealLine {
  const { ggname = '', jltitle = '', jlprice, sell_price, num, product_type, ...rest } = dish
  const isWeighed = atTable && isByWeight({ product_type })
  const price = filled`${sell_price}` && inYuan(cents(sell_price) + cents(jlprice))
  return {
    ...rest,
    ggname: atTable && !ggname ? '' : ggname + jltitle,
    sell_price: isWeighed ? `${price}/斤` : price,
    num: isWeighed ? `${num}斤` : num,
  }
}

/** What the order costs, line by line. */
export function mealAmounts(order: MealRecord): Fact[] {
  const promotion = toNumber(order.cuxiao_money)
  const rows: [label: string, amount: unknown, sign?: '+' | '-'][] = [
    ['菜品金额', order.product_price],
    [`${t('会员')}折扣`, order.leveldk_money, '-'],
    ['满减活动', order.manjian_money, '-'],
    ['茶位费', order.tea_fee, '+'],
    ['打包费', order.pack_fee, '+'],
    ['配送费', order.freight_price, '+'],
    ['服务费', order.service_money, '+'],
    ['促销活动', Math.abs(promotion), promotion < 0 ? '-' : '+'],
    [`${t('优惠券')}抵扣`, order.coupon_money, '-'],
    [`${t('积分')}抵扣`, order.scoredk_money, '-'],
    ['实付款', order.totalprice],
  ]
  return [
    ...rows
      .filter(([, amount, sign]) => !sign || toNumber(amount) > 0)
      .map(([label, amount, sign = '']): Fact => [label, filled`${sign || ' '}￥${yuan(amount)}`.trim()]),
    ['退款状态', refundWords(order).trim()],
    ['退款原因', toNumber(order.refund_status) ? order.refund_reason : ''],
    ['审核备注', order.refund_checkremark],
  ].filter((row): row is Fact => !!row[1])
}

/** Where, when and how it was ordered. */
export function mealFacts(order: MealRecord): Fact[] {
  const [made, paid, served, done] = timesOf(order)
  return [
    ['桌台', order.tablename],
    ['用餐人数', toNumber(order.renshu) || ''],
    ['配送方式', order.freight_text],
    [isPickup(order) ? '取货时间' : '配送时间', order.freight_time],
    made,
    paid,
    ['出餐时间', served[1]],
    ['完成时间', done[1]],
    ['支付方式', order.paytype],
    ['备注', order.message],
  ]
}
