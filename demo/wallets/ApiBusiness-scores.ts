import { memberOf } from '../ask'
import { logOf, withdrawalOf } from './withdrawals'

export const scorewithdraw = withdrawalOf('score', '积分提现', (ask) => ({
  userinfo: { score: memberOf(ask).funds.score },
  sysset: { score2money: '0.01' },
}))
export const scorewithdrawlog = logOf('score', '0', 'money')
