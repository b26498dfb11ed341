import { isAsked, pageOf, refuse, type Ask, type Endpoint, type Fields } from '../ask'
import { ofAll } from '../records'
import { staffOf, type Staff } from '../staff/staff'
import { dayText, timeText } from '../texts'
import { everyWay, feeOf } from '../wallets/withdrawals'

/** What the platform holds for a merchant: from its sales, for its store, of subsidies, and its gold. */
const funds = { money: 260, storeMoney: 96.5, couponmoney: 50, gold: 30 }
type PurseFund = keyof typeof funds

const purses = new Map<number, typeof funds>()

/** By the merchant's id; 0 is the operator's own shop. */
export function purseOf({ bid }: Pick<Staff, 'bid'>) {
  if (!purses.has(bid)) purses.set(bid, { ...funds })
  return purses.get(bid)!
}

interface Payout {
  id: number
  bid: number
  fund: PurseFund
  money: string
  fee?: number
  paytype: string
  /** 0 under review, 1 passed, 2 refused, 3 paid. */
  status: number
  createtime: string
}

const sample = { money: '120.00', paytype: '银行卡', status: 3, createtime: `${dayText(-9)} 10:02:11` }
const payouts = ofAll<Payout>(
  [1, 4].flatMap((bid) => (['money', 'storeMoney'] as const).map((fund) => ({ bid, fund, ...sample }))),
)

/** What went out of a purse or came into it, as a log shows it. */
export const changes = ofAll<{ id: number; bid: number; remark: string; createtime: string } & Fields>()

export function take(own: Staff, fund: PurseFund, amount: number, remark: string) {
  if (!(amount > 0)) refuse('金额必须大于0')
  if (amount > purseOf(own)[fund]) refuse('余额不足')
  purseOf(own)[fund] = Math.round((purseOf(own)[fund] - amount) * 100) / 100
  changes.add({ bid: own.bid, [fund]: -amount, remark, createtime: timeText() })
}

const accounts = new Map<string, Fields>()

/** Where it is paid out to; merchants and stores have accounts of their own. */
const accountsOf = ({ bid }: Staff, whose: string) => accounts.get(`${whose} ${bid}`) ?? {}

export const accountsAt = (whose: string): Endpoint => ({
  get: (ask) => ({ status: 1, data: accountsOf(staffOf(ask, 'finance'), whose) }),
  post(ask) {
    accounts.set(`${whose} ${staffOf(ask, 'finance').bid}`, { ...ask.data })
    return { status: 1, msg: '保存成功' }
  },
})

/** An endpoint that shows a fund, under the name `as`, and pays it out. */
export const payoutOf = (fund: PurseFund, whose: string, as: string, more: Fields = {}): Endpoint => ({
  get(ask) {
    const own = staffOf(ask, 'finance')
    const userinfo = {
      ...(whose === 'merchant' && { aliaccountname: '' }),
      ...accountsOf(own, whose),
      [as]: purseOf(own)[fund].toFixed(2),
    }
    return { status: 1, userinfo, sysset: { ...everyWay, ...more } }
  },
  post(ask) {
    const own = staffOf(ask, 'finance')
    const { money, paytype } = ask.data
    take(own, fund, Number(money), '提现')
    payouts.add({
      bid: own.bid,
      fund,
      money: Number(money).toFixed(2),
      fee: feeOf(Number(money), more),
      paytype,
      status: 0,
      createtime: timeText(),
    })
    return { status: 1, msg: '提交成功，请等待打款' }
  },
})

export const payoutsOf =
  (fund: PurseFund, rows = 'datalist') =>
  (ask: Ask) => {
    const { bid } = staffOf(ask, 'finance')
    const found = payouts.rows.filter(
      (row) => row.bid === bid && row.fund === fund && isAsked(ask, row.status),
    )
    return { status: 1, [rows]: pageOf(found, ask) }
  }
