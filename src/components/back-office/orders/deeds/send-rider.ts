/*
 * Sends an order out with a rider, picked by the staff or left open, as the server's paidantype
 * says. The choice serves as the question that dispatch asks before sending, and it writes psid
 * into the object to be sent.
 */
import { App, filled, isRefused, same, toList, toNumber, yuan } from '@/app'
import type { Loose } from '@/records/loose'
import { rideKeys } from '../families'
import { dispatch, type Held } from './change-order'
import RiderPicker from './rider-picker.vue'
import type { Rider } from '@/records/answers/staff'

/** Has a rider bring an order. */
export function sendRider(held: Held) {
  const { page, family, order } = held
  /** What is chosen before it is sent. */
  const sent: { psid: Loose } = { psid: 0 }

  async function choose(): Promise<boolean> {
    const look = () => App.post('ApiAdminOrder/getpeisonguser', rideKeys(family, order.id))
    const answer = await App.showLoading(look)
    if (!answer) return false
    if (isRefused(answer)) {
      App.error(answer.msg)
      return false
    }
    const { paidantype, peisonguser, psfee, ticheng } = answer
    if (same(paidantype, 1)) {
      const riders = toList(peisonguser)
      if (!riders.length) App.error('暂无可派单的配送员')
      const rider = riders.length ? await page.openDialog<Rider>(RiderPicker, { riders }) : undefined
      if (rider) sent.psid = rider.id
      return !!rider
    }
    // A shop order gets '-1' for paidantype 2 and '0' otherwise; other families keep the initial
    // 0.
    if (family === 'shop') sent.psid = same(paidantype, 2) ? '-1' : '0'
    const price = toNumber(order.bid)
      ? filled`需扣除配送费￥${yuan(psfee)}`
      : filled`配送员提成￥${yuan(ticheng)}`
    const words = ['选择配送员配送，订单将发布到抢单大厅由配送员抢单', price, '确定要配送员配送吗？']
    return App.confirm(words.filter(Boolean).join('，'))
  }

  // Pass this very object: choose sets psid on it only later, so a copy made here would still hold
  // 0.
  return dispatch(held, 'ApiAdminOrder/peisong', sent, { confirm: choose, success: '1' })
}
