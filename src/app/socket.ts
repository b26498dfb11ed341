import { createChannel } from './channel'
import { globalData } from './global-data'
import type { SocketMessage } from './open-page'
import { topPage } from './page-stack'
import { showMessage } from './pushed-message'

const bannerTypes = ['tokefu', 'tokehu', 'peisong', 'notice']

/** How many pages hold a connection of their own in its place. */
let borrowers = 0

/** The member's connection. */
const channel = createChannel({
  token: () => globalData.socket_token,
  greeting() {
    const { aid, mid, platform } = globalData
    return { type: 'khinit', data: { aid, mid, platform } }
  },
  hear: receive,
  isWanted: () => !borrowers && Number(globalData.mid) !== 0,
  changed: (isOpen) => (globalData.socketOpen = isOpen),
})

export const openSocket = channel.open
export const sendSocketMessage = channel.send
/** The end of a member's visit: nothing of it is sent later. */
export const closeSocket = channel.close

/** For pages that hold a connection of their own to the same address. The answer gives the app's one back. */
export function takeSocketOver(): () => void {
  closeSocket()
  borrowers++
  return () => {
    borrowers--
    openSocket()
  }
}

function receive(message: SocketMessage) {
  const page = topPage()
  if (!page || page.receiveMessage?.(message) === true) return
  if (bannerTypes.includes(message.type)) showMessage(message)
}
