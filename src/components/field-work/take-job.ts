import { App, isRefused, same, toList, type OpenPage } from '@/app'
import type { JobRecord } from '@/records/job'
import { crewEndpoint, crews, type CrewName } from './crews'
import type { JobStep } from './job-steps'

type Then = 'reload' | (() => void)

/** Takes an open job. Somebody else may have been faster: `refused` follows then. */
export function takeJob(page: OpenPage, crew: CrewName, id: JobRecord['id'], refused: Then = 'reload') {
  return page.act(
    crewEndpoint(crew, 'qiangdan'),
    { id },
    { confirm: '确定要接单吗?', success: '1', then: 'reload', refused, lost: () => findTaken(crew, id) },
  )
}

/** After an answer that got lost: the job is mine when it stands in my list. */
async function findTaken(crew: CrewName, id: JobRecord['id']) {
  const answer = await App.post<{ datalist?: JobRecord[] }>(crewEndpoint(crew, 'orderlist'), {
    st: crews[crew].underWay,
    pagenum: 1,
  })
  if (!answer || isRefused(answer)) return undefined
  return toList(answer.datalist).some((job) => same(job.id, id)) && { status: 1, msg: '抢单成功' }
}

/**
 * Takes a job one step on, with `more` that the step needs. The page shows afterwards how it stands, whatever the
 * answer was.
 */
export function stepJob(
  page: OpenPage,
  crew: CrewName,
  id: JobRecord['id'],
  { st, ask }: JobStep,
  more: object = {},
) {
  return page.act(
    crewEndpoint(crew, 'setst'),
    { id, st, ...more },
    { confirm: ask, success: '1', then: 'reload' },
  )
}
