/*
 * Gives the staff of a restaurant the endpoints to list the orders of one `line`, open one of them
 * and move it on. The list is cut to its page before the rows are made ready to show, and the
 * detail joins the order with its pickup store and, if a job is known, with the courier. Status
 * moves along one fixed row of steps; the last two are handed to `served` and `complete`.
 */
import { pageOf, refuse, type Ask } from '../ask'
import { jobs } from '../field-work/jobs'
import type { Member } from '../members'
import { pickupStore } from '../merchants/stores'
import { heldOrder } from '../orders/all-orders'
import type { LineOrder } from '../orders/line-orders'
import { complete } from '../orders/order'
import { dineInLine, takeawayLine } from '../restaurant/orders'
import { listed, ordersFor, shown } from '../staff/order-answers'
import { staffOf } from '../staff/staff'

listed.add(dineInLine).add(takeawayLine)

/**
 * The steps in their order, which isn't that of the numbers: 12 lies between 1 and 2, so positions
 * are compared and not the statuses.
 */
const way = [0, 1, 12, 2, 3]

/** What the staff of a restaurant ask of its orders; `served` follows when one leaves the kitchen. */
export const mealEndpoints = (line: string, served: (order: LineOrder, member: Member) => void) => ({
  index(ask: Ask) {
    const found = ordersFor(staffOf(ask, 'restaurant'), line, ask)
    return { status: 1, datalist: pageOf(found, ask).map(shown) }
  },

  detail(ask: Ask) {
    const held = heldOrder(ask, line)
    const job = jobs.rows.find(({ id }) => id === held.order.jobid)
    const { realname, tel } = job?.worker ?? {}
    return {
      status: 1,
      storeinfo: pickupStore(held.order),
      detail: { ...shown(held), ...(job && { psorder: { status: job.status }, psuser: { realname, tel } }) },
    }
  },

  setst(ask: Ask) {
    const { member, order } = heldOrder(ask, line)
    const st = Number(ask.data.st)
    // Just the next step passes: from 1 (position 1) to 12 (position 2) is fine, from 1 to 2
    // (position 3) is refused. So is a second click on the same button, as the order has moved on
    // by then.
    if (way.indexOf(order.status) !== way.indexOf(st) - 1) refuse('订单状态已变化，请刷新后再试')
    if (st === 2) served(order as LineOrder, member)
    else if (st === 3) complete(order, member)
    else order.status = st
    return { status: 1, msg: '操作成功' }
  },
})
