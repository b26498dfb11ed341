import { toNumber } from '@/app'
import type { MissingParts } from '@/records/account'

/**
 * What an account that signed in elsewhere is asked for, in this order. The numbers are the `logintype` of
 * links to the login page.
 */
export const steps = { invite: 6, profile: 5, phone: 4 } as const
export type Step = (typeof steps)[keyof typeof steps]

/** The step that an answer's status begins with. */
export const stepOfStatus: Record<string, Step | undefined> = {
  2: steps.phone,
  3: steps.profile,
  4: steps.invite,
}

/** The next step that the account needs; without one it can be registered. */
export function stepAfter(step: Step, { login_setnickname, login_bind }: MissingParts): Step | undefined {
  if (step === steps.invite && toNumber(login_setnickname)) return steps.profile
  if (step !== steps.phone && toNumber(login_bind)) return steps.phone
  return undefined
}
