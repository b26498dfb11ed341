import { App, thisPage, toList, toNumber } from '@/app'

/** Where orders of one kind are created and listed. */
export interface OrderRoad {
  /** Endpoints. */
  create: string
  list: string
  /** The page with the unpaid orders. */
  page: string
}

export const shopOrders: OrderRoad = {
  create: 'ApiShop/createOrder',
  list: 'ApiOrder/orderlist',
  page: '/pagesExt/order/orderlist?st=0',
}

interface PlacedOrder {
  id: number | string
  payorderid: number | string
}

/**
 * Places an order once, however often the button is tapped, and leads to the cashier. The answer may get lost
 * after the order has been placed: the member's newest orders tell, before anything is sent again.
 */
export function useOrderPlacing(road: OrderRoad) {
  const page = thisPage()
  /** The member's newest order when the checkout opened; asked for ahead, so that no tap waits for it. */
  let newest: number | undefined
  /** An attempt got no answer and nobody has said what became of it. */
  let isOpen = false
  /** The load whose order has been placed, though not for a cashier, and what the server said to it. */
  let spent: { load: number; msg: string } | undefined

  // The question would send a guest to the login page, who may only be looking.
  const known = toNumber(App.globalData.mid) ? remember() : undefined

  async function remember() {
    const orders = await lookUp()
    if (orders) newest ??= Math.max(0, ...orders.map(({ id }) => toNumber(id)))
  }

  /** `prepare` answers what is sent, or nothing to stay. */
  async function place(prepare: () => Promise<object | undefined>) {
    if (page.acting || page.closed) return
    page.acting = true
    try {
      if (spent?.load === page.loads) return await App.alert(spent.msg)
      const body = await prepare()
      if (body) await send(body)
    } finally {
      App.showLoading(false)
      page.acting = false
    }
  }

  async function send(body: object) {
    App.showLoading('提交中')
    await known
    if (newest === undefined) await remember()
    if (newest === undefined || (isOpen && !(await isFree()))) return

    isOpen = true
    const answer = await App.post<{ payorderid?: number | string }>(road.create, body)
    if (!answer) {
      App.showLoading('正在确认订单')
      if (!page.closed && (await isFree())) App.error('订单没有提交成功，请再试一次')
      return
    }
    isOpen = false
    App.showLoading(false)
    if (String(answer.status) === '0') App.error(answer.msg)
    else if (answer.payorderid) toCashier(answer.payorderid)
    else {
      spent = { load: page.loads, msg: answer.msg || '订单已提交，请到订单列表查看' }
      await App.alert(spent.msg)
    }
  }

  /** True when the unanswered attempt has placed nothing. What it has placed is gone on with. */
  async function isFree(): Promise<boolean> {
    const orders = await lookUp()
    if (!orders) return false
    const placed = orders.filter(({ id }) => toNumber(id) > newest!)
    const payments = new Set(placed.map(({ payorderid }) => payorderid))
    if (payments.size === 1) toCashier([...payments][0])
    else if (payments.size) page.goto(road.page, 'redirect')
    isOpen = payments.size > 0
    return !isOpen
  }

  async function lookUp(): Promise<PlacedOrder[] | undefined> {
    const sent = { st: 'all', pagenum: 1, keyword: '' }
    const answer = await App.post<{ datalist?: PlacedOrder[] }>(road.list, sent)
    return answer && toList(answer.datalist)
  }

  const toCashier = (id: number | string) => page.goto(`/pagesExt/pay/pay?id=${id}`, 'redirect')

  return place
}
