/*
 * Answers the demo's HTTP requests. Whatever names a module in the query parameter `s` goes to
 * that module's endpoint, apart from captchas and uploads, which are handled before. An endpoint
 * gets the request's data together with its session, and its result is sent as JSON with the
 * session's fields added. Requests without a module are matched by their path to regions, the
 * payment page, uploads, sounds or drawings, and what fits none of them is passed to `next`.
 */
import { readFile } from 'node:fs/promises'
import type { IncomingMessage, ServerResponse } from 'node:http'
import { gzipSync } from 'node:zlib'
import { refuse, Stop, type Answer, type Ask, type Endpoint, type Fields } from './ask'
import { initdata } from './initdata'
import { sessionOf } from './members'
import { greet, socketToken } from './socket'
import { drawPoster } from './drawings/poster'
import { drawQr } from './drawings/qr'
import { regions } from './addresses/regions'
import { drawScene } from './drawings/scenes'
import { drawSign } from './drawings/signs'
import { playSound } from './drawings/sound'
import { sendFile, sendMedia, storeUpload } from './uploads'
import { drawCaptcha } from './voting/captcha'

export { greet }

/** What a module's endpoints answer lies in the folders of the subjects: "cart/ApiShop-cart.ts". */
const files = import.meta.glob<Record<string, Endpoint>>('./*/Api*.ts')

export async function serve(request: IncomingMessage, response: ServerResponse, next: () => void) {
  const url = new URL(request.url ?? '/', `http://${request.headers.host}`)
  // "/ApiShop/index" begins with a slash, so the first part is empty and skipped. Without `s`
  // there is no module, and the path decides further down.
  const [, module, action, ...rest] = url.searchParams.get('s')?.split('/') ?? []
  const sendJson = (record: unknown) => {
    response.setHeader('Content-Type', 'application/json; charset=utf-8')
    // Works on the finished text, so paths at any depth are reached, and has to come before
    // packing.
    const text = withAddresses(JSON.stringify(record), url.origin)
    // As web servers send it.
    const isPacked = request.headers['accept-encoding']?.includes('gzip')
    if (isPacked) response.setHeader('Content-Encoding', 'gzip')
    response.end(isPacked ? gzipSync(text) : text)
  }
  // Stands before the general case because it answers with a picture; no-store makes the browser
  // ask for a new one each time.
  if (module === 'ApiIndex' && action === 'captcha') {
    response.setHeader('Cache-Control', 'no-store')
    return sendSvg(response, drawCaptcha(sessionOf(url.searchParams.get('session_id') ?? '')))
  }
  // An upload's body is passed on as bytes, whereas `answer` would try to parse it as JSON.
  if (module === 'ApiImageupload') return sendJson(await storeUpload(request, await bodyOf(request), rest))
  if (module) return sendJson(await answer(request, url, module, action))
  // Where links that members share lead to: the app, which finds its pictures beside itself.
  if (/^\/h5\/\d+\.html$/.test(url.pathname)) return response.writeHead(302, { Location: '/' }).end()
  if (/^.static.area2?.json$/.test(url.pathname)) return sendJson(regions)
  if (url.pathname === '/static/area_wechat.json')
    return sendJson(regions.map(({ text, value, children }) => ({ text, value, sub_list: children })))
  if (url.pathname === '/payment-app') {
    response.setHeader('Content-Type', 'text/html')
    // The path is relative to the working directory, so the server has to be started from the
    // folder that contains `demo`.
    return response.end(await readFile('demo/payment/payment-app.html'))
  }
  if (url.pathname.startsWith('/upload/'))
    return sendFile(request, response, url.pathname.slice('/upload/'.length))
  // "/qr/a/b" gives the kind "qr" and the path "a/b". For a sound, parseInt reads the leading
  // digits, so "3.wav" asks for number 3.
  const [, kind, ...path] = url.pathname.split('/')
  if (kind === 'sound') {
    return sendMedia(request, response, 'audio/wav', playSound(parseInt(path[0])))
  }
  if (drawings[kind]) return sendSvg(response, await drawings[kind](path.join('/'), url.origin))
  next()
}

