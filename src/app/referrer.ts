import { writeStored } from '@/phone/storage'
import { globalData } from './global-data'
import { toNumber } from './values'

/** Who has brought the member to the platform: every request tells it, also after the next start. */
export function setReferrer(pid: number | string | undefined) {
  if (toNumber(pid) <= 0) return
  globalData.pid = pid!
  writeStored('pid', pid)
}
