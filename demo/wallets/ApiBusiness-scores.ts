import { memberOf, type Ask } from '../ask'
import { logOf, withdrawalOf } from './withdrawals'

/** Yuan for a point. */
const worth = 0.01

export const scorewithdraw = withdrawalOf('score', '积分提现', (ask) => ({
  userinfo: { score: memberOf(ask).funds.score },
  sysset: { score2money: worth },
}))

const points = logOf('score', '0')
export function scorewithdrawlog(ask: Ask) {
  const datalist = (points(ask).datalist as { score: number }[]).map((row) => ({
    ...row,
    money: (row.score * worth).toFixed(2),
  }))
  return { status: 1, datalist }
}
