import { App, isRefused, thisPage, toList, toNumber, type OpenPage } from '@/app'
import { forgetAttempt, keepAttempt, openAttempt } from './open-attempt'

/** Where orders of one kind are created and listed; `roadOf` tells it for every selling line. */
export interface OrderRoad {
  /** Endpoints. */
  create: string
  list: string
  /** The page with the unpaid orders. */
  page: string
}

interface PlacedOrder {
  id: number | string
  payorderid: number | string
}

/** A server may still be at work on an order whose answer got lost. */
const timeToPlace = 6000
const lookAgain = 1500

/**
 * Places an order once, however often the button is tapped, and leads to the cashier. The answer may get lost, or
 * the page be closed or loaded anew, after the order has been placed: the member's newest orders tell, before
 * anything is sent again.
 */
export function useOrderPlacing(road: OrderRoad) {
  const page = thisPage()
  /** The member's newest order when the checkout opened; asked for ahead, so that no tap waits for it. */
  let newest = openAttempt(road.create)?.newest
  /** The load whose order has been placed, though not for a cashier, and what the server said to it. */
  let spent: { load: number; msg: string } | undefined

  // The question would send a guest to the login page, who may only be looking.
  const known = toNumber(App.globalData.mid) ? remember() : undefined

  async function remember() {
    if (newest === undefined) newest = newestOf(await ordersOf(road))
  }

  /** `prepare` answers what is sent, or nothing to stay. */
  async function place(prepare: () => Promise<object | undefined>) {
    if (page.acting || page.closed) return
    page.acting = true
    try {
      if (spent?.load === page.loads) return await App.alert(spent.msg)
      const body = await prepare()
      if (body) await App.showLoading(() => send(body), '提交中')
    } finally {
      page.acting = false
    }
  }

  async function send(body: object) {
    await known
    await remember()
    if (newest === undefined || !(await isFree(page, road, '上一次的订单已经提交'))) return

    keepAttempt(road.create, newest)
    const { answer, isLost } = await App.send<{ payorderid?: number | string }>(road.create, body)
    if (isLost) {
      if (await isFree(page, road)) App.error('订单没有提交成功，请再试一次')
      return
    }
    // Nobody has seen an order whose page has closed meanwhile: the next checkout leads to it.
    if (page.closed) return
    forgetAttempt(road.create)
    if (!answer) return
    if (isRefused(answer)) App.error(answer.msg)
    else if (answer.payorderid) toCashier(page, answer.payorderid)
    else {
      spent = { load: page.loads, msg: answer.msg || '订单已提交，请到订单列表查看' }
      await App.alert(spent.msg)
    }
  }

  return place
}

/**
 * True when no earlier attempt has placed an order that the member hasn't seen. Otherwise it is gone on with, and
 * `news` says so.
 */
async function isFree(page: OpenPage, road: OrderRoad, news?: string): Promise<boolean> {
  for (;;) {
    const attempt = openAttempt(road.create)
    if (!attempt) return true
    const orders = await ordersOf(road)
    if (!orders || page.closed) return false
    const placed = orders.filter(({ id }) => toNumber(id) > attempt.newest)
    const payments = new Set(placed.map(({ payorderid }) => payorderid))
    if (payments.size || Date.now() - attempt.at > timeToPlace) {
      forgetAttempt(road.create)
      if (payments.size && news) App.error(news)
      if (payments.size === 1) toCashier(page, [...payments][0])
      else if (payments.size) page.goto(road.page, 'redirect')
      return !payments.size
    }
    await new Promise((resolve) => setTimeout(resolve, lookAgain))
  }
}

const toCashier = (page: OpenPage, id: number | string) => page.goto(`/pagesExt/pay/pay?id=${id}`, 'redirect')

async function ordersOf(road: OrderRoad): Promise<PlacedOrder[] | undefined> {
  const sent = { st: 'all', pagenum: 1, keyword: '' }
  const answer = await App.post<{ datalist?: PlacedOrder[] }>(road.list, sent)
  return answer && toList(answer.datalist)
}

const newestOf = (orders?: PlacedOrder[]) => orders && Math.max(0, ...orders.map(({ id }) => toNumber(id)))
