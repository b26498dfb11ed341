import { filled, isOn, same, toNumber } from '@/app'
import type { JobRecord } from '@/records/job'
import type { Flag } from '@/records/loose'
import { isAtCar, namingEnds } from './job-rules'

/** How a job goes on: what the button says, the state that is sent, and the question before. */
export interface JobStep {
  text: string
  st: number
  ask: string
  plain?: boolean
}

/** What the operator asks of the staff, and lets them do. */
export interface StaffRules {
  /** Extra charges are offered. Who goes to a customer tells then when they set out, not when they arrive. */
  addmoney?: Flag
  /** Work on cars is offered: it can be given up, and is proved by a picture before and after. */
  yuyuecar?: Flag
  cancancel?: Flag
  needstartpic?: Flag
  needendpic?: Flag
}

const setOut = { text: '我已出发', st: 2, ask: '确定已经出发吗?' }
const arrive = { text: '我已到达', st: 2, ask: '确定改为已到达吗?' }
const begin = { text: '开始服务', st: 5, ask: '确定开始服务吗?', plain: true }
const finish = { text: '完成服务', st: 3, ask: '确定改为已完成吗?' }
const cancel = { text: '取消订单', st: 10, ask: '确定要取消订单吗?', plain: true }

/** 5 when the service has begun; most servers leave the job at 2 then, and tell the time. */
export const stateOf = ({ status, sign_time }: JobRecord) =>
  same(status, 2) && toNumber(sign_time) ? '5' : String(status)

const carRules = (job: JobRecord, rules: StaffRules): StaffRules =>
  isAtCar(job) && isOn(rules.yuyuecar) ? rules : {}

/** The picture from before the work can't be taken after it. */
const awaitsStart = (job: JobRecord, rules: StaffRules) =>
  stateOf(job) === '2' && isOn(carRules(job, rules).needstartpic)

export function stepsOfStaff(job: JobRecord, rules: StaffRules): JobStep[] {
  const charges = isOn(rules.addmoney)
  const steps: Record<string, JobStep[]> = {
    1: [...(isOn(carRules(job, rules).cancancel) ? [cancel] : []), charges ? setOut : arrive],
    2: awaitsStart(job, rules) ? [begin] : charges || isAtCar(job) ? [begin, finish] : [finish],
    5: [finish],
  }
  return steps[stateOf(job)] ?? []
}

/** How a job stands, in a word. */
export function stateOfStaff(job: JobRecord, { addmoney }: StaffRules): string {
  const there = isOn(addmoney) ? '已出发' : '已到达'
  const states: Record<string, string> = { 1: '已接单', 2: there, 5: '服务中', 3: '已完成', 10: '已取消' }
  return states[stateOf(job)] ?? ''
}

/** The name under which the picture of a step is sent, where it needs one. */
export function proofOf(
  job: JobRecord,
  { st }: JobStep,
  rules: StaffRules,
): 'startpic' | 'endpic' | undefined {
  const { needstartpic, needendpic } = carRules(job, rules)
  if (st === begin.st && isOn(needstartpic)) return 'startpic'
  return st === finish.st && isOn(needendpic) ? 'endpic' : undefined
}

const riderSteps: Record<string, JobStep> = {
  1: { text: '我已到店', st: 2, ask: '确定已到店吗?' },
  2: { text: '我已取货', st: 3, ask: '确定已取货吗?' },
  3: { text: '我已送达', st: 4, ask: '确定已送达吗?' },
}

export const stepOfRider = ({ status }: JobRecord): JobStep | undefined => riderSteps[String(status)]

/** How a rider's job stands, and what it waits for. */
export function stateOfRider(job: JobRecord): string {
  const { status, useminute, useminute2 } = job
  const states: Record<string, string> = {
    1: namingEnds(job, '已接单，正在赶往商家'),
    2: '已到店，等待取货',
    3: '已取货，正在配送中',
    4: filled`已送达，共用时${useminute}分钟，配送用时${useminute2}分钟`,
    10: '已取消',
  }
  return states[String(status)] ?? ''
}
