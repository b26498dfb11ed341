import { platform } from './device'

const longestWait = 60_000
/** The phone's shell doesn't tell how a file gets on. */
const longestUpload = 600_000

/** A fault of the server or of one in between: nobody knows what has been done. */
const isFault = (status: number) => status < 200 || status > 299

/** Answers that were asked for before the app had come, by their address: each is taken once. */
const early = new Map<string, Promise<Response>>()
let hasCome = false

/** The app takes the answer when it asks for the same; once it asks by itself, this is too late. */
export function askEarly(address: string) {
  if (hasCome) return
  const answer = fetch(address)
  early.set(address, answer)
  // Its loss is told to who takes it.
  answer.catch(() => {})
}

/**
 * Sends a request and answers the body as text; fails when none arrives in time or before its `end`, or one that tells a
 * fault.
 */
export async function exchange(
  method: 'GET' | 'POST',
  address: string,
  body?: BodyInit,
  wait = longestWait,
  end?: AbortSignal,
): Promise<string> {
  const headers = typeof body === 'string' ? { 'Content-Type': 'application/json' } : undefined
  const limit = new AbortController()
  hasCome = true
  const sent =
    (!body && early.get(address)) || fetch(address, { method, body, headers, signal: limit.signal })
  early.delete(address)
  const answer = sent.then((response) => {
    if (isFault(response.status)) throw new Error(`The server answered with ${response.status}`)
    return response.text()
  })
  let timer: ReturnType<typeof setTimeout> | undefined
  const tooLate = new Promise<never>((_, fail) => {
    const stop = () => {
      limit.abort()
      // The phone's shell sends what has a body by itself, and there nothing can be aborted.
      fail(new Error('No answer in time'))
    }
    timer = setTimeout(stop, wait)
    end?.addEventListener('abort', stop)
  })
  return Promise.race([answer, tooLate]).finally(() => clearTimeout(timer))
}

/**
 * Sends a file and answers the body as text. It may take as long as it wants while it moves on; `moved` hears which
 * part of it has arrived, from 0 to 1, where the phone can tell.
 */
export function sendFile(address: string, body: FormData, moved: (part: number) => void): Promise<string> {
  if (platform() !== 'web') {
    const file = body.get('file') as File
    // The shell takes what it sends as one text, for which a film is too long.
    if (file.size < 8e6) return exchange('POST', address, body, longestUpload)
    return import('./file-sender').then(({ sendInPieces }) => sendInPieces(address, file))
  }
  return new Promise((resolve, reject) => {
    const request = new XMLHttpRequest()
    let timer: ReturnType<typeof setTimeout>
    const wait = () => {
      clearTimeout(timer)
      timer = setTimeout(() => request.abort(), longestWait)
    }
    request.upload.onprogress = ({ loaded, total }) => {
      wait()
      if (total) moved(loaded / total)
    }
    request.onload = () =>
      isFault(request.status) ? reject(new Error('The file was not taken')) : resolve(request.responseText)
    request.onerror = request.onabort = () => reject(new Error('The file did not arrive'))
    request.onloadend = () => clearTimeout(timer)
    request.open('POST', address)
    request.send(body)
    wait()
  })
}
