import type { IncomingMessage } from 'node:http'
import type { Duplex } from 'node:stream'
import { WebSocketServer, type WebSocket } from 'ws'
import type { Fields } from './ask'
import { sessionOf, type Member } from './members'

const server = new WebSocketServer({ noServer: true })
const connections = new Map<WebSocket, Member | undefined>()
const rooms = new Map<WebSocket, string>()

/** Proves who speaks on a connection. */
export const socketToken = (session: string) => `token-${session}`

export function greet(request: IncomingMessage, socket: Duplex, head: Buffer) {
  server.handleUpgrade(request, socket, head, (connection) => {
    connections.set(connection, undefined)
    connection.on('message', (text) => take(connection, String(text)))
    connection.on('close', () => {
      connections.delete(connection)
      rooms.delete(connection)
    })
  })
}

/** `join` lets the app at the other end hear what is told in a room, until it leaves. */
type Listener = (member: Member, data: Fields, join: (room: string) => void) => void
const listeners = new Map<string, Listener>()

/** What the platform does when a member sends a message of this type. */
export function hear(type: string, listener: Listener) {
  listeners.set(type, listener)
}

function take(connection: WebSocket, text: string) {
  try {
    const { type, token = '', data } = JSON.parse(text) as Fields
    const { member } = sessionOf(token.replace(/^token-/, ''))
    if (type === 'khinit') connections.set(connection, member)
    else if (member) listeners.get(type)?.(member, data, (room) => rooms.set(connection, room))
  } catch {
    connection.close()
  }
}

/** Sends a message to every open app of a member; "notice" shows a banner. */
export function push(member: Member, type: string, data: Fields) {
  for (const [connection, owner] of connections) {
    if (owner === member) connection.send(JSON.stringify({ type, data }))
  }
}

/** Sends a message to every app in a room. */
export function tellRoom(room: string, type: string, data: Fields) {
  for (const [connection, joined] of rooms) {
    if (joined === room) connection.send(JSON.stringify({ type, data }))
  }
}
