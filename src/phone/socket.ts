export interface Connection {
  /** False when the connection is not open: the message was not sent. */
  send(text: string): boolean
  close(): void
}

interface Listener {
  open(): void
  message(text: string): void
  close(): void
}

const longestWait = 60000

/** Connects; after `close` the listener hears nothing more. */
export function connect(address: string, listener: Listener): Connection {
  const socket = new WebSocket(address)
  const timer = setTimeout(() => socket.close(), longestWait)
  socket.onopen = () => {
    clearTimeout(timer)
    listener.open()
  }
  socket.onmessage = ({ data }) => listener.message(String(data))
  socket.onclose = () => {
    clearTimeout(timer)
    listener.close()
  }
  return {
    send(text) {
      if (socket.readyState !== WebSocket.OPEN) return false
      socket.send(text)
      return true
    },
    close() {
      clearTimeout(timer)
      socket.onopen = socket.onmessage = socket.onclose = null
      socket.close()
    },
  }
}
