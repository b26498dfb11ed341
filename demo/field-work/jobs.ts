import { refuse, type Fields } from '../ask'
import type { Member } from '../members'
import { ofAll } from '../records'
import { push } from '../socket'
import { now } from '../texts'

export interface Place {
  name: string
  tel: string
  address: string
  latitude: number
  longitude: number
}

/** Who carries out jobs: a member at work, or somebody of the demo's own. */
export interface Worker {
  id: number
  realname: string
  tel: string
  latitude: number
  longitude: number
  /** What they say of themselves. */
  desc?: string
  member?: Member
}

/** Staff serves at home or in the shop, riders bring things. */
export type Crew = 'staff' | 'riders'

/**
 * Something that is done out of doors: a service, a delivery, an errand. Who ordered it and who carries it out look at
 * the same record.
 */
export interface Job {
  id: number
  crew: Crew
  /** What was ordered, such as "yuyue_order", "restaurant_takeaway_order" or "paotui_order". */
  type: string
  ordernum: string
  /** 0 open, 1 taken, 2 there; then 3 completed (staff), or 3 picked up and 4 delivered (riders). 10 cancelled. */
  status: number
  /** Nobody for the demo's samples. */
  customer?: Member
  worker?: Worker
  /** Where it starts: the merchant, or where an errand is picked up. */
  from: Place
  /** Where it leads. */
  to: Place
  /** What is done or brought. */
  prolist: Fields[]
  /** The worker's pay, and what the customer adds. */
  ticheng: number
  tip_fee?: number
  /** Unix seconds, as all times here. */
  createtime: number
  /** When the customer expects it. */
  yujitime: number
  /** When each state began. */
  times: Record<number, number>
  /** What only some kinds have: `fwtype`, `yydate`, an extra charge ... */
  more: Fields
  /** The order follows its job. */
  changed?: (job: Job) => void
}

export const jobs = ofAll<Job>()

/** A job that has come there is done. */
export const lastState: Record<Crew, number> = { staff: 3, riders: 4 }

type NewJob = Omit<Job, 'id' | 'status' | 'createtime' | 'times'> & Partial<Pick<Job, 'createtime'>>

/** Tells everybody who has worked before that there is something to do. */
export function openJob(job: NewJob): Job {
  const opened = jobs.add({ createtime: now(), ...job, status: 0, times: {} })
  for (const { crew, member } of workers.values()) {
    if (crew === job.crew && member && member !== job.customer)
      push(member, 'peisong', { title: '有新的订单', desc: job.to.address, tourl: '' })
  }
  return opened
}

/** Only one gets it. */
export function takeJob(id: unknown, worker: Worker): Job {
  const job = jobs.find(id, '订单不存在')
  if (job.status !== 0) refuse('手慢了，订单已被抢走')
  job.worker = worker
  return begin(job, 1)
}

/** Somebody is sent, also in the place of another who hasn't come yet. */
export function sendWorker(job: Job, worker: Worker): Job {
  if (job.status > 1) refuse('服务已经开始，不能改派')
  job.worker = worker
  return begin(job, 1)
}

/** One step on, 5 when the staff begins on the spot, or 10 to give it up. */
export function stepJob(id: unknown, worker: Worker, status: number): Job {
  const job = jobs.find(id, '订单不存在')
  if (job.worker !== worker) refuse('这不是您的订单')
  if (status === 5 && job.crew === 'staff' && job.status === 2) {
    job.times[5] = now()
    return job
  }
  const isNext = status === job.status + 1 && status <= lastState[job.crew]
  const isGivenUp = status === 10 && job.status < lastState[job.crew]
  if (!isNext && !isGivenUp) refuse('订单状态已改变，请刷新')
  return begin(job, status)
}

/** What ordered it is closed or paid back: nobody has to go any more. */
export function cancelJob(job: Job) {
  if (job.status < lastState[job.crew]) begin(job, 10)
}

/** The same for a job that may still be open; whoever is on the way already goes on. */
export function callOff(jobid: unknown) {
  const open = jobs.rows.find(({ id, status }) => id === jobid && status === 0)
  if (open) cancelJob(open)
}

function begin(job: Job, status: number): Job {
  job.status = status
  job.times[status] = now()
  job.changed?.(job)
  return job
}

const workers = new Map<string, Worker & { crew: Crew }>()
let lastWorker = 100

/** They have opened the pages of those who work. */
export const isAtWork = ({ id }: Member, crew: Crew) => workers.has(`${crew} ${id}`)

/** In the demo every member may work. */
export function workerOf(member: Member, crew: Crew): Worker {
  const key = `${crew} ${member.id}`
  const known = workers.get(key)
  if (known) return known
  const { nickname, tel } = member
  const worker = { id: ++lastWorker, realname: nickname, tel, latitude: 0, longitude: 0, member, crew }
  workers.set(key, worker)
  return worker
}

/** How long the demo's own people leave a job to the members, and how long each of their steps takes. */
const patience = 40
const pace = 20

/**
 * Somebody looks at a job. Where no member has taken it, one of the demo's own people does; they come nearer and
 * go on with it while the customer watches.
 */
export function watchJob(job: Job, own: Omit<Worker, 'latitude' | 'longitude'>): Job {
  if (job.status === 0 && now() - job.createtime > patience) {
    const { latitude, longitude } = job.from
    job.worker = { ...own, latitude, longitude }
    begin(job, 1)
  }
  const { worker, status } = job
  if (!worker || worker.member || status === 0 || status >= lastState[job.crew]) return job
  const spent = now() - job.times[status]
  // Nobody comes a day ahead.
  const isEarly = job.crew === 'staff' && status === 1 && job.yujitime - now() > 3600
  if (spent > pace && !isEarly) begin(job, status + 1)
  const way = Math.min(1, (job.status - 1 + Math.min(1, spent / pace)) / (lastState[job.crew] - 1))
  worker.latitude = job.from.latitude + (job.to.latitude - job.from.latitude) * way
  worker.longitude = job.from.longitude + (job.to.longitude - job.from.longitude) * way
  return job
}
