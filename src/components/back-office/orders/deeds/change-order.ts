import { addressText, App, isRefused, type OpenPage } from '@/app'
import type { ActOptions } from '@/app/act'
import type { Trace } from '@/app/outcome'
import { isAt } from '@/components/orders/order-state'
import { rideKeys, staffDetail, type Family } from '../families'
import { orderIn, type StaffOrder, type StaffOrderAnswer } from '../staff-order'
import { changeOf, standing } from './as-held'

/** An order that the staff have before them. */
export interface Held<Order = StaffOrder> {
  page: OpenPage
  family: Family
  order: Order
}

/** One of which no more may be known than its number. */
type Named = Held<Pick<StaffOrder, 'id'> & Partial<StaffOrder>>

/** Whether something has been done, by how the order stands now. There is none once it is deleted. */
export type IsDone = (order?: StaffOrder) => boolean

interface ChangeOptions<T = object> extends ActOptions<T> {
  /**
   * Closes the form in which it was entered: when it is done, or when somebody else has taken the order on meanwhile.
   * Any other refusal leaves the form as it is.
   */
  close?: () => void
}

/**
 * Does something to an order, and shows how it stands then. Who hasn't seen what a colleague or its customer has done
 * meanwhile sees that first. After a lost answer the order itself tells what happened: `done` looks at it, or is the
 * trace of what counts each time.
 */
export async function changeOrder<T extends object>(
  held: Named,
  endpoint: string,
  sent: object,
  done: IsDone | Trace<T>,
  { close, confirm: asked, ...options }: ChangeOptions<T> = {},
) {
  const { page, order } = held
  const confirm = askFirst(held, asked, close)
  const lost = typeof done === 'function' ? async () => (await look(held, done)) && {} : done
  async function refused() {
    if (close && (await look(held, (now) => !!now && !!changeOf(order, now)))) close()
    await page.getdata()
  }
  const answer = await page.act<T>(endpoint, sent, { then: 'reload', refused, lost, confirm, ...options })
  if (answer) close?.()
  return answer
}

/** The question before something is done to an order, and then a look at it; `close` as above. */
export const askFirst =
  (held: Named, asked: ActOptions['confirm'], close?: () => void) => async (): Promise<boolean> => {
    const isWanted = !asked || (await (typeof asked === 'function' ? asked() : App.confirm(asked)))
    if (!isWanted || (await isSeen(held))) return isWanted
    close?.()
    return false
  }

/** What was told last of an order, and to whom. */
const known = new Map<string, { order: object; told: string }>()

/**
 * Whether the staff know how an order stands now; else they are told, and the page shows it. A list may always tell
 * something differently than the order's own page: who has loaded anew since knows.
 */
export async function isSeen(held: Named, look = () => orderNow(held)): Promise<boolean> {
  const { page, family, order } = held
  const now = await App.showLoading(look)
  const change = now && changeOf(order, now)
  if (!change) return true
  const key = `${family} ${order.id}`
  const before = known.get(key)
  const told = JSON.stringify(standing(now))
  known.set(key, { order, told })
  if (before?.told === told && before.order !== order) return true
  // Lists don't show where it goes.
  const place = change === '地址' ? `为“${addressText(now)}”` : ''
  App.error(`订单的${change}已更新${place}，请核对后再提交`)
  void page.getdata()
  return false
}

/** How an order stands now: nothing when that can't be had, and null once it is gone. */
export async function orderNow({ family, order }: Named): Promise<StaffOrder | null | undefined> {
  const answer = await App.report<StaffOrderAnswer>(staffDetail(family), { id: order.id })
  return answer && (isRefused(answer) ? null : orderIn(answer))
}

async function look(held: Named, isDone: IsDone) {
  const now = await orderNow(held)
  // Without the order nothing else can be told than that it is gone.
  return now === null ? isDone() || undefined : now && isDone(now)
}

export const isSent: IsDone = (order) => !!order && isAt(order, 'underway', 'done')

/** Has somebody fetch an order and bring it. One that still stands as before may have been handed over all the same. */
export function dispatch(held: Held, endpoint: string, sent: object, options: ChangeOptions) {
  const keys = rideKeys(held.family, held.order.id)
  const lost = async () => ((await look(held, isSent)) ? {} : undefined)
  return changeOrder(held, endpoint, Object.assign(sent, keys), isSent, { lost, ...options })
}
