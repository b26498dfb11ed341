import { timeText, toList } from '@/app'
import type { StoredItemRecord } from '@/records/stored-item'

/** How it is with something that a restaurant keeps, by its status. */
export function itemState(status: unknown): string {
  return ['审核中', '寄存中', '已取走', '未通过', '已过期'][parseInt(String(status))] ?? ''
}

/** What was stored and taken out, as `ParcelTrace` draws it. */
export const historyOf = ({ log }: StoredItemRecord) =>
  toList(log).map(({ createtime, remark = '', num }) => ({
    time: timeText(createtime),
    context: `${remark}${num ?? ''}件`,
  }))
