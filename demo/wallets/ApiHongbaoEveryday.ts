/*
 * Connects one subsidy fund to the shared withdrawal and log, allowing points too.
 */
import { logOf, withdrawalOf } from './withdrawals'

export const withdraw = withdrawalOf('hongbao_ereryday_total', '补贴提现', () => ({
  sysset: { withdraw: 1, withdraw_score: 1, withdraw_score_bili: 1, withdraw_score_desc: '1 元兑换 1 积分' },
}))
export const log = logOf('hongbao_ereryday_total', '2')
