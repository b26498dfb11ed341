/*
 * Looks up a ride and lays it out for the page that shows it. `watchRide` hands the job to
 * `watchJob` together with the demo's own rider, while `rideOf` only reads the job it is given.
 */
import type { Fields } from '../ask'
import { kilometres } from '../merchants/distance'
import { jobs, seconds, watchJob, type Job } from './jobs'

export const ownRider = { id: 1, realname: '陈师傅', tel: '0571-00000166' }

/** Somebody looks at a ride; where no member takes it, the demo's own rider does. */
export function watchRide(jobid: unknown): Job {
  return watchJob(jobs.find(jobid), ownRider)
}

/** A job of the riders as both its rider and its customer look at it. */
export function rideOf(job: Job): Fields {
  const { id, type, status, ordernum, from, to, worker, times, yujitime, ticheng, tip_fee = 0 } = job
  // Rounds up, so 61 seconds are 2 minutes. It needs `times[4]` and is therefore called only for a
  // delivered job.
  const minutes = (since: number) => Math.ceil((times[4] - times[since]) / 60)
  // A latitude of 0 counts as no known position, and the distance and its unit then stay empty.
  const isNear = !!worker?.latitude
  // `leftminute` drops the fraction: 90 seconds late is -1. `more` is spread last in `orderinfo`,
  // so an area in it replaces the empty one.
  return {
    psorder: {
      id,
      type,
      status,
      ordernum,
      ticheng,
      tip_fee,
      yujitime,
      psid: worker?.id ?? 0,
      leftminute: Math.trunc((yujitime - seconds()) / 60),
      juli: kilometres(from, to).toFixed(1),
      juli_unit: 'km',
      juli2: isNear ? kilometres(worker, to).toFixed(1) : '',
      juli2_unit: isNear ? 'km' : '',
      starttime: times[1],
      daodiantime: times[2],
      quhuotime: times[3],
      endtime: times[4],
      ...(status === 4 && { useminute: minutes(1), useminute2: minutes(3) }),
    },
    psuser: worker && {
      realname: worker.realname,
      tel: worker.tel,
      latitude: worker.latitude,
      longitude: worker.longitude,
    },
    binfo: from,
    orderinfo: {
      ...to,
      area: '',
      tel_last4: to.tel.slice(-4),
      ordernum,
      createtime: job.createtime,
      procount: job.prolist.reduce((sum, { num }) => sum + num, 0),
      ...job.more,
    },
    prolist: job.prolist,
  }
}
