import type { IncomingMessage } from 'node:http'
import type { Duplex } from 'node:stream'
import { WebSocketServer, type WebSocket } from 'ws'
import type { Fields } from './ask'
import { sessionOf, type Member } from './members'

const server = new WebSocketServer({ noServer: true })
const connections = new Map<WebSocket, Member | undefined>()

/** Proves who speaks on a connection. */
export const socketToken = (session: string) => `token-${session}`

export function greet(request: IncomingMessage, socket: Duplex, head: Buffer) {
  server.handleUpgrade(request, socket, head, (connection) => {
    connections.set(connection, undefined)
    connection.on('message', (text) => take(connection, String(text)))
    connection.on('close', () => connections.delete(connection))
  })
}

type Listener = (member: Member, data: Fields) => void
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
    else if (member) listeners.get(type)?.(member, data)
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
