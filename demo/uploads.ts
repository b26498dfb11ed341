/*
 * Keeps uploaded files in memory and serves them, together with the pictures on disk, over HTTP.
 * storeUpload puts the bytes under a random name into a map that lives as long as the process, and
 * answers with a URL that carries this name. sendFile looks there first and on the disk second,
 * sets the headers and leaves the body to sendMedia, which can also send a part of it.
 */
import { randomUUID } from 'node:crypto'
import { readFile } from 'node:fs/promises'
import type { IncomingMessage, ServerResponse } from 'node:http'
import { extname, join, normalize } from 'node:path'
import type { Fields } from './ask'

const uploads = new Map<string, Uint8Array>()

/** What can be stored, and how it is served: by its ending alone, whatever an uploader calls it. */
const types: Record<string, string> = {
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.jpeg': 'image/jpeg',
  '.gif': 'image/gif',
  '.webp': 'image/webp',
  '.heic': 'image/heic',
  '.mp4': 'video/mp4',
  '.mov': 'video/quicktime',
  '.webm': 'video/webm',
  '.mp3': 'audio/mpeg',
  '.pdf': 'application/pdf',
  '.txt': 'text/plain; charset=utf-8',
  '.doc': 'application/msword',
  '.docx': 'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
  '.xls': 'application/vnd.ms-excel',
  '.xlsx': 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
}

export async function storeUpload(
  { headers }: IncomingMessage,
  body: Uint8Array,
  path: string[],
): Promise<Fields> {
  // Response is here for its multipart parser, which needs the boundary from the request's own
  // content-type header.
  const sent = new Response(new Uint8Array(body), {
    headers: { 'content-type': headers['content-type'] ?? '' },
  })
  const file = (await sent.formData()).get('file')
  if (!(file instanceof File) || !file.size) return { status: 0, msg: '没有收到文件' }
  if (file.size > 20e6) return { status: 0, msg: '文件不能超过20M' }
  // Lower case, as the keys of the table are: "A.PNG" is stored with ".png". A name without an
  // ending is refused.
  const ending = extname(file.name).toLowerCase()
  if (!(ending in types)) return { status: 0, msg: '不支持上传这种文件' }
  const name = randomUUID() + ending
  uploads.set(name, new Uint8Array(await file.arrayBuffer()))
  return { status: 1, url: `/upload/${name}`, isVideo: path.includes('type') }
}

export async function sendFile(request: IncomingMessage, response: ServerResponse, name: string) {
  // The slash in front makes normalize drop a leading "..": "../../a.svg" becomes "/a.svg" and is
  // read from demo/pictures.
  const path = join('demo/pictures', normalize('/' + decodeURIComponent(name)))
  const bytes = uploads.get(name) ?? (await readFile(path).catch(() => undefined))
  const type = types[extname(name)] ?? 'application/octet-stream'
  response.statusCode = bytes ? 200 : 404
  response.setHeader('Cache-Control', 'max-age=3600')
  // Nobody's file is a page of the platform: a browser neither guesses another kind nor runs the code of a drawing.
  response.setHeader('X-Content-Type-Options', 'nosniff')
  if (type === types['.svg'])
    response.setHeader('Content-Security-Policy', "sandbox; default-src 'none'; style-src 'unsafe-inline'")
  if (bytes) return sendMedia(request, response, type, bytes)
  response.end()
}

/** A player moves about in a file only when it gets the parts that it asks for. */
export function sendMedia(
  { headers }: IncomingMessage,
  response: ServerResponse,
  type: string,
  bytes: Uint8Array,
) {
  response.setHeader('Content-Type', type)
  response.setHeader('Accept-Ranges', 'bytes')
  const [, first, last] = /^bytes=(\d+)-(\d*)$/.exec(headers.range ?? '') ?? []
  // Without a usable range the whole file goes out with the status that the caller has set. That
  // covers "bytes=-500" too, which the pattern doesn't match.
  if (!first || Number(first) >= bytes.length) return response.end(bytes)
  // `last` is inclusive and `end` isn't: for 10 bytes, "bytes=4-20" gives an end of 10 and the
  // header "bytes 4-9/10".
  const end = Math.min(last ? Number(last) + 1 : bytes.length, bytes.length)
  response.statusCode = 206
  response.setHeader('Content-Range', `bytes ${first}-${end - 1}/${bytes.length}`)
  response.end(bytes.subarray(Number(first), end))
}