/** Pictures that are drawn when they are asked for. */
const drawings: Record<string, (path: string, root: string) => string | Promise<string>> = {
  qr: drawQr,
  scene: drawScene,
  poster: drawPoster,
  sign: drawSign,
}

/** Records name the platform's pictures by path alone; clients get full addresses. */
function withAddresses(json: string, root: string): string {
  // Only the quote is replaced, as the lookahead leaves the path itself in place:
  // "/upload/bowls.svg" gets the origin in front. A path that doesn't directly follow a quote
  // stays as it is.
  return json.replace(/"(?=\/(upload|qr|scene|poster|sign|sound)\/)/g, `"${root}`)
}

async function answer(request: IncomingMessage, url: URL, module: string, action: string): Promise<Fields> {
  const query = Object.fromEntries(url.searchParams)
  const session = sessionOf(query.session_id)
  const body =
    request.method === 'POST' ? (JSON.parse((await bodyOf(request)).toString() || '{}') as Fields) : {}
  // Posted fields win over those of the same name in the address; `posted` holds the body alone.
  // The session, however, is taken from the address.
  const ask: Ask = { data: { ...query, ...body }, posted: body, session, root: url.origin }
  const endpoint = await findEndpoint(module, action)
  const method = request.method === 'POST' ? 'post' : 'get'
  let result: Answer
  try {
    // Refused inside the try, so an unknown action becomes an ordinary answer like other refusals.
    if (!endpoint) refuse(`演示平台没有接口 ${module}/${action}`)
    result = await (typeof endpoint === 'object' ? endpoint[method] : endpoint)(ask)
  } catch (failure) {
    // A Stop carries an answer for the client; other failures are thrown on to whoever called
    // `serve`.
    if (!(failure instanceof Stop)) throw failure
    result = failure.answer
  }
  if (!('status' in result)) throw new Error(`${module}/${action} answers without a status`)
  // The session may have got its member, or lost it, while this was answered.
  const member = session.member
  // The fields added here come after the result and replace any of the same name. Without a
  // member, mid is 0 and socket_token is undefined, which JSON leaves out.
  return {
    ...result,
    mid: member?.id ?? 0,
    session_id: session.id,
    socket_token: member && socketToken(session.id),
    ...(query.needinit === '1' && { _initdata: initdata(ask) }),
  }
}

async function findEndpoint(module: string, action: string): Promise<Endpoint | undefined> {
  // Those who look after all orders need every line there, also what nobody has asked for yet.
  if (/^Api(Admin|MendianCenter|Mendianup)/.test(module))
    await Promise.all(Object.values(files).map((load) => load()))
  // The name ends at the first character that is no letter, digit or underscore: "ApiShop-cart.ts"
  // belongs to ApiShop. So a module can be spread over several files, and one whose name merely
  // starts alike doesn't match.
  const belongs = (file: string) => /\/(Api\w+)[^/]*$/.exec(file)?.[1] === module
  const parts = await Promise.all(
    Object.keys(files)
      .filter(belongs)
      .map((file) => files[file]()),
  )
  const [found, other] = parts.filter((part) => Object.hasOwn(part, action))
  // Fails loudly, since otherwise the order of the files would decide which one answers.
  if (other) throw new Error(`${module}/${action} is answered in two files`)
  return found?.[action]
}

async function bodyOf(request: IncomingMessage): Promise<Buffer> {
  const parts: Uint8Array[] = []
  for await (const part of request) parts.push(part as Uint8Array)
  // Joined before anything is decoded, because a character of several bytes may be split between
  // two parts.
  return Buffer.concat(parts)
}

function sendSvg(response: ServerResponse, picture: string) {
  response.setHeader('Content-Type', 'image/svg+xml')
  response.end(picture)
}
