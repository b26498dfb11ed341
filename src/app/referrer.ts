import { globalData } from './global-data'
import { keepReferrer } from './launch-query'

/** Who has brought the member to the platform. */
export const setReferrer = (pid: number | string | undefined) => keepReferrer(pid, globalData)
