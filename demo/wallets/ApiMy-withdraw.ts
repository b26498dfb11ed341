/*
 * Sets up withdrawals from several funds, mostly through withdrawalOf with the terms each page
 * shows. The performance fund differs: its page is built that way, but its post takes out the
 * whole balance.
 */
import { memberOf, refuse, type Ask, type Endpoint } from '../ask'
import { earn, pay } from '../funds'
import { otherFund, takeOut, withdrawalOf } from './withdrawals'
export { scorewithdraw as scoreWithdraw } from './ApiBusiness-scores'

export const withdraw = withdrawalOf('money', '余额提现')

export const otherwithdraw = withdrawalOf(otherFund, '提现', (ask) => {
  // Worked out for each request; the last character of the fund's name becomes the number in the
  // title.
  const fund = otherFund(ask)
  const userinfo = { money: memberOf(ask).funds[fund].toFixed(2) }
  return { type_name: `余额${fund.slice(-1)}`, canWithdraw: true, userinfo }
})

export const yuebao_withdraw = withdrawalOf('yuebao_money', '收益提现', () => ({
  sysset: { yuebao_withdrawmin: 1, yuebao_withdrawfee: '0.5', yuebao_turn_yue: '1' },
}))

export function yuebao_turn_money(ask: Ask) {
  const member = memberOf(ask)
  pay(member, 'yuebao_money', Number(ask.data.money), '转到余额')
  earn(member, 'money', ask.data.money, '余额宝收益转入')
  return { status: 1, msg: '转入成功' }
}

const terms = { rechargeyj_withdraw: 1, rechargeyj_withdrawmin: 10, rechargeyj_withdrawfee: 0 }
/**
 * An Endpoint may also be a plain function, so the cast leaves the form with get and post, whose
 * get is reused below.
 */
const performance = withdrawalOf('rechargeyj_money', '业绩提现', () => ({
  sysset: terms,
  yj_tip: '业绩每月 1 日结算，一次全部提出。',
})) as Exclude<Endpoint, (ask: Ask) => unknown>

/** All of it at once. */
export const rechargeyj_withdraw: Endpoint = {
  get: performance.get,
  post(ask) {
    const { rechargeyj_money } = memberOf(ask).funds
    // The amount comes from the fund and not from the request. This 10 has to agree with
    // rechargeyj_withdrawmin in terms.
    if (rechargeyj_money < 10) refuse('未达到最低提现金额')
    takeOut(ask, 'rechargeyj_money', rechargeyj_money, '业绩提现', ask.data.paytype, terms)
    return { status: 1, msg: '提交成功，请等待打款' }
  },
}
