/*
 * Ties the fund bonus_pool_money to the shared withdrawal and log builders, adding its balance,
 * limits and fee for the page.
 */
import { memberOf } from '../ask'
import { logOf, withdrawalOf } from './withdrawals'

export const gongxianWithdraw = withdrawalOf('bonus_pool_money', '贡献值提现', (ask) => ({
  userinfo: { commission: memberOf(ask).funds.bonus_pool_money.toFixed(2), bonus_pool_max_money: '500.00' },
  sysset: { comwithdrawmin: '10.00', comwithdrawfee: '0.6' },
}))
export const gongxianLog = logOf('bonus_pool_money', '1')
