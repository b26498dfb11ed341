/*
 * Takes applications to run a store and lets a store hand over several waiting orders at once. An
 * application is merely stored here; ownStore opens the store the next time something needs one.
 */
import { pageOf, refuse, type AnswerOf, type Ask, type Endpoint, type Fields } from '../ask'
import { complete } from '../orders/order'
import { shown } from '../staff/order-answers'
import { doneBy, note } from '../verification/verifying'
import { applications, ownStore, rewardStore, storeOf } from './store-runs'
import { waitingAt } from './waiting'

export const apply: Endpoint = {
  get(ask): AnswerOf<'ApiMendianup/apply'> {
    if (storeOf(ask)) return { status: 2, msg: '您的门店已经开通' }
    return { status: 1, info: applications.of(ask), mendian_upgrade: 1 }
  },
  post(ask) {
    const info = ask.data.info as Fields
    if (!info.name || !info.tel || !info.un || !info.address) refuse('资料不完整')
    // The id marks the application as sent, which is what ownStore looks for; it comes after info
    // so that the request can't override it.
    Object.assign(applications.of(ask), info, { id: 1, status: 0 })
    return { status: 1, msg: '提交成功，请等待审核' }
  },
}

export function shoporder(ask: Ask) {
  return { status: 1, datalist: pageOf(waitingAt(ownStore(ask), ask), ask).map(shown), wifiprintAuth: 1 }
}

export function hexiao(ask: Ask) {
  const store = ownStore(ask)
  const wanted = (ask.data.orderids as unknown[]).map(Number)
  const found = waitingAt(store, { ...ask, data: {} }).filter(({ order }) => wanted.includes(order.id))
  // Refuses the batch before anything is completed. An id given twice counts too: [5, 5] finds one
  // order for two wanted and is refused.
  if (!found.length || found.length < wanted.length) refuse('订单状态已变化')
  for (const { order, member } of found) {
    order.handled = true
    complete(order, member)
    note({ member, title: order.prolist[0].name }, `store ${store.id}`, '批量核销')
    rewardStore(store, order)
  }
  return { status: 1, msg: '核销成功' }
}

export function hexiaolog(ask: Ask) {
  // This text has to match the one given to note above and to verify in the store centre, or the
  // entries won't be found.
  return { status: 1, datalist: pageOf(doneBy(`store ${ownStore(ask).id}`, ask.data), ask) }
}
