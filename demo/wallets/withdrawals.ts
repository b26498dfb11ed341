import type { PayoutSettings } from '@/records/withdraw'
import { memberOf, pageOf, refuse, type Ask, type Endpoint, type Fields } from '../ask'
import { earn, fundLog, pay, startingFunds, type Fund } from '../funds'
import { ofMember } from '../records'
import { dayText, inDays, timeText } from '../texts'

export interface Withdrawal {
  id: number
  fund: Fund
  money: number
  fee?: number
  paytype: string
  /** 0 under review, 1 passed, 2 rejected, 3 paid. */
  status: number
  createtime: string
  /** Why it was rejected. */
  reason?: string
}

const earlier = (days: number, money: number, paytype: string, status: number, reason?: string) => {
  const createtime = `${dayText(-days)} 12:36:16`
  return { fund: 'commission' as const, money, paytype, status, reason, createtime }
}

export const withdrawals = ofMember<Withdrawal>(() => [
  earlier(3, 60, '支付宝', 1),
  earlier(9, 500, '银行卡', 2, '开户名与会员姓名不符'),
  earlier(15, 30, '收款码', 2, ''),
  earlier(31, 128, '微信钱包', 3),
])

/** What members have entered of their accounts. */
export const payoutAccounts = ofMember<{ id: number } & Record<string, unknown>>(() => [{}])

export const everyWay: PayoutSettings = {
  withdraw_weixin: 1,
  withdraw_aliaccount: 1,
  withdraw_bankcard: 1,
  withdraw_paycode: 1,
  custom_status: 1,
  custom_name: '园区饭卡',
  withdrawmin: '10.00',
  withdrawfee: '0.6',
  withdrawmul: 0,
  withdraw_desc: '工作日 24 小时内到账，节假日顺延。',
}

/**
 * An endpoint that shows a fund and takes money out of it. `more` adds to the answer, and to its settings and the
 * member's record.
 */
export function withdrawalOf(
  from: Fund | ((ask: Ask) => Fund),
  remark: string,
  more: (ask: Ask) => Fields = () => ({}),
): Extract<Endpoint, { get: unknown }> {
  const fundOf = (ask: Ask) => (typeof from === 'string' ? from : from(ask))
  return {
    get(ask) {
      const fund = fundOf(ask)
      const { funds } = memberOf(ask)
      const [accounts] = payoutAccounts.of(ask).rows
      const { userinfo, sysset, ...others } = more(ask)
      return {
        status: 1,
        userinfo: { ...accounts, [fund]: funds[fund].toFixed(2), ...userinfo },
        sysset: { ...everyWay, ...sysset },
        ...others,
      }
    },
    post(ask) {
      const { money, score, paytype } = ask.data
      const fund = fundOf(ask)
      const amount = Number(money ?? score)
      if (!(amount > 0)) refuse('提现金额必须大于0')
      takeOut(ask, fund, amount, remark, paytype, more(ask).sysset)
      return { status: 1, msg: '提交成功，请等待打款' }
    },
  }
}

/** What the platform keeps of money that leaves it. The settings of a fund may name a fee of its own. */
export function feeOf(money: number, sysset: Fields = {}): number {
  const own = Object.keys(sysset).find((name) => name.endsWith('withdrawfee'))
  return Math.round(money * Number(own ? sysset[own] : everyWay.withdrawfee)) / 100
}

/** What goes to another fund is there at once; anything else waits for the operator. */
export function takeOut(
  ask: Ask,
  fund: Fund,
  money: number,
  remark: string,
  paytype: string,
  sysset?: Fields,
) {
  const member = memberOf(ask)
  pay(member, fund, money, remark)
  const into = ({ 余额: 'money', 积分: 'score' } as Record<string, Fund>)[paytype]
  if (into) earn(member, into, money, remark)
  const fee = into ? 0 : feeOf(money, sysset)
  withdrawals.of(ask).add({ fund, money, fee, paytype, status: into ? 3 : 0, createtime: timeText() })
}

/** The log of a fund with its total; where there are withdrawals, they stand in the tab `payouts`. */
export function logOf(from: Fund | ((ask: Ask) => Fund), payouts?: string, key?: string) {
  return (ask: Ask) => {
    const member = memberOf(ask)
    const fund = typeof from === 'string' ? from : from(ask)
    const start = startingFunds()[fund]
    const changes = [
      ...fundLog(member, fund),
      ...(start
        ? [
            {
              [fund]: start,
              remark: '活动奖励',
              createtime: timeText(inDays(-30)),
            },
          ]
        : []),
    ].map((row) => ({ ...row, [key ?? fund]: row[fund] }))
    const taken = withdrawals.of(ask).rows.filter((row) => row.fund === fund)
    const rows = taken.map((row) => ({ ...row, [key ?? fund]: row.money }))
    return {
      status: 1,
      datalist: pageOf<object>(payouts && ask.data.st === payouts ? rows : changes, ask),
      [key ?? fund]: member.funds[fund],
    }
  }
}

const otherFunds: Fund[] = ['money2', 'money3', 'money4', 'money5']
/** The further fund that is asked for. */
export const otherFund = ({ data }: Ask): Fund =>
  otherFunds.find((fund) => fund === data.type) ?? refuse('没有这个账户')
