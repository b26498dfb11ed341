import { exchange } from '@/phone/http'
import { parseJSON } from './checks'
import { hasControlStatus, obey } from './control-statuses'
import { error, showLoading } from './dialogs'
import { globalData, type InitData } from './global-data'
import { memberChanges, setinitdata } from './session'
import { currentSender, isAwaited } from './sender'

/** What every endpoint answers; its own fields stand beside these. */
export interface ApiAnswer {
  status?: number | string
  msg?: string
  url?: string
  data?: unknown
  authlogin?: number | string
  mid?: number | string
  session_id?: string
  socket_token?: string
  _initdata?: InitData
}

export type Answer<T = object> = ApiAnswer & T

/**
 * Answers the endpoint's answer, or nothing when there is none for the caller: the request was lost, the
 * server sent the client elsewhere, or the page that asked has closed or loads anew. It always settles.
 */
export function get<T = object>(endpoint: string, data: object = {}) {
  return request<T>('GET', endpoint, data)
}

export function post<T = object>(endpoint: string, data: object = {}) {
  return request<T>('POST', endpoint, data)
}

async function request<T>(method: 'GET' | 'POST', endpoint: string, data: object) {
  const sender = currentSender()
  const changes = memberChanges()
  const answer = await ask(method, endpoint, data)
  if (!answer) {
    showLoading(false)
    if (sender.page && isAwaited(sender)) sender.page.loading = sender.page.refreshing = false
    error('网络不给力，请稍后再试')
    return undefined
  }
  // A slow answer to a guest must not undo the login that has happened since.
  const outdated = changes !== memberChanges()
  setinitdata(answer, outdated)
  if (!isAwaited(sender)) return undefined
  if (hasControlStatus(answer)) {
    obey(answer, sender.page, outdated)
    return undefined
  }
  return answer as Answer<T>
}

/** The answer's record; nothing when no answer came or what came is no record. */
async function ask(method: 'GET' | 'POST', endpoint: string, data: object): Promise<ApiAnswer | undefined> {
  const query = method === 'GET' ? queryText(data) : ''
  const body = method === 'GET' ? undefined : JSON.stringify(data)
  try {
    const answer = parseJSON(await exchange(method, address(endpoint, query), body))
    return answer && typeof answer === 'object' && !Array.isArray(answer) ? answer : undefined
  } catch {
    return undefined
  }
}

function address(endpoint: string, query: string): string {
  if (endpoint.startsWith('https://'))
    return query ? `${endpoint}${endpoint.includes('?') ? '&' : '?'}${query}` : endpoint
  const { aid, platform, session_id, pid, isdouyin, isinit, uid, seetype, scene, priceRate } = globalData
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
  return `${globalData.baseurl}${endpoint}&${common}${query && '&' + query}`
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
