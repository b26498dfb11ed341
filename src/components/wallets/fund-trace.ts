import { addedTo, assumed, cents, isRefused, since, type Answer } from '@/app'
import type { FundLogRow } from '@/records/fund-log'
import type { Loose } from '@/records/loose'

const logs = {
  money: { endpoint: 'ApiMy/moneylog', records: '/pagesExt/money/moneylog' },
  score: { endpoint: assumed.scoreLog, records: '/pagesExt/my/scorelog' },
}
export type LoggedFund = keyof typeof logs

type Row = FundLogRow & { id: number } & { [fund in LoggedFund]?: Loose }

/**
 * What became of an action that adds to the member's balance or points, or takes from them (`change` below 0): the log
 * of the fund tells. As much may go out for something else at the same time, so the row must also `name` what this was.
 */
export function toldByLog(fund: LoggedFund, change: number, name = '') {
  const { endpoint, records } = logs[fund]
  const isOwn = (row: Row) => cents(row[fund]) === cents(change) && (row.remark ?? '').includes(name)
  return { lost: addedTo(endpoint, { st: '0', pagenum: 1 }, isOwn), records }
}

/**
 * The same where there is no log: `restIn` finds in an answer how much is left, which is less by `amount` then. A page
 * that has just loaded anew has `known` it.
 */
export function toldByRest<T extends object>(
  ask: () => Promise<Answer<T> | undefined>,
  restIn: (answer: Answer<T>) => unknown,
  amount: unknown,
  known = ask,
) {
  const rest = (source: typeof ask) => async () => {
    const now = await source()
    return now && !isRefused(now) ? cents(restIn(now)) : undefined
  }
  return since(rest(ask), (now, before) => before - now === cents(amount) && { status: 1 }, rest(known))
}
