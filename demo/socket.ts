import type { IncomingMessage } from 'node:http'
import type { Duplex } from 'node:stream'
import { WebSocketServer, type WebSocket } from 'ws'
import type { Fields } from './ask'

const server = new WebSocketServer({ noServer: true })
const connections = new Map<WebSocket, { mid?: number }>()

export function greet(request: IncomingMessage, socket: Duplex, head: Buffer) {
  server.handleUpgrade(request, socket, head, (connection) => {
    connections.set(connection, {})
    connection.on('message', (text) => hear(connection, String(text)))
    connection.on('close', () => connections.delete(connection))
  })
}

function hear(connection: WebSocket, text: string) {
  try {
    const { type, data } = JSON.parse(text) as Fields
    if (type === 'khinit') connections.set(connection, { mid: Number(data.mid) })
  } catch {
    connection.close()
  }
}

/** Sends a message to every open client of a member. */
export function push(mid: number, message: Fields) {
  for (const [connection, owner] of connections) {
    if (owner.mid === mid) connection.send(JSON.stringify(message))
  }
}
