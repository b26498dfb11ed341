import { App, findOutcome, isRefused, toNumber, type Answer, type OpenPage } from '@/app'
import type { ActOptions } from '@/app/act'
import { rideKeys, staffDetail, type Family } from '../families'
import { orderIn, type StaffOrder, type StaffOrderAnswer } from '../staff-order'

/** An order that the staff have before them. */
export interface Held {
  page: OpenPage
  family: Family
  order: StaffOrder
}

/** Whether something has been done, by how the order stands now. There is none once it is deleted. */
type IsDone = (order?: StaffOrder) => boolean

/** Does something to an order, and shows how it stands then. After a lost answer the order itself tells what happened. */
export function changeOrder(
  held: Held,
  endpoint: string,
  sent: object,
  isDone: IsDone,
  options: ActOptions = {},
) {
  const lost = () => outcomeOf(() => look(held, isDone))
  return held.page.act(endpoint, sent, { then: 'reload', refused: 'reload', lost, ...options })
}

async function look({ family, order }: Held, isDone: IsDone) {
  const answer = await App.report<StaffOrderAnswer>(staffDetail(family), { id: order.id })
  return answer && isDone(isRefused(answer) ? undefined : orderIn(answer))
}

/** What became of an action whose answer got lost. `look` tells whether it has been done, if that can be seen. */
export async function outcomeOf(
  look: () => Promise<boolean | undefined>,
): Promise<Answer | false | undefined> {
  let seen: boolean | undefined
  const found = await findOutcome<Answer>(async () => !!(seen = await look()) && {})
  return found || (seen === undefined ? undefined : false)
}

export const isSent: IsDone = (order) => toNumber(order?.status) > 1

/** Has somebody fetch an order and bring it. One that still stands as before may have been handed over all the same. */
export function dispatch(held: Held, endpoint: string, sent: object, options: ActOptions) {
  const keys = rideKeys(held.family, held.order.id)
  const lost = () => outcomeOf(async () => (await look(held, isSent)) || undefined)
  return changeOrder(held, endpoint, Object.assign(sent, keys), isSent, { lost, ...options })
}
