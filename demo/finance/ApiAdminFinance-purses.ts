/*
 * Moves money between the purses of merchants and builds the endpoints that pay it out.
 * Withdrawals and their logs come from the makers in `./purses`; exchanging gold and giving to
 * another store are done here. Both of these call `take` before they credit anything, so if it
 * throws, nobody receives money.
 */
import { oneOf, pageOf, type Ask, type Endpoint } from '../ask'
import { merchants } from '../merchants/merchants'
import { staffOf } from '../staff/staff'
import { accountsAt, changes, payoutOf, payoutsOf, purseOf, take } from './purses'

export const bwithdraw = payoutOf('money', 'merchant', 'money')
export const bwithdrawlog = payoutsOf('money', 'data')
export const txset = accountsAt('merchant')

export const mdwithdraw = payoutOf('storeMoney', 'store', 'money', { mendian_money_transfer: 1 })
export const mdwithdrawlog = payoutsOf('storeMoney')
export const mdtxset = accountsAt('store')

const price = 1.2

export const goldwithdraw: Endpoint = {
  get(ask) {
    const { gold } = purseOf(staffOf(ask, 'finance'))
    const sysset = { gold_price: price.toFixed(2), cash_fee: 2, withdraw_desc: '兑换后立即转入商家余额。' }
    return { status: 1, userinfo: { gold }, sysset }
  },
  post(ask) {
    const own = staffOf(ask, 'finance')
    const gold = Number(ask.data.money)
    take(own, 'gold', gold, '兑换余额')
    // The factor 98 keeps back the 2 percent of `cash_fee` and, with the division by 100, rounds
    // to cents: 10 gold are worth 12.00 and bring 11.76.
    purseOf(own).money += Math.round(gold * price * 98) / 100
    return { status: 1, msg: '兑换成功' }
  },
}

export function goldlog(ask: Ask) {
  const { bid } = staffOf(ask, 'finance')
  // `changes` holds the rows of the other funds too; one that concerns gold has a field of that
  // name.
  const found = changes.rows.filter((row) => row.bid === bid && 'gold' in row)
  return { status: 1, datalist: pageOf(found, ask) }
}

/** A store gives to the store of another merchant here, since the demo keeps one purse for each. */
export const transfermendianmoney: Endpoint = {
  get(ask) {
    const own = staffOf(ask, 'finance')
    const mdlist = merchants.filter(({ id }) => id !== own.bid).map(({ id, name }) => ({ id, name }))
    return { status: 1, money: purseOf(own).storeMoney.toFixed(2), mdlist }
  },
  post(ask) {
    const { money, mdid } = ask.data
    // Looked up before anything is taken, so an unknown store costs the giver nothing.
    const payee = oneOf(merchants, mdid, '请选择收款门店')
    take(staffOf(ask, 'finance'), 'storeMoney', Number(money), `转给${payee.name}`)
    purseOf({ bid: payee.id }).storeMoney += Number(money)
    return { status: 1, msg: '转账成功' }
  },
}
