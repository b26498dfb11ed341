import { watch } from 'vue'
import {
  App,
  cashierLink,
  cents,
  isRefused,
  isSet,
  newestOf,
  same,
  thisPage,
  toList,
  toNumber,
  type Answer,
} from '@/app'
import { standsAsSeen } from '@/app/as-seen'
import { letTryAgain, pause } from '@/app/in-doubt'
import { forgetAttempt, keepAttempt, openAttempt, type Attempt } from '@/app/open-attempt'
import { findOutcome } from '@/app/outcome'
import { topPage } from '@/app/page-stack'
import { keepActor } from '@/app/session'
import type { Loose } from '@/records/loose'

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

/** A product and its specification. */
interface Good {
  proid?: Loose
  ggid?: Loose
}

interface PlacedOrder extends DueOrder, Good {
  id: number | string
  payorderid: number | string
  totalprice?: number | string
  linkman?: string
  tel?: string
  prolist?: Good[]
}

/** What is ordered stands in fields, or as "id,specification,number-..." in the order or in the part of each shop. */
interface OrderBody extends Good {
  num?: Loose
  prodata?: unknown
  buydata?: OrderBody[]
  /** The guests of a hotel. */
  formdata?: { tel?: string; names?: Record<string, string> }
}

const goodsIn = ({ proid, ggid, num, prodata, buydata = [] }: OrderBody): string[] => [
  ...(isSet(proid) ? [[proid, ggid, num].filter(isSet).join()] : []),
  ...(typeof prodata === 'string' ? prodata.split('-') : []),
  ...buydata.flatMap(goodsIn),
]

/** The kind of a product, such as its size, stands second in some lines and last in others. */
function isOfLine({ proid, ggid }: Good, line: string) {
  const [id, ...others] = line.split(',')
  return same(proid, id) && (!isSet(ggid) || others.length < 2 || others.some((part) => same(part, ggid)))
}

/** How long a tap may wait for what is only good to know. */
const patience = 5000
/** No server is still at work on an order by then. */
const longestWork = 60_000

/**
 * Places an order once, however often the button is tapped, and leads to the cashier. The answer may get lost, or
 * the page be covered, closed or loaded anew, after the order has been placed: the member's newest orders tell,
 * before anything is sent again.
 */
export function useOrderPlacing(road: OrderRoad, success?: '1') {
  const page = thisPage()
  const isInFront = () => topPage() === page
  let looking: Promise<boolean | undefined> | undefined
  /** The load whose order has been placed, though not for a cashier, and what the server said to it. */
  let spent: { load: number; msg: string } | undefined

  watch(
    () => isInFront() && toNumber(App.globalData.mid),
    (member) => member && openAttempt(road.create) && !page.acting && void isFree(),
    { immediate: true },
  )

  /** `prepare` answers what is sent, or nothing to stay; `total` is what the member has seen that it comes to. */
  async function place(prepare: () => Promise<object | undefined>, total?: Loose) {
    if (page.acting || page.closed) return
    page.acting = true
    const isSameActor = keepActor(page)
    try {
      if (spent?.load === page.loads) return await App.alert(spent.msg)
      // A load that got lost is made up for first.
      if (!(await standsAsSeen(page, !page.loading && !(await page.settled())))) return
      const body = await prepare()
      const answer = body && (await App.showLoading(() => send(body, isSameActor, total), '提交中'))
      // A message or another app may have opened a page over this one meanwhile.
      if (answer && (await page.inFront())) await follow(answer)
    } finally {
      page.acting = false
    }
  }

  async function send(
    body: OrderBody,
    isSameActor: () => boolean,
    total?: Loose,
    news?: string,
  ): Promise<Answer<DueOrder> | undefined> {
    const free = await isFree(news)
    // It may have arrived while the member was deciding.
    if (!(free ?? ((await wantsAgain()) && (await isFree()) !== false))) return undefined
    const { tel, names = {} } = body.formdata ?? {}
    const guests = Object.values(names)
    const order = { newest: await newestOrder(), total, goods: goodsIn(body), tel, guests }
    if (!isInFront() || !isSameActor()) return undefined

    keepAttempt(road.create, order)
    const { answer, isLost, neverLeft } = await App.send<DueOrder>(road.create, body)
    if (neverLeft) {
      forgetAttempt(road.create)
      return void letTryAgain(page)
    }
    if (isLost) {
      // The server may be at work on it from now on.
      keepAttempt(road.create, order)
      return send(body, isSameActor, total, '')
    }
    if (!answer || isNo(answer)) forgetAttempt(road.create)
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
      if (answer.url) page.goto(answer.url)
      // What was refused isn't so any more.
      else void page.getdata()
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
    const placed = await findOutcome(() => ownOrder(attempt), attempt.at)
    if (!isInFront()) return false
    if (!placed) return (placed === false && Date.now() - attempt.at > longestWork) || undefined
    forgetAttempt(road.create)
    if (news) App.error(news)
    if (road.next) page.goto(road.next(placed), 'redirect')
    else if (isDue(placed.payorderid)) toCashier(placed.payorderid)
    else page.goto(road.free || road.page, 'redirect')
    return false
  }

  /**
   * What an attempt has placed, by its goods, its guests and what it comes to: another phone of the member may order
   * at the same time.
   */
  async function ownOrder({
    newest,
    total,
    goods = [],
    tel,
    guests = [],
  }: Attempt): Promise<PlacedOrder | false | undefined> {
    const rows = newest === undefined ? undefined : await orders()
    if (!rows) return undefined
    const added = rows.filter(({ id }) => toNumber(id) > newest!)
    /** Orders at several shops are paid together. */
    const paidWith = ({ id, payorderid }: PlacedOrder) =>
      added.filter((other) => same(other.id, id) || (isDue(payorderid) && same(other.payorderid, payorderid)))
    const sumOf = (order: PlacedOrder) =>
      paidWith(order).reduce((sum, { totalprice }) => sum + cents(totalprice), 0)
    /** An order lists its goods, or names its only one. */
    const hasGoods = (order: PlacedOrder) => {
      const named = paidWith(order)
        .flatMap((paid): Good[] => [paid, ...toList(paid.prolist)])
        .filter(({ proid }) => isSet(proid))
      return !named.length || goods.every((sent) => named.some((good) => isOfLine(good, sent)))
    }
    const isForGuests = (order: PlacedOrder) =>
      (!tel || !order.tel || same(order.tel, tel)) &&
      (!guests.length || !order.linkman || guests.some((name) => order.linkman!.includes(name)))
    const isOwn = (order: PlacedOrder) =>
      hasGoods(order) && isForGuests(order) && (total === undefined || sumOf(order) === cents(total))
    return added.find(isOwn) ?? false
  }

  /** Nobody can tell whether the last attempt has placed an order: the member may look, and decides. */
  async function wantsAgain(): Promise<boolean> {
    const choice = await App.chooseItem(['查看订单', '再次提交'], '提交没有收到结果，订单可能已经生成。')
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
    const rows = await Promise.race([orders(), tooLate()])
    return rows && newestOf(rows)
  }

  /** The time that a login takes doesn't count. */
  async function tooLate(): Promise<undefined> {
    do await pause(patience)
    while (!isInFront() && (await page.inFront()))
  }

  return place
}
