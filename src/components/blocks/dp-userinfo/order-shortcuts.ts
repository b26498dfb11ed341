/*
 * Turns the block's settings and the member's order counts into rows of shortcuts. The shop's row
 * is either built in or put together by the designer, and the row for points orders follows on its
 * own switch. Links to the order lists carry their tab in `st`, while shop refunds have a page of
 * their own.
 */
import { isOn, same, t, toList } from '@/app'
import { linkOf } from '@/components/goods/selling-lines/lines'
import { customerWords } from '@/components/orders/order-state'
import type { OrderCounts, UserinfoData, UserinfoParams } from '@/records/userinfo'

interface Shortcut {
  text?: string
  /** The name of an icon or the address of a picture. */
  icon?: string
  count?: number | string
  link: string
}

export interface OrderRow {
  title?: string
  all: string
  shortcuts: Shortcut[]
}

const orderlist = linkOf('shop', 'orderlist')
const refundlist = '/pagesExt/order/refundlist'
const scorelist = linkOf('scoreshop', 'orderlist')

/**
 * The position is the tab number: underway stands third, so it links to ?st=2 and reads count2.
 * Moving an entry changes both.
 */
const steps = [
  { text: customerWords.unpaid, icon: 'pending-payment' },
  { text: customerWords.paid, icon: 'tosend' },
  { text: customerWords.underway, icon: 'logistics' },
  { text: customerWords.done, icon: 'completed-o' },
]

const stepsOf = (list: string, counts: OrderCounts = {}): Shortcut[] =>
  steps.map((step, st) => ({ ...step, count: counts[`count${st}`], link: `${list}?st=${st}` }))

/** The rows of orders that the designer shows, each with its way to the whole list. */
export function orderRows(params: UserinfoParams, { orderinfo, scoreshoporder }: UserinfoData): OrderRow[] {
  const rows: OrderRow[] = []
  // A missing, empty or zero showtype means the built-in row; a value other than 0 or 1 gives no
  // shop row.
  const kind = String(params.showtype || 0)
  if (isOn(params.ordershow) && kind === '0') {
    const shortcuts = stepsOf(orderlist, orderinfo)
    shortcuts.push({ text: '退款/售后', icon: 'after-sale', count: orderinfo?.count4, link: refundlist })
    // A missing flag becomes NaN and '0' becomes 0, so neither adds the shortcut.
    if (Number(orderinfo?.transfer_order_parent_check)) {
      const link = '/pagesC/transferorderparent/orderlist'
      shortcuts.push({ text: '审核订单', icon: 'records-o', count: orderinfo?.count5, link })
    }
    rows.push({ title: '我的订单', all: orderlist, shortcuts })
  }
  if (isOn(params.ordershow) && kind === '1') {
    // An entry without `show` stays; '0' and an empty string both read as zero and drop it.
    const shortcuts = toList(params.orderData)
      .filter(({ show }) => show === undefined || Number(show) !== 0)
      .map(({ text, imgurl, num, type }) => ({ text, icon: imgurl, count: num, link: tabOf(type) }))
    rows.push({ title: params.ordertitle, all: orderlist, shortcuts })
  }
  if (isOn(params.scoreshopordershow)) {
    const shortcuts = stepsOf(scorelist, scoreshoporder)
    if (isOn(params.scoreshowrefund)) {
      // Refunds of points orders are tab 10 of the same list.
      const link = `${scorelist}?st=10`
      shortcuts.push({ text: '退款/售后', icon: 'after-sale', count: scoreshoporder?.count4, link })
    }
    rows.push({ title: `${t('积分')}兑换订单`, all: scorelist, shortcuts })
  }
  return rows
}

/** A designer's shortcut is named after the tab of the order list that it opens; 5 is the refunds. */
function tabOf(type: number | string = 'all'): string {
  // Type 1 gives ?st=1, and a missing type gives ?st=all.
  return same(type, 5) ? refundlist : `${orderlist}?st=${type}`
}
