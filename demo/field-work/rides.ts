import type { Fields } from '../ask'
import { jobs, watchJob, type Job } from './jobs'
import { jobRow } from './work'
import { now } from '../texts'

const nobody = { id: 0, realname: '', tel: '', latitude: 0, longitude: 0 }

export const ownRider = { id: 1, realname: '陈师傅', tel: '0571-00000166' }

/** Somebody looks at a ride; where no member takes it, the demo's own rider does. */
export function watchRide(jobid: unknown): Job {
  return watchJob(jobs.find(jobid), ownRider)
}

/** A job of the riders on a page of its own, as both its rider and its customer look at it. */
export function rideOf(job: Job, { id, realname, tel, latitude, longitude } = job.worker ?? nobody): Fields {
  const { from, to, more, prolist, createtime, ordernum, yujitime } = job
  const { orderinfo, ...psorder } = jobRow(job, { id, realname, tel, latitude, longitude })
  const leftminute = Math.trunc((yujitime - now()) / 60)
  return {
    psorder: { ...psorder, leftminute, psid: job.worker?.id ?? 0 },
    psuser: { realname, tel, latitude, longitude },
    binfo: from,
    orderinfo: {
      ...orderinfo,
      latitude: to.latitude,
      longitude: to.longitude,
      createtime,
      ordernum,
      procount: prolist.reduce((sum, { num }) => sum + num, 0),
      ...more,
    },
    prolist,
  }
}
