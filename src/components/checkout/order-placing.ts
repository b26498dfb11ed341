import { watch } from 'vue'
import {
  App,
  cashierLink,
  findAdded,
  isRefused,
  isSet,
  newestOf,
  thisPage,
  toList,
  toNumber,
  type Answer,
} from '@/app'
import { topPage } from '@/app/page-stack'
import { forgetAttempt, keepAttempt, openAttempt } from '@/app/open-attempt'

/** Where orders of one kind are created and listed; `roadOf` tells it for every selling line. */
interface OrderRoad {
  /** Endpoints. */
  create: string
  list: string
  /** The page with the unpaid orders. */
  page: string
  /** Where an order leads that there is nothing to pay for. Without it the page stays, and sends it no more. */
  free?: string
  /** What is told of it first, if anything, in place of the answer's words. */
  freeWords?: () => string | undefined
  /** A refusal is told in a toast, or in an alert that must be confirmed. */
  refusal?: 'toast' | 'alert'
  /** The page stays below the cashier. */
  stays?: boolean
  /** Where any order leads, unless to the cashier: told by the answer, or by the order as the list has it. */
  next?: (order: DueOrder) => string
}

/** What is known of the payment of an order that has been placed. */
export interface DueOrder {
  payorderid?: number | string
  /** 1: it is paid after the meal. */
  pay_after?: number | string
  /** 0: it can't be paid in the app. */
  is_topay?: number | string
}

interface PlacedOrder extends DueOrder {
  id: number | string
  payorderid: number | string
}

/** How long a tap may wait for what is only good to know. */
const patience = 5000

/**
 * Places an order once, however often the button is tapped, and leads to the cashier. The answer may get lost, or
 * the page be covered, closed or loaded anew, after the order has been placed: the member's newest orders tell,
 * before anything is sent again.
 */
export function useOrderPlacing(road: OrderRoad, success?: '1') {
  const page = thisPage()
  const isInFront = () => topPage() === page
  /** The member's newest order; asked for ahead, so that no tap waits for it. */
  let newest: Promise<number | undefined> | undefined
  let looking: Promise<boolean | undefined> | undefined
  /** The load whose order has been placed, though not for a cashier, and what the server said to it. */
  let spent: { load: number; msg: string } | undefined

  // The questions would send a guest to the login page, who may only be looking.
  watch(
    () => isInFront() && toNumber(App.globalData.mid),
    (member) => {
      if (!member) return
      if (openAttempt(road.create) && !page.acting) void isFree()
      newest = newestOrder()
    },
    { immediate: true },
  )

  /** `prepare` answers what is sent, or nothing to stay. */
  async function place(prepare: () => Promise<object | undefined>) {
    if (page.acting || page.closed) return
    page.acting = true
    try {
      if (spent?.load === page.loads) return await App.alert(spent.msg)
      if (!(await isCurrent())) return
      const body = await prepare()
      const answer = body && (await App.showLoading(() => send(body), '提交中'))
      // A message or another app may have opened a page over this one meanwhile.
      if (answer && (await page.inFront())) await follow(answer)
    } finally {
      page.acting = false
    }
  }

  /** An order stands on what the page shows: a running load is waited for, and one that got lost is made up for. */
  async function isCurrent(): Promise<boolean> {
    if (await (page.loading ? App.showLoading(page.settled) : page.settled())) return true
    await App.showLoading(page.getdata)
    if (await page.settled()) App.error('内容已更新，请核对后再提交')
    return false
  }

  async function send(body: object): Promise<Answer<DueOrder> | undefined> {
    if (!((await isFree()) ?? (await wantsAgain()))) return undefined
    const before = (await newest) ?? (await newestOrder())
    if (!isInFront()) return undefined

    keepAttempt(road.create, before)
    const { answer, isLost } = await App.send<DueOrder>(road.create, body)
    if (isLost) {
      const free = await isFree('')
      if (free) App.error('订单没有提交成功，请再试一次')
      else if (free === undefined)
        await App.alert('网络中断，订单可能已经提交。请先核对订单，再决定是否重试。')
    } else if (!answer || isNo(answer)) forgetAttempt(road.create)
    return answer
  }

  /** Without anything to pay for, only status 1 says that there is an order. */
  const isNo = (answer: Answer<DueOrder>) => isRefused(answer, isDue(answer.payorderid) ? success : '1')

  /** An order whose page has closed before stays an open attempt: the next checkout leads to it. */
  async function follow(answer: Answer<DueOrder>) {
    forgetAttempt(road.create)
    if (isNo(answer)) {
      if (road.refusal === 'alert') await App.alert(answer.msg)
      else App.error(answer.msg)
      page.goto(answer.url)
    } else if (road.next) page.goto(road.next(answer), 'redirect')
    else if (isDue(answer.payorderid)) toCashier(answer.payorderid!)
    else if (road.free && !road.stays) {
      const words = road.freeWords?.()
      if (words) await App.alert(words)
      else if (!road.freeWords) App.success(answer.msg)
      page.goto(road.free, 'redirect')
    } else {
      const msg = answer.msg || '订单已提交，请到订单列表查看'
      await App.alert(msg)
      // What was bought may be open to the member now.
      if (road.stays) await page.getdata()
      spent = { load: page.loads, msg }
    }
  }

  /**
   * True when no earlier attempt has placed an order that the member hasn't seen, and nothing when nobody can tell.
   * Otherwise it is gone on with, and `news` says so.
   */
  function isFree(news = '上一次的订单已经提交'): Promise<boolean | undefined> {
    looking ??= look(news).finally(() => (looking = undefined))
    return looking
  }

  async function look(news: string): Promise<boolean | undefined> {
    const attempt = openAttempt(road.create)
    if (!attempt) return true
    const { newest, at } = attempt
    const placed = newest === undefined ? undefined : await findAdded(orders, newest, at)
    if (!isInFront()) return false
    if (!placed) return undefined
    forgetAttempt(road.create)
    const payments = new Set(placed.map(({ payorderid }) => payorderid))
    if (payments.size && news) App.error(news)
    const [payment] = payments
    if (placed.length && road.next) page.goto(road.next(placed[0]), 'redirect')
    else if (payments.size === 1 && isDue(payment)) toCashier(payment)
    else if (payments.size) page.goto((!isDue(payment) && road.free) || road.page, 'redirect')
    return !payments.size
  }

  /** Nobody can tell whether the last attempt has placed an order: the member may look, and decides. */
  async function wantsAgain(): Promise<boolean> {
    const choice = await App.chooseItem(
      ['查看订单', '再次提交'],
      '上一次提交没有收到结果，订单可能已经生成。',
    )
    if (choice === 0) page.goto(road.page)
    return choice === 1
  }

  const isDue = (id?: number | string) => isSet(id)
  const toCashier = (id: number | string) => page.goto(cashierLink(id), road.stays ? undefined : 'redirect')

  async function orders(): Promise<PlacedOrder[] | undefined> {
    const sent = { st: 'all', pagenum: 1, keyword: '' }
    const answer = await App.report<{ datalist?: PlacedOrder[] }>(road.list, sent, 'POST')
    return answer && !isRefused(answer) ? toList(answer.datalist) : undefined
  }

  /** Nothing when the list can't be read: that keeps nobody from ordering. */
  async function newestOrder(): Promise<number | undefined> {
    const tooLate = new Promise<undefined>((resolve) => setTimeout(resolve, patience))
    const rows = await Promise.race([orders(), tooLate])
    return rows && newestOf(rows)
  }

  return place
}
