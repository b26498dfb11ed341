import { oneOfMember } from '../records'

/** How much commission members may still earn. */
export const caps = oneOfMember(() => ({ remain: 2000 }))
