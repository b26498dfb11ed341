/*
 * Gives riders the shared work endpoints, set up for the crew `riders`, and adds an order view of
 * its own that joins the job with its ride.
 */
import { memberOf, refuse, type Ask } from '../ask'
import { jobs, workerOf } from './jobs'
import { openJobs } from './open-jobs'
import { rideOf } from './rides'
import { workOf } from './work'
import { now } from '../texts'

const work = workOf('riders')
export const { dating, orderlist, updatemylocation, qiangdan, setst } = work
export const { my, setpsst, withdraw, moneylog, setinfo } = work

export function orderdetail(ask: Ask) {
  openJobs('riders')
  const job = jobs.find(ask.data.id, '订单不存在')
  const rider = workerOf(memberOf(ask), 'riders')
  // A job with status 0 is open to every rider; after that only its own worker may see it.
  if (job.status !== 0 && job.worker !== rider) refuse('订单已被抢走')
  return { status: 1, nowtime: now(), ...rideOf(job, rider) }
}
