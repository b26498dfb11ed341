import { App, findOutcome, isRefused, same, type Answer, type OpenPage } from '@/app'
import type { ActOptions } from '@/app/act'
import { isAt } from '@/components/orders/order-state'
import { rideKeys, staffDetail, type Family } from '../families'
import { orderIn, type StaffOrder, type StaffOrderAnswer } from '../staff-order'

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

/** Does something to an order, and shows how it stands then. After a lost answer the order itself tells what happened. */
export async function changeOrder<T extends object>(
  held: Named,
  endpoint: string,
  sent: object,
  isDone: IsDone,
  { close, ...options }: ChangeOptions<T> = {},
) {
  const { page, order } = held
  const lost = () => outcomeOf<T>(() => look(held, isDone))
  async function refused() {
    if (close && (await look(held, (now) => !same(now?.status, order.status)))) close()
    await page.getdata()
  }
  const answer = await page.act<T>(endpoint, sent, { then: 'reload', refused, lost, ...options })
  if (answer) close?.()
  return answer
}

async function look({ family, order }: Named, isDone: IsDone) {
  const answer = await App.report<StaffOrderAnswer>(staffDetail(family), { id: order.id })
  if (!answer) return undefined
  // Without the order nothing else can be told than that it is gone.
  return isRefused(answer) ? isDone() || undefined : isDone(orderIn(answer))
}

/** What became of an action whose answer got lost. `look` tells whether it has been done, if that can be seen. */
export async function outcomeOf<T extends object>(
  look: () => Promise<boolean | undefined>,
): Promise<Answer<T> | false | undefined> {
  let seen: boolean | undefined
  const found = await findOutcome(async () => !!(seen = await look()) && ({} as Answer<T>))
  return found || (seen === undefined ? undefined : false)
}

export const isSent: IsDone = (order) => !!order && isAt(order, 'underway', 'done')

/** Has somebody fetch an order and bring it. One that still stands as before may have been handed over all the same. */
export function dispatch(held: Held, endpoint: string, sent: object, options: ChangeOptions) {
  const keys = rideKeys(held.family, held.order.id)
  const lost = () => outcomeOf(async () => (await look(held, isSent)) || undefined)
  return changeOrder(held, endpoint, Object.assign(sent, keys), isSent, { lost, ...options })
}
