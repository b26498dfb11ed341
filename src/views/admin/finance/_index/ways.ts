import { t } from '@/app'
import type { Ways } from '@/components/back-office/menu'

/** What the platform holds for a merchant. */
export const merchantFunds: Ways = [
  [() => `${t('余额')}提现`, 'bwithdraw'],
  ['门店提现', 'mdwithdraw'],
  ['补贴券提现', '/admin/couponmoney/withdraw'],
  [() => `${t('金币')}兑换`, '/adminExt/bonuspoolgold/goldwithdraw'],
]

/** What members have, and what has become of it. */
export const memberFunds: Ways = [
  [() => `${t('余额')}明细`, 'moneylog'],
  [() => `${t('佣金')}明细`, 'commissionlog'],
  [() => `${t('积分')}明细`, 'scorelog'],
  [() => `${t('余额宝')}明细`, 'yuebaolog'],
  ['充值记录', 'rechargelog'],
]
