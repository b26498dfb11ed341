import { copyText } from '@/phone/clipboard'
import { removeStored, windowStorage, writeStored } from '@/phone/storage'
import { isSet, same, toList } from './values'
import { globalData } from './global-data'
import type { ApiAnswer } from './request'
import { closeSocket, openSocket } from './socket'

let changes = 0

/** Grows with every login, logout and change of member. */
export function memberChanges(): number {
  return changes
}

let lastOne: number | string = 0
let handovers = 0
/** Grows when another member logs in than the last one. What a guest has entered is theirs from their login on. */
export const countHandovers = () => handovers

/** Somebody else is at work with the same session. */
export function tellLogin() {
  changes++
  forgetEntries()
}

/** Who has logged out leaves nothing behind: what a guest does from then on is for whoever logs in. */
export function tellLogout() {
  lastOne = 0
  forgetEntries()
}

/** Whoever comes next finds nothing that somebody else has typed. */
const forgetEntries = () => windowStorage.clear()

let endings = 0
/** The session has ended: somebody has to log in. */
export const tellEnded = () => void endings++

/** Tells later whether the member is still in, or in again: who was a guest may have logged in. */
export function keepMember(): () => boolean {
  const { mid } = globalData
  const before = handovers
  return () => handovers === before && (same(mid, 0) || same(mid, globalData.mid))
}

/**
 * Tells later whether what is under way is still for who began it: they had to log in on the way, perhaps, but nobody
 * else did. Another account of the staff closes the page.
 */
export function keepActor(page: { closed: boolean }): () => boolean {
  const isSame = keepMember()
  const before = { changes, endings }
  return () => endings === before.endings || (changes !== before.changes && !page.closed && isSame())
}

/** Takes session, member and the operator's initial data from any answer. */
export function setinitdata(answer: ApiAnswer, outdated: boolean) {
  const { mid, session_id, socket_token, _initdata: initdata } = answer
  if (!outdated && mid !== undefined && mid !== null && String(mid) !== String(globalData.mid)) {
    if (session_id) keepSession(session_id)
    enter(mid, socket_token)
  }
  if (!initdata) return

  globalData.isinit = true
  globalData.initdata = { ...initdata, pre_url: globalData.pre_url }
  globalData.isdouyin = initdata.isdouyin ?? 0
  if (initdata.menudata) {
    const list = toList(initdata.menudata.list).filter(({ pagePath }) => pagePath)
    globalData.menudata = { list }
  }
  if (initdata.copyinfo) copyText(initdata.copyinfo)
  if (!outdated) {
    keepSession(initdata.session_id ?? '')
    if (!same(initdata.mid ?? 0, globalData.mid)) enter(initdata.mid ?? 0, socket_token)
  }
  // The answer that named the member may have come without it.
  if (!outdated && socket_token && !globalData.socket_token && same(mid, globalData.mid)) {
    globalData.socket_token = socket_token
    openSocket()
  }
}

function keepSession(session: string) {
  globalData.session_id = session
  writeStored('session_id', session)
}

function enter(mid: number | string, socketToken = '') {
  changes++
  globalData.mid = mid
  if (Number(mid) === 0) {
    globalData.socket_token = ''
    closeSocket()
    return
  }
  if (isSet(lastOne) && !same(mid, lastOne)) {
    handovers++
    forgetEntries()
  }
  lastOne = mid
  globalData.socket_token = socketToken
  removeStored('pid')
  openSocket()
}
