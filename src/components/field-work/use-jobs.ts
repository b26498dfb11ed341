import { reactive } from 'vue'
import { App, isOn, thisPage, usePagedList, type PagedList } from '@/app'
import type { JobRecord } from '@/records/job'
import { crewEndpoint, crews, type CrewName } from './crews'
import { aheadOf, distanceText, opensAt, placed, type JobClock } from './job-rules'

const pause = 10_000

/**
 * A list of jobs. While its page is open the server hears every ten seconds where the phone is, and the time left and
 * the distances on the cards keep up.
 */
export function useJobs<Answer extends object, Job extends JobRecord = JobRecord>(
  crew: CrewName,
  action: string,
  options: Parameters<typeof usePagedList<Job, Answer & JobClock>>[1] = {},
) {
  const page = thisPage()
  let timer: ReturnType<typeof setInterval>
  /** How far the server's clock is in front. */
  let ahead = 0
  /** The phone's owner is asked for the position once, however often the list loads. */
  let locate = App.getLocation

  const list: PagedList<Job> = usePagedList<Job, Answer & JobClock>(crewEndpoint(crew, action), {
    ...options,
    map: placed,
    first(answer) {
      ahead = aheadOf(answer)
      jobs.ahead = isOn(answer.isdelayed) ? ahead : undefined
      options.first?.(answer)
      clearInterval(timer)
      timer = setInterval(look, pause)
      look()
    },
  })
  page.onClose(() => clearInterval(timer))

  const jobs = reactive({
    crew,
    list,
    /** The server's clock, moved on with each look. */
    now: 0,
    here: undefined as { latitude: number; longitude: number } | undefined,
    ahead: undefined as number | undefined,
    distance: (job: JobRecord) => distanceText(jobs.here, job),
    /** For the button that takes it. */
    opens: (job: JobRecord) => (crews[crew].waits ? opensAt(job, jobs.ahead) : 0),
  })

  async function look() {
    jobs.now = Math.floor(Date.now() / 1000 + ahead)
    const position = locate()
    locate = App.followLocation
    const here = await position
    if (!here || page.closed) return
    jobs.here = here
    const { longitude, latitude } = here
    const t = Math.floor(Date.now() / 1000)
    App.report(crewEndpoint(crew, 'updatemylocation'), { longitude, latitude, t })
  }
  return jobs
}

/** What the cards of a list know beside their job; a page with one job has no distance of its own. */
export interface JobView {
  crew: CrewName
  now: number
  /** Says how it stands, in place of the time left. */
  state?: (job: JobRecord) => string
  distance?: (job: JobRecord) => string
}
