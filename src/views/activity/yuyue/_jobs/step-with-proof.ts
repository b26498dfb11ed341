import { App, type OpenPage } from '@/app'
import { proofOf, type JobStep, type StaffRules } from '@/components/field-work/job-steps'
import { stepJob } from '@/components/field-work/take-job'
import type { JobRecord } from '@/records/job'

/** Takes a job of the staff one step on. Where the operator wants to see the car, its picture is taken first. */
export async function stepWithProof(page: OpenPage, job: JobRecord, step: JobStep, rules: StaffRules) {
  const proof = proofOf(job, step, rules)
  if (!proof) return stepJob(page, 'staff', job.id, step)
  App.error(`请为车辆拍一张服务${proof === 'startpic' ? '前' : '后'}的照片`)
  const [picture] = await App.chooseImage()
  return picture && stepJob(page, 'staff', job.id, step, { [proof]: picture })
}
