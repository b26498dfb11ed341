import { App, same, since, toList } from '@/app'
import type { Loose } from '@/records/loose'
import type { ProgressEntry } from '@/records/ticket'

/** Recognises what has been added to the progress of a ticket: so many more of its entries are `own`. */
export const addedStep = (id: Loose, countOwn: (steps: ProgressEntry[]) => number) =>
  since(
    async () => {
      const answer = await App.report('ApiWorkorder/selectjindu', { id }, 'POST')
      return answer && countOwn(same(answer.status, 1) ? toList(answer.data) : [])
    },
    (now, before) => now > before && {},
  )
