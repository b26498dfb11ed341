/** The phone's shell brings a plugin of this shape: it puts the pieces together in a file and sends that. */
interface FileSender {
  /** Ends what was added before, unless there is `more` of it. */
  add(options: { piece: string; more: boolean }): Promise<void>
  send(options: { address: string; type: string }): Promise<{ status: number; text: string }>
}

const pieceSize = 3e6

/** Sends a file of any size as the field "file" of a form, and answers the body as text. */
export async function sendInPieces(address: string, file: File): Promise<string> {
  const { registerPlugin } = await import('@capacitor/core')
  const sender = registerPlugin<FileSender>('FileSender')
  const boundary = `file-${Date.now()}`
  const name = file.name.replace(/["\r\n]/g, '_')
  const head = `--${boundary}\r\nContent-Disposition: form-data; name="file"; filename="${name}"\r\nContent-Type: ${file.type || 'application/octet-stream'}\r\n\r\n`
  const form = new Blob([head, file, `\r\n--${boundary}--\r\n`])
  for (let start = 0; start < form.size; start += pieceSize)
    await sender.add({ piece: await inBase64(form.slice(start, start + pieceSize)), more: start > 0 })
  const { status, text } = await sender.send({ address, type: `multipart/form-data; boundary=${boundary}` })
  if (status < 200 || status > 299) throw new Error(`The server answered with ${status}`)
  return text
}

function inBase64(piece: Blob): Promise<string> {
  return new Promise((resolve, reject) => {
    const reader = new FileReader()
    reader.onload = () => resolve(String(reader.result).replace(/^.*,/, ''))
    reader.onerror = () => reject(reader.error)
    reader.readAsDataURL(piece)
  })
}
