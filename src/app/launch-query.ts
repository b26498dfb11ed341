import { writeStored } from '@/phone/storage'
import type { launchData } from './launch-data'
import { getopts, getparams } from './links'
import { toNumber } from './values'

const launchKeys = ['uid', 'priceRate', 'trid', 'seetype', 'regbid', 'wxregyqcode', 'othermid'] as const

/** What a link from outside says of who has brought the member, and of what they see. */
export function takeLaunchQuery(link: string, data: typeof launchData) {
  const query = getopts(getparams(link))
  keepReferrer(query.pid, data)
  for (const key of launchKeys) if (query[key]) data[key] = query[key]
  if (query.othermid) writeStored('othermid', query.othermid)
}

/** Every request tells who has brought the member, also after the next start. */
export function keepReferrer(pid: number | string | undefined, data: { pid: number | string }) {
  if (toNumber(pid) <= 0) return
  data.pid = pid!
  writeStored('pid', pid)
}
