/*
 * Serves those who run or staff a store: its overview, handing orders over by code, its order list
 * and the commission it earns. Money belongs to the member who runs the store, so those endpoints
 * are wrapped in ofRunner, which puts the runner in the session before memberOf is asked; staff of
 * the store thus see and move the runner's purse, not their own.
 */
import { memberOf, pageOf, type AnswerOf, type Ask, type Endpoint } from '../ask'
import { earn, pay } from '../funds'
import { ordersFor, shown } from '../staff/order-answers'
import { isTheirs } from '../staff/staff'
import { verify } from '../verification/verifying'
import { setbankinfo } from '../wallets/ApiMy-accounts'
import { logOf, withdrawalOf } from '../wallets/withdrawals'
import { waitingAt } from './waiting'
import { ofRunner, ownStore, rewardStore, storeOf, withoutStore } from './store-runs'

export function my(ask: Ask): AnswerOf<'ApiMendianCenter/my'> {
  const mendian = ownStore(ask)
  const money = ofRunner((own) => memberOf(own).funds.store_money.toFixed(2))(ask)
  return { status: 1, mendian, money, count: waitingAt(mendian, ask).length }
}

export function hexiao(ask: Ask) {
  const store = storeOf(ask)
  // Uses storeOf rather than ownStore, so the lack of a store is answered instead of thrown, and a
  // waiting application isn't turned into a store here.
  if (!store) return withoutStore
  const { id: mdid, bid } = store
  const order = verify(
    ask,
    `store ${mdid}`,
    (meant) => isTheirs({ bid, mdid }, { mdid, ...meant }),
    ({ record }) => rewardStore(store, record),
  )
  return { status: 1, msg: '核销成功', order, hexiao_type: 1 }
}

export function shoporder(ask: Ask) {
  const { id: mdid, bid } = ownStore(ask)
  const found = ordersFor({ bid, mdid }, 'shop', ask)
  return { status: 1, datalist: pageOf(found, ask).map(shown), wifiprintAuth: 1 }
}

const purse = withdrawalOf('store_money', '提现', (ask) => ({
  userinfo: { money: memberOf(ask).funds.store_money.toFixed(2) },
}))

export const withdraw: Endpoint = { get: ofRunner(purse.get), post: ofRunner(purse.post) }
export const withdrawlog = ofRunner((ask) =>
  logOf('store_money', '0', 'money')({ ...ask, data: { ...ask.data, st: '0' } }),
)
export const mdtxset: Endpoint = { get: ofRunner(setbankinfo.get), post: ofRunner(setbankinfo.post) }

export const transfer = ofRunner((ask) => {
  const money = Number(ask.data.money)
  pay(memberOf(ask), 'store_money', money, '转入余额')
  earn(memberOf(ask), 'money', money, '门店佣金转入')
  return { status: 1, msg: '转入成功' }
})
