import { App, isRefused, same, toList, type OpenPage } from '@/app'
import type { JobRecord } from '@/records/job'
import { crewEndpoint, crews, type CrewName } from './crews'
import { stateOf, type JobStep } from './job-steps'

type Then = 'reload' | (() => void)

/** Takes an open job. Somebody else may have been faster: `refused` follows then. */
export function takeJob(page: OpenPage, crew: CrewName, id: JobRecord['id'], refused: Then = 'reload') {
  return page.act(
    crewEndpoint(crew, 'qiangdan'),
    { id },
    { confirm: '确定要接单吗?', success: '1', then: 'reload', refused, lost: () => findTaken(crew, id) },
  )
}

/** A job in the list of those under way, as it stands now: false where it isn't there, nothing without the list. */
export async function jobUnderWay(crew: CrewName, id: JobRecord['id']) {
  const keys = { st: crews[crew].underWay, pagenum: 1 }
  const answer = await App.report<{ datalist?: JobRecord[] }>(crewEndpoint(crew, 'orderlist'), keys, 'POST')
  if (!answer || isRefused(answer)) return undefined
  return toList(answer.datalist).find((job) => same(job.id, id)) ?? false
}

/** After an answer that got lost: the job is mine when it stands in my list. */
const findTaken = async (crew: CrewName, id: JobRecord['id']) =>
  (await jobUnderWay(crew, id)) && { status: 1, msg: '抢单成功' }

/** Sent again, a step might arrive after the next one and undo it: the job tells whether it has been done. */
async function findStep(crew: CrewName, id: JobRecord['id'], st: number) {
  const answer = await App.report<{ psorder?: JobRecord }>(crewEndpoint(crew, 'orderdetail'), { id })
  return answer?.psorder && stateOf(answer.psorder) === String(st) && { status: 1 }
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
    { confirm: ask, success: '1', then: 'reload', lost: () => findStep(crew, id, st) },
  )
}
