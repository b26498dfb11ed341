import { App } from '@/app'
import type { TeamMember } from '@/records/downline'

/** Somebody of the team as they stand now: their level, and who has brought them. */
export async function standingOf({ id }: TeamMember): Promise<TeamMember | undefined> {
  return (await App.get('ApiAgent/change_down_user', { now_down: id }))?.member
}
