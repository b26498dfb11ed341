/*
 * Sets up withdrawing from the `commission` fund and its log, using the shared makers.
 */
import { cards } from './cards'
import { logOf, withdrawalOf } from './withdrawals'

export const commissionWithdraw = withdrawalOf('commission', '分享奖励金提现', (ask) => ({
  selectbank: true,
  bank: cards.of(ask).rows.find(({ isdefault }) => isdefault) ?? '',
  bname: '山野茶铺',
  sysset: {
    withdraw_weixin: 0,
    comwithdrawmin: '10.00',
    comwithdrawfee: '0.6',
    commissionrecord_withdrawlog_show: 1,
  },
}))
export const commissionwithdraw = commissionWithdraw
export const commissionlog = logOf('commission', '1')
