import { connect, type Connection } from '@/phone/socket'
import { parseJSON } from './checks'
import { globalData } from './global-data'
import type { SocketMessage } from './open-page'
import { topPage } from './page-stack'
import { showMessage } from './pushed-message'

const bannerTypes = ['tokefu', 'tokehu', 'peisong', 'notice']

let connection: Connection | undefined
let heartbeat: ReturnType<typeof setInterval> | undefined
let queue: SocketMessage[] = []
/** A page has taken the connection over. */
let lent = false

/** (Re)opens the member's connection. What can't be sent yet waits until it is open. */
export function openSocket() {
  if (lent) return
  connection?.close()
  globalData.socketOpen = false
  connection = connect(globalData.pre_url.replace(/^http/, 'ws') + '/wss', {
    open() {
      globalData.socketOpen = true
      const waiting = queue
      queue = []
      waiting.forEach(sendSocketMessage)
    },
    message: receive,
    close() {
      globalData.socketOpen = false
      connection = undefined
    },
  })
  // One greeting is enough, however often the connection had to be tried.
  queue = queue.filter((message) => message.type !== 'khinit')
  const { aid, mid, platform } = globalData
  sendSocketMessage({ type: 'khinit', data: { aid, mid, platform } })
  clearInterval(heartbeat)
  heartbeat = setInterval(beat, 25000)
}

function beat() {
  if (globalData.socketOpen) sendSocketMessage({ type: 'connect' })
  else openSocket()
}

/** The end of a member's visit: nothing of it is sent later. */
export function closeSocket() {
  clearInterval(heartbeat)
  connection?.close()
  connection = undefined
  queue = []
  globalData.socketOpen = false
}

/** Sends now, or as soon as there is a connection again. A heartbeat is not worth keeping. */
export function sendSocketMessage(message: SocketMessage) {
  message.token ||= globalData.socket_token
  if (globalData.socketOpen && connection?.send(JSON.stringify(message))) return
  if (message.type === 'connect') return
  queue.push(message)
  if (!connection && isMember()) openSocket()
}

/** For pages that hold a connection of their own to the same address. The answer gives the app's one back. */
export function takeSocketOver(): () => void {
  closeSocket()
  lent = true
  return () => {
    lent = false
    if (isMember()) openSocket()
  }
}

function isMember(): boolean {
  return Number(globalData.mid) !== 0
}

function receive(text: string) {
  const message = parseJSON<SocketMessage>(text)
  const page = topPage()
  if (!message?.type || !page) return
  if (page.receiveMessage?.(message) === true) return
  if (bannerTypes.includes(message.type)) showMessage(message)
}
