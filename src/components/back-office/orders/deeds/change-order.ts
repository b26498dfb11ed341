import { App, isRefused, same, type OpenPage } from '@/app'
import type { ActOptions } from '@/app/act'
import { tellRenewed } from '@/app/as-seen'
import { isAt } from '@/components/orders/order-state'
import { rideKeys, staffDetail, type Family } from '../families'
import { orderIn, type StaffOrder, type StaffOrderAnswer } from '../staff-order'
import { isAsHeld } from './as-held'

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
 * meanwhile sees that first. After a lost answer the order itself tells what happened.
 */
export async function changeOrder<T extends object>(
  held: Named,
  endpoint: string,
  sent: object,
  isDone: IsDone,
  { close, confirm: asked, ...options }: ChangeOptions<T> = {},
) {
  const { page, order } = held
  async function confirm() {
    const isWanted = !asked || (await (typeof asked === 'function' ? asked() : App.confirm(asked)))
    if (!isWanted || (await App.showLoading(() => isSeen(held)))) return isWanted
    close?.()
    tellRenewed()
    void page.getdata()
    return false
  }
  const lost = async () => (await look(held, isDone)) && {}
  async function refused() {
    if (close && (await look(held, (now) => !same(now?.status, order.status)))) close()
    await page.getdata()
  }
  const answer = await page.act<T>(endpoint, sent, { then: 'reload', refused, lost, confirm, ...options })
  if (answer) close?.()
  return answer
}

/** What has been told of an order once is known, also where lists and pages tell it differently. */
const known = new Map<string, string>()

async function isSeen(held: Named): Promise<boolean> {
  const now = await orderNow(held)
  if (!now || isAsHeld(held.order, now)) return true
  const [key, state] = [`${held.family} ${held.order.id}`, JSON.stringify(now)]
  if (known.get(key) === state) return true
  known.set(key, state)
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
