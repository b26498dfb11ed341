import { App } from '@/app'
import type { JobRecord } from '@/records/job'
import { crews, type CrewName } from './crews'

/** Opens the phone's map at a place of the job that is chosen. */
export async function navigate(crew: CrewName, job: JobRecord) {
  const targets = crews[crew].targets(job)
  const chosen = await App.chooseItem(targets.map(({ text }) => text))
  if (chosen !== undefined) App.showMap(targets[chosen])
}
