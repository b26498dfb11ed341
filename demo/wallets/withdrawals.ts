import type { PayoutSettings } from '@/records/withdraw'
import { refuse, type Ask, type Endpoint } from '../ask'
import { pay, type Fund } from '../funds'
import { memberOf } from '../ask'
import { ofMember } from '../records'
import { timeText } from '../texts'

export interface Withdrawal {
  id: number
  fund: Fund
  money: number
  paytype: string
  /** 0 under review, 1 passed, 2 rejected, 3 paid. */
  status: number
  createtime: string
}

export const withdrawals = ofMember<Withdrawal>()

/** What members have entered of their accounts. */
export const payoutAccounts = ofMember<{ id: number } & Record<string, unknown>>(() => [{}])

export const everyWay: PayoutSettings = {
  withdraw_weixin: 1,
  withdraw_aliaccount: 1,
  withdraw_bankcard: 1,
  withdraw_paycode: 1,
  withdrawmin: '10.00',
  withdrawfee: '0.6',
  withdrawmul: 0,
  withdraw_desc: '工作日 24 小时内到账，节假日顺延。',
}

/** An endpoint that shows a fund and takes money out of it. */
export function withdrawalOf(fund: Fund, remark: string, more: (ask: Ask) => object = () => ({})): Endpoint {
  return {
    get(ask) {
      const { funds } = memberOf(ask)
      const [accounts] = payoutAccounts.of(ask).rows
      return {
        status: 1,
        userinfo: { ...accounts, [fund]: funds[fund].toFixed(2) },
        sysset: everyWay,
        ...more(ask),
      }
    },
    post(ask) {
      const { money, paytype } = ask.data
      if (!(Number(money) > 0)) refuse('提现金额必须大于0')
      pay(memberOf(ask), fund, Number(money), remark)
      withdrawals.of(ask).add({ fund, money: Number(money), paytype, status: 0, createtime: timeText() })
      return { status: 1, msg: '提交成功，请等待打款' }
    },
  }
}
