import { App, toNumber } from '@/app'
import type { TableRecord } from '@/records/dish'

const pause = 4 * 3600_000

const keyOf = ({ id }: TableRecord) => `${id}_timingtipshow_expire`

/** A table that costs something by itself says so, and then not again for four hours. */
export function isTipDue(table: TableRecord | undefined, now = Date.now()): boolean {
  if (!table || !(toNumber(table.timing_fee_type) > 0 || toNumber(table.minprice) > 0)) return false
  if (now - toNumber(App.getCache(keyOf(table))) <= pause) return false
  App.setCache(keyOf(table), now)
  return true
}
