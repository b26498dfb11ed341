/*
 * Adds money to a member's funds through payment orders and sets up transfers between members.
 * Each post only creates the order; the balance changes when the step handed to askToPay runs.
 * Repaying credit works the same way, with the debt derived from the credit still free.
 */
import { memberOf, refuse, type Ask, type Endpoint } from '../ask'
import { earn, type Fund } from '../funds'
import { askToPay } from '../payment/pay-orders'
import { transferOf } from './transfers'

export const rechargeToMember = transferOf('money', 'money', (ask) => ({
  mymoney: memberOf(ask).funds.money.toFixed(2),
  money_transfer_type: ['tel', 'id'],
}))

const offers = [
  { money: 50, give: 0 },
  { money: 100, give: 5 },
  { money: 300, give: 20 },
  { money: 500, give: 50 },
]

/**
 * Builds the same page for different funds, where log is the page opened after payment.
 */
const rechargeOf = (fund: Fund, name: string, log: string): Endpoint => ({
  get: (ask) => ({
    status: 1,
    mymoney: memberOf(ask).funds[fund].toFixed(2),
    giveset: offers,
    caninput: 1,
  }),
  post(ask) {
    const member = memberOf(ask)
    const money = Number(ask.data.money)
    if (!(money > 0)) refuse('请输入充值金额')
    // The bonus needs an exact match: 100 gives 5 more, while 120 gives nothing.
    const give = offers.find((offer) => offer.money === money)?.give ?? 0
    const then = () => {
      earn(member, fund, money, '充值')
      earn(member, fund, give, '充值赠送')
    }
    const asked = { title: `${name}充值`, money, tourl: log, then, fromOutside: fund === 'money' }
    return { status: 1, payorderid: askToPay(member, asked) }
  },
})

export const recharge = rechargeOf('money', '余额', '/pagesExt/money/moneylog')
export const service_fee_recharge = rechargeOf('service_fee', '服务费', '/pages/my/usercenter')

/** What the member may owe altogether. */
const credit = 1200
/**
 * The fund holds the credit still unused, so a balance of 900 means 300 is owed, and earning into
 * it pays the debt down.
 */
const owed = (ask: Ask) => credit - memberOf(ask).funds.overdraft_money

export const overdraft_recharge: Endpoint = {
  get: (ask) => ({
    status: 1,
    mymoney: owed(ask).toFixed(2),
    giveset: owed(ask) ? [{ money: owed(ask) }] : [],
    caninput: 1,
  }),
  post(ask) {
    const member = memberOf(ask)
    const money = Number(ask.data.money)
    if (!(money > 0)) refuse('请输入还款金额')
    if (money > owed(ask)) refuse('还款金额不能超过待还金额')
    const then = () => earn(member, 'overdraft_money', money, '还款')
    return {
      status: 1,
      payorderid: askToPay(member, { title: '信用额度还款', money, tourl: '/pagesA/overdraft/detail', then }),
    }
  },
}
