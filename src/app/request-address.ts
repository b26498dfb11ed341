import { launchData } from './launch-data'

/** Where a question is sent to, with what the server wants to know of each visit. */
export function requestAddress(endpoint: string, data: object): string {
  const query = queryText(data)
  if (endpoint.startsWith('https://'))
    return query ? `${endpoint}${endpoint.includes('?') ? '&' : '?'}${query}` : endpoint
  const { aid, platform, session_id, pid, isdouyin, isinit, uid, seetype, scene, priceRate } = launchData
  const common = queryText({
    aid,
    platform,
    session_id,
    pid,
    isdouyin: Number(isdouyin) === 1 ? 1 : undefined,
    needinit: isinit ? undefined : 1,
    uid: isinit ? undefined : uid || undefined,
    seetype: seetype || undefined,
    scene: Number(scene) === 0 ? undefined : scene,
    priceRate: Number(priceRate) === 0 ? undefined : priceRate,
  })
  return `${launchData.baseurl}${endpoint}&${common}${query && '&' + query}`
}

/** Every value is encoded: some come from launch links that anybody can print. */
function queryText(data: object): string {
  return Object.entries(data)
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([key, value]) => `${encodeURIComponent(key)}=${encodeURIComponent(plain(value))}`)
    .join('&')
}

function plain(value: unknown): string {
  return typeof value === 'object' ? JSON.stringify(value) : String(value)
}
