import { same, type OpenPage } from '@/app'
import type { Likable } from '@/records/discussion'

/** Likes something or takes that back; the record shows what the server has made of it. */
export function like(page: OpenPage, endpoint: string, record: Likable) {
  return page.act<{ type?: number | string; zancount?: number | string }>(
    endpoint,
    { id: record.id },
    {
      quiet: true,
      waiting: false,
      then({ type, zancount }) {
        record.iszan = same(type, 0) ? 0 : 1
        record.zan = zancount ?? record.zan
      },
    },
  )
}
