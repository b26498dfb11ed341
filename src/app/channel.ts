import { connect, type Connection } from '@/phone/socket'
import { parseJSON } from './checks'
import { globalData } from './global-data'
import type { SocketMessage } from './open-page'

interface ChannelOptions {
  /** Goes along with every message that has none of its own. */
  token(): string
  /** Opens every conversation. */
  greeting?(): SocketMessage
  /** Who hears nothing needs no heartbeat either: the next message opens a lost connection again. */
  hear?(message: SocketMessage): void
  /** Whether there may be a connection now. */
  isWanted?(): boolean
  changed?(isOpen: boolean): void
}

const pulse = 25000
const breath = 1000

/** A connection to the platform that comes back after a break. What can't be sent yet waits until it is open. */
export function createChannel({ token, greeting, hear, isWanted, changed }: ChannelOptions) {
  let connection: Connection | undefined
  let isOpen = false
  let waiting: SocketMessage[] = []
  let heartbeat: ReturnType<typeof setInterval> | undefined
  let retry: ReturnType<typeof setTimeout> | undefined
  /** A break is mended at once, the next ones with the heartbeat: a platform that is down isn't overrun. */
  let mended = false

  function turn(open: boolean) {
    isOpen = open
    changed?.(open)
  }

  function drop() {
    clearTimeout(retry)
    clearInterval(heartbeat)
    connection?.close()
    connection = undefined
    turn(false)
  }

  function open() {
    if (isWanted?.() === false) return
    drop()
    connection = connect(globalData.pre_url.replace(/^http/, 'ws') + '/wss', {
      open() {
        turn(true)
        const kept = waiting
        waiting = []
        kept.forEach(send)
      },
      message(text) {
        const message = parseJSON<SocketMessage>(text)
        if (message?.type) hear?.(message)
      },
      close() {
        connection = undefined
        turn(false)
        if (!hear || mended) return
        mended = true
        retry = setTimeout(open, breath)
      },
    })
    if (greeting) {
      const hello = greeting()
      // One greeting is enough, however often the connection had to be tried.
      waiting = waiting.filter(({ type }) => type !== hello.type)
      send(hello)
    }
    if (hear) heartbeat = setInterval(beat, pulse)
  }

  function beat() {
    mended = false
    if (isOpen) send({ type: 'connect' })
    else open()
  }

  /** Sends now, or as soon as there is a connection again. A heartbeat is not worth keeping. */
  function send(message: SocketMessage) {
    message.token ||= token()
    if (isOpen && connection?.send(JSON.stringify(message))) return
    if (message.type === 'connect') return
    waiting.push(message)
    if (!connection) open()
  }

  return {
    /** Also opens anew what is open. */
    open,
    send,
    /** The end: nothing that still waits is sent later. */
    close() {
      drop()
      waiting = []
      mended = false
    },
  }
}
