import { watch } from 'vue'
import { isSet, same, stillSo, type OpenPage } from '@/app'
import { timeToFinish } from '@/app/open-attempt'
import type { Likable } from '@/records/discussion'

/** What is being liked just now. */
const running = new WeakSet<object>()

/**
 * Whoever likes one thing after the other doesn't wait for the answers: the likes do, one for another. A second tap on
 * the same thing does nothing meanwhile.
 */
export async function inTurn(page: OpenPage, record: object, act: () => Promise<unknown>) {
  if (running.has(record)) return
  running.add(record)
  while (page.acting) await new Promise((end) => watch(() => page.acting, end, { once: true }))
  await act().finally(() => running.delete(record))
}

/**
 * Likes something or takes that back; the record shows what the server has made of it. `state` is for a record that
 * stays over loads: see `stillSo`.
 */
export function like(page: OpenPage, endpoint: string, record: Likable, state?: () => unknown) {
  const act = () =>
    page.act<{ type?: number | string; zancount?: number | string }>(
      endpoint,
      { id: record.id },
      {
        confirm: () => stillSo(page, state),
        quiet: true,
        waiting: false,
        // The new state counts, whatever the status beside it.
        success: ({ type }) => type !== undefined,
        then({ type, zancount }) {
          record.iszan = same(type, 0) ? 0 : 1
          record.zan = zancount ?? record.zan
        },
        // A second one would take back a like that has arrived: the heart shows what the server has, also once it must
        // be done.
        async lost() {
          page.after(timeToFinish, page.renew)
          await page.renew()
          const { iszan, zan } = record
          return (await page.settled()) && { status: 1, type: isSet(iszan) ? 1 : 0, zancount: zan }
        },
      },
    )
  return inTurn(page, record, act)
}
