import { readStored, writeStored } from '@/phone/storage'
import { globalData } from './global-data'
import { getopts, getparams } from './links'
import { setReferrer } from './referrer'

const launchKeys = ['uid', 'priceRate', 'trid', 'seetype', 'regbid', 'wxregyqcode', 'othermid'] as const

/** What a link from outside says of who has brought the member, and of what they see. */
export function takeLaunchQuery(link: string) {
  const query = getopts(getparams(link))
  setReferrer(query.pid)
  for (const key of launchKeys) if (query[key]) globalData[key] = query[key]
  if (query.othermid) writeStored('othermid', query.othermid)
}

/** Who has brought a guest counts until they log in, also after the app was closed. */
export function recallReferrer() {
  setReferrer(readStored('pid') as string)
}
