import { App, cashierLink, isRefused, isSet, same, toNumber, type OpenPage } from '@/app'
import { tellRenewed } from '@/app/as-seen'
import { endpointOf, linkOf, type LineName } from '@/components/goods/selling-lines/lines'
import { removeRow } from '@/components/lists/record-deeds'
import type { OrderButton } from '@/components/orders/order-actions/order-button'
import { isAt } from '@/components/orders/order-state'
import { trackLink } from '@/components/orders/order-parts/track-link'
import { showCode } from '@/components/orders/pickup-code/show-code'
import type { LineOrderAnswer, LineOrderRecord } from '@/records/line-order'

/** An order in its list, or on a page of its own. */
export type View = 'list' | 'detail'

/** What orders of nearly all lines can have done to them. */
type Deed = keyof typeof deeds

/** A button of one line alone: it leads somewhere, does something, or only tells. */
interface OwnButton {
  text: string
  link?: string
  run?: (page: OpenPage) => unknown
  primary?: boolean
}

/** The buttons of an order, from left to right, as a line's rules name them. */
export type Deeds = (Deed | OwnButton | false | undefined)[]

interface Pressed {
  page: OpenPage
  line: LineName
  order: LineOrderRecord
  view: View
  /** What a refund may come to. */
  price?: number | string
}

const deeds = {
  detail: {
    text: '详情',
    run: ({ page, line, order }) => page.goto(linkOf(line, 'orderdetail', { id: order.id })),
  },
  close: { text: '关闭订单', run: ({ page, line, order }) => closeOrder(page, line, order) },
  cancel: { text: '取消订单', run: ({ page, line, order }) => cancelOrder(page, line, order) },
  /** A paid order that the server still lets go. */
  closePaid: { text: '取消订单', run: ({ page, line, order }) => closeOrder(page, line, order) },
  pay: {
    text: '去付款',
    primary: true,
    run: ({ page, order }) => page.goto(cashierLink(order.payorderid)),
  },
  refund: {
    text: '申请退款',
    run: ({ page, line, order, price = order.totalprice ?? '' }) =>
      page.goto(linkOf(line, 'refund', { orderid: order.id, price })),
  },
  track: { text: '查看物流', run: ({ page, order }) => page.goto(trackLink(order)) },
  receive: {
    text: '确认收货',
    primary: true,
    run: ({ page, line, order, view }) => receiveOrder(page, line, order, view),
  },
  code: { text: '核销码', run: ({ page, order }) => showCode(page, { code: order.hexiao_qr ?? '' }) },
  remove: { text: '删除订单', run: ({ page, line, order, view }) => removeOrder(page, line, order, view) },
  invoice: {
    text: '发票',
    run: ({ page, line, order }) => page.goto(`/pagesExt/order/invoice?type=${line}&orderid=${order.id}`),
  },
  review: {
    text: '去评价',
    run: ({ page, line, order }) => page.goto(linkOf(line, 'comment', { orderid: order.id })),
  },
  reviewed: {
    text: '查看评价',
    run: ({ page, line, order }) => page.goto(linkOf(line, 'comment', { orderid: order.id })),
  },
} satisfies Record<string, { text: string; primary?: boolean; run: (pressed: Pressed) => unknown }>

type Order = Pick<LineOrderRecord, 'id'>

/** The page loads anew whatever the answer, so that it shows what is true now; doing it twice does no harm. */
export const anew = { then: 'reload', lost: 'again' } as const

/** A booking can be closed after its payment too: who doesn't know yet that it has been paid sees that first. */
async function isUnpaidStill(page: OpenPage, line: LineName, { id }: Order): Promise<boolean> {
  const look = () => App.get<LineOrderAnswer>(endpointOf(line, 'orderdetail'), { id })
  const now = await App.showLoading(look)
  if (!now?.detail || isAt(now.detail, 'unpaid')) return !!now
  tellRenewed()
  void page.getdata()
  return false
}

export function closeOrder(page: OpenPage, line: LineName, order: Order & Pick<LineOrderRecord, 'status'>) {
  const mayBePaid = line === 'yuyue' && isAt(order, 'unpaid')
  const confirm = async () =>
    (await App.confirm('确定要关闭该订单吗?')) && (!mayBePaid || isUnpaidStill(page, line, order))
  return page.act(endpointOf(line, 'closeOrder'), { orderid: order.id }, { ...anew, confirm })
}

/** Gives a paid order back before anybody has begun with it. */
const cancelOrder = (page: OpenPage, line: LineName, { id }: Order) =>
  page.act(endpointOf(line, 'quxiao'), { orderid: id }, { ...anew, confirm: '确定要取消订单吗?' })

export function receiveOrder(page: OpenPage, line: LineName, { id }: Order, view: View) {
  const waiting = view === 'list' ? '提交中' : '收货中'
  const sent = { orderid: id }
  return page.act(endpointOf(line, 'orderCollect'), sent, { ...anew, confirm: '确定要收货吗?', waiting })
}

export function removeOrder(page: OpenPage, line: LineName, order: Order, view: View) {
  const endpoint = endpointOf(line, 'delOrder')
  const { id } = order
  const sent = { orderid: id }
  /** Sent once more, which does no harm: what can't be read any more is deleted. */
  async function lost() {
    await App.report(endpoint, sent, 'POST')
    const now = await App.report(endpointOf(line, 'orderdetail'), { id })
    return now && isRefused(now) && { msg: '删除成功' }
  }
  const then = view === 'detail' ? 'back and refresh' : 'reload'
  const options = { confirm: '确定要删除该订单吗?', waiting: '删除中', then, lost } as const
  return removeRow(page, order, endpoint, sent, options)
}

/** The deeds as buttons, ready to be pressed. What has nothing to be paid by can't be paid. */
export function buttonsFor(named: Deeds, pressed: Pressed): OrderButton[] {
  const canPay = isSet(pressed.order.payorderid)
  const shown = named.filter((deed): deed is Deed | OwnButton => !!deed && (deed !== 'pay' || canPay))
  return shown.map((deed) => {
    if (typeof deed === 'string') {
      const { text, primary, run }: { text: string; primary?: boolean; run: (pressed: Pressed) => unknown } =
        deeds[deed]
      return { text, look: primary ? 'primary' : 'plain', run: () => void run(pressed) }
    }
    const { text, link, primary, run = link && (() => pressed.page.goto(link)) } = deed
    return { text, look: primary ? 'primary' : 'plain', run: run ? () => void run(pressed.page) : undefined }
  })
}

/** While a refund is neither under way nor paid. */
export const isRefundable = ({ refund_status }: LineOrderRecord) => [0, 3].includes(toNumber(refund_status))

/** Whoever has ordered it fetches it. */
export const isPickup = ({ freight_type }: Pick<LineOrderRecord, 'freight_type'>) => same(freight_type, 1)

/** Something is on its way: neither a text nor a service. */
export const isShipped = ({ freight_type }: LineOrderRecord) =>
  ![3, 4].some((type) => same(freight_type, type))
