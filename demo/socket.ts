import type { IncomingMessage } from 'node:http'
import type { Duplex } from 'node:stream'
import { WebSocketServer, type WebSocket } from 'ws'
import type { Fields } from './ask'
import { sessionOf, type Member, type Session } from './members'
import type { Staff } from './staff/staff'

const server = new WebSocketServer({ noServer: true })
/** Who is at the other end, once they have said so. */
const connections = new Map<WebSocket, { member?: Member; session?: Session }>()
const rooms = new Map<WebSocket, string>()

/** Proves who speaks on a connection: a member, or somebody in the name of the back office. */
export const socketToken = (session: string) => `token-${session}`
export const staffToken = (session: string) => `staff-${session}`

export function greet(request: IncomingMessage, socket: Duplex, head: Buffer) {
  server.handleUpgrade(request, socket, head, (connection) => {
    connections.set(connection, {})
    connection.on('message', (text) => take(connection, String(text)))
    connection.on('close', () => {
      connections.delete(connection)
      rooms.delete(connection)
    })
  })
}

interface Speaker {
  /** Who speaks in the name of the back office. */
  staff?: Staff
  /** Lets the app at the other end hear what is told in a room, until it leaves. */
  join(room: string): void
}
type Listener = (member: Member, data: Fields, speaker: Speaker) => void
const listeners = new Map<string, Listener>()

/** What the platform does when a member sends a message of this type. */
export function hear(type: string, listener: Listener) {
  listeners.set(type, listener)
}

function take(connection: WebSocket, text: string) {
  try {
    const { type, token = '', data } = JSON.parse(text) as Fields
    const session = sessionOf(token.replace(/^(token|staff)-/, ''))
    const { member } = session
    const staff = token.startsWith('staff-') ? session.staff : undefined
    if (type === 'khinit') connections.set(connection, { member, session })
    else if (member)
      listeners.get(type)?.(member, data, { staff, join: (room) => rooms.set(connection, room) })
  } catch {
    connection.close()
  }
}

/** Sends a message to every open app of a member; "notice" shows a banner. */
export function push(member: Member, type: string, data: Fields) {
  for (const [connection, { member: owner }] of connections) {
    if (owner === member) connection.send(JSON.stringify({ type, data }))
  }
}

/** Sends a message to those of the staff whom it concerns. */
export function pushToStaff(concerns: (staff: Staff) => boolean, type: string, data: Fields) {
  for (const [connection, { session }] of connections) {
    if (session?.staff && concerns(session.staff)) connection.send(JSON.stringify({ type, data }))
  }
}

/** Sends a message to every app in a room. */
export function tellRoom(room: string, type: string, data: Fields) {
  for (const [connection, joined] of rooms) {
    if (joined === room) connection.send(JSON.stringify({ type, data }))
  }
}
