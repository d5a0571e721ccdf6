interface ConnectionEvents {
  open: () => void
  message: (text: string) => void
  /** it has failed or was closed by the other side */
  lost: () => void
}

export interface Connection {
  /** Throws when the connection isn't open. */
  send: (text: string) => void
  close: () => void
}

/** Opens a connection, which reports nothing more once it has been closed here. */
export function openConnection(url: string, events: ConnectionEvents): Connection {
  const socket = new WebSocket(url)
  socket.onopen = events.open
  socket.onmessage = ({ data }) => events.message(data)
  socket.onclose = events.lost
  return {
    send(text) {
      if (socket.readyState !== WebSocket.OPEN)
        throw new Error('The connection is closed')
      socket.send(text)
    },
    close() {
      socket.onopen = socket.onmessage = socket.onclose = null
      socket.close()
    },
  }
}
