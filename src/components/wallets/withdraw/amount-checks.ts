import { cents, toNumber, yuan } from '@/app'

/** A withdrawal as the member sends it. */
export interface Draft {
  /** As typed. */
  money: string
  way?: string
  balance: unknown
  /** What is withdrawn, as it is told: "余额" ... */
  word: string
  min?: unknown
  mul?: unknown
}

/** What is wrong, in words; nothing when all is well. */
export type Check = (draft: Draft) => string | false | undefined

/** The checks of most withdrawals; a form names its own, in its own order. */
export const chosen =
  (msg = '暂无可用提现方式'): Check =>
  ({ way }) =>
    !way && msg

export const above0 =
  (msg: string): Check =>
  ({ money }) =>
    !(Number(money) > 0) && msg
export const positive = above0('提现金额必须大于0')

export const minimum: Check = ({ money, min }) =>
  toNumber(min) > 0 && Number(money) < toNumber(min) && `提现金额必须大于￥${yuan(min)}`

export const multiple: Check = ({ money, mul }) =>
  cents(mul) > 0 && cents(money) % cents(mul) !== 0 && `提现金额需为${toNumber(mul)}的整数倍`

/** A balance that the server doesn't tell limits nothing here. */
export const exceeds = (money: string, balance: unknown) => Number(money) > parseFloat(String(balance))

export const affordable: Check = ({ money, balance, word }) => exceeds(money, balance) && `${word}不足`

export const usualChecks = [chosen(), positive, minimum, multiple, affordable]

export const faultOf = (checks: Check[], draft: Draft): string | undefined =>
  checks.map((check) => check(draft)).find((fault) => !!fault) || undefined
