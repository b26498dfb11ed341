/*
 * Offers points for withdrawal at 0.01 yuan each and adds the yuan and the fee to every log row.
 */
import { memberOf, type Ask } from '../ask'
import { feeOf, logOf, withdrawalOf } from './withdrawals'

/** Yuan for a point. */
const worth = 0.01

export const scorewithdraw = withdrawalOf('score', '积分提现', (ask) => ({
  userinfo: { score: memberOf(ask).funds.score },
  sysset: { score2money: worth },
}))

const points = logOf('score', '0')
export function scorewithdrawlog(ask: Ask) {
  const datalist = (points(ask).datalist as { score: number }[]).map((row) => {
    // A row of 250 points shows as 2.50, and the fee is worked out from the unrounded amount.
    const money = row.score * worth
    return { ...row, money: money.toFixed(2), fee: feeOf(money) }
  })
  return { status: 1, datalist }
}
