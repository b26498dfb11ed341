import { same, toNumber, type Fault } from '@/app'
import { isPhone } from '@/app/checks'

/** What a member sends to another, as it was typed. */
export interface Transfer {
  /** Nothing where the page doesn't ask for it. */
  mobile?: string
  mid?: string
  amount: string
  /** Nothing where it isn't asked for. */
  paypwd?: string
}

interface Sender {
  /** The member who sends. */
  self: unknown
  balance: unknown
  /** 余额 or 积分. */
  word: string
}

type Check = (transfer: Transfer, sender: Sender) => Fault

const isId = (mid?: string) => Math.floor(Number(mid)) > 0

/** The password is asked for after the amount, or before it. */
const password: Check = ({ paypwd }) => paypwd === '' && '请输入支付密码'
const affordable =
  (field: string): Check =>
  ({ amount }, { balance, word }) =>
    Number(amount) > toNumber(balance) && [`${word}不足`, field]

export const moneyChecks: Check[] = [
  ({ mobile, mid }) =>
    mobile !== undefined && mid !== undefined && !mobile && !isId(mid) && '请输入手机号码或接收人ID',
  ({ mobile, mid }) =>
    mobile !== undefined && !isPhone(mobile) && (!!mobile || mid === undefined) && '手机号码有误，请重填',
  ({ mobile, mid }) => mobile === undefined && mid !== undefined && !isId(mid) && '请输入接收人ID',
  ({ mid }, { self }) => same(mid, self) && '不能转账给自己',
  ({ amount }) => !(Number(amount) > 0) && '转账金额必须大于0',
  password,
  affordable('金额'),
]

export const pointsChecks: Check[] = [
  ({ mid }) => !isId(mid) && '请输入接收人ID',
  ({ mid }, { self }) => same(mid, self) && '不能转赠给自己',
  password,
  ({ amount }) => !(Number(amount) > 0) && '数量必须大于0',
  affordable('数量'),
]

export const transferFault = (checks: Check[], transfer: Transfer, sender: Sender): Fault =>
  checks.map((check) => check(transfer, sender)).find(Boolean)
