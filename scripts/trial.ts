import type { IncomingMessage, ServerResponse } from 'node:http'
import { createApp, h, nextTick } from 'vue'
import { beforeAll, expect, it, vi } from 'vitest'
import { App } from '@/app'
import { readLaunchData } from '@/app/read-launch-data'
import { livePath } from '@/app/moved-pages'
import { openPage } from '@/app/navigation'
import { stack, topPage } from '@/app/page-stack'
import PageHost from '@/page-host.vue'
import { isPage } from '@/app/page-rows'
import { findView, loadView } from '@/views'
import { serve } from '../demo/server'

/**
 * `npm run trial -- "/pages/shop/cart"` draws the page again and again, each time with other parts of the demo's
 * answers missing, and fails with what breaks or shows "undefined"; then with its numbers as texts, and its amounts as
 * numbers, which must change nothing. Links come in the variable TRIAL.
 */
const links = JSON.parse(process.env.TRIAL ?? '[]') as string[]

type Path = (string | number)[]
interface Change {
  asked: string
  path: Path
  to: unknown
}

const changes: Change[] = []
/** The answers to the page's questions: "ApiShop/cart 1" is the first one of its name. */
const answers = new Map<string, string>()
const counts = new Map<string, number>()
const faults = new Set<string>()
/** What the page says. */
const words = new Set<string>()
/** In which form values come; each means the same. */
const forms: Record<string, (part: unknown) => unknown> = {
  'numbers come as texts': (part) => (typeof part === 'number' ? `${part}` : part),
  'amounts come as numbers': (part) => (/^\d+\.\d\d$/.test(String(part)) ? Number(part) : part),
}
let form = ''
let pending = 0

vi.mock('@/phone/socket', () => ({ connect: () => ({ close() {}, send: () => true }) }))
vi.mock('@/phone/position', async (original) => ({
  ...(await original<object>()),
  currentPosition: async () => ({ latitude: 30.27, longitude: 120.13 }),
}))
vi.mock('@/app/dialogs', async (original) => ({
  ...(await original<object>()),
  alert: async (words: unknown) => look(String(words)),
  success: (words: unknown) => look(String(words ?? '')),
  error: (words: unknown) => look(String(words ?? '')),
  confirm: async () => false,
  chooseItem: async () => undefined,
  showLoading: (step: () => unknown) => step(),
}))
vi.mock('@/phone/http', () => ({
  async exchange(method: string, address: string, body?: string) {
    pending++
    try {
      const name = /\?s=\/([^&]+)/.exec(address)?.[1] ?? address
      const count = (counts.get(name) ?? 0) + 1
      counts.set(name, count)
      const asked = `${name} ${count}`
      const text = answers.get(asked) ?? (await ask(method, address, body))
      answers.set(asked, text)
      const answer = JSON.parse(text) as object
      for (const change of changes) if (change.asked === asked) put(answer, change)
      return JSON.stringify(answer, (_, part) => forms[form]?.(part) ?? part)
    } finally {
      pending--
    }
  },
}))

/** The demo platform, without a network between. */
function ask(method: string, address: string, body = ''): Promise<string> {
  const { host, pathname, search } = new URL(address)
  const request = {
    method,
    url: pathname + search,
    headers: { host },
    [Symbol.asyncIterator]: () => [Buffer.from(body)].values(),
  }
  return new Promise((resolve, reject) => {
    const response = { setHeader() {}, end: (text: unknown) => resolve(String(text)) }
    serve(request as unknown as IncomingMessage, response as unknown as ServerResponse, () =>
      resolve('{}'),
    ).catch(reject)
  })
}

function put(answer: object, { path, to }: Change) {
  const holder = path
    .slice(0, -1)
    .reduce<unknown>((at, key) => (at as Record<string, unknown>)?.[key], answer)
  if (holder && typeof holder === 'object') (holder as Record<string, unknown>)[path.at(-1)!] = to
}

/** What tells the outcome or the member isn't the page's own. */
const common = ['status', 'msg', 'url', 'mid', 'session_id', 'socket_token', '_initdata']

/** Every part of an answer once, with the ways in which it may be missing. Rows of a list are alike. */
function* partsOf(value: unknown, path: Path = [], seen = new Set<string>()): Generator<[Path, unknown]> {
  if (!value || typeof value !== 'object') return
  for (const [key, part] of Object.entries(value)) {
    if (!path.length && common.includes(key)) continue
    const own = [...path, key]
    const kind =
      own.map((step) => (/^[\d,]+$/.test(String(step)) ? '*' : step)).join('.') +
      ((part as { temp?: string })?.temp ?? '')
    if (!seen.has(kind)) {
      seen.add(kind)
      yield [own, null]
      yield [own, '']
      if (part && typeof part === 'object' && !Array.isArray(value)) yield [own, []]
    }
    yield* partsOf(part, own, seen)
  }
}

function look(words: string) {
  const bad = /.{0,20}(undefined|\bnull\b|NaN|\[object).{0,20}/.exec(words)
  if (bad) faults.add(`shows "${bad[0]}"`)
}

/** Opens the page afresh and notes what is wrong with it. */
async function open(link: string, patience = 12) {
  counts.clear()
  faults.clear()
  words.clear()
  localStorage.removeItem('locationCache')
  openPage(link, 'reLaunch')
  const page = topPage()!
  const app = createApp(() => h(PageHost, { page }))
  app.config.warnHandler = () => {}
  const screen = document.createElement('div')
  document.body.append(screen)
  app.mount(screen)
  for (let calm = 0; calm < patience; calm = pending ? 0 : calm + 1) {
    await nextTick()
    await new Promise((resolve) => setImmediate(resolve))
  }
  for (const { attributes, childNodes } of screen.querySelectorAll('*')) {
    for (const { value } of attributes) look(value)
    for (const { nodeType, textContent } of childNodes) {
      if (nodeType !== Node.TEXT_NODE || !textContent) continue
      look(textContent)
      // A clock goes on.
      words.add(textContent.replace(/\d+[:时].*/, ''))
    }
  }
  const main = screen.querySelector('main')
  const hasContent = !!main && (!!main.textContent?.trim() || !!main.querySelector('img, input, button'))
  const isStuck = !!screen.querySelector('.stuck')
  app.unmount()
  stack.splice(0).forEach((closed) => closed.close())
  document.body.replaceChildren()
  if (!hasContent && !isStuck) faults.add('is white')
}

/** What the changes break. They are tried together, and apart only when something does. */
async function breaks(link: string, tried: Change[], usual: Set<string>): Promise<string[]> {
  changes.splice(0, Infinity, ...tried)
  await open(link)
  const found = [...faults].filter((fault) => !usual.has(fault))
  if (!found.length) return []
  if (tried.length === 1) {
    const [{ asked, path, to }] = tried
    return found.map((fault) => `${asked} ${path.join('.')} = ${JSON.stringify(to)}: ${fault}`)
  }
  const half = tried.length >> 1
  return [
    ...(await breaks(link, tried.slice(0, half), usual)),
    ...(await breaks(link, tried.slice(half), usual)),
  ]
}

const together = 10

beforeAll(async () => {
  readLaunchData()
  // A fault that the page has met by itself is no news: it offers to load again.
  vi.stubGlobal('reportError', (error: Error) => faults.add(String(error)))
  process.on('unhandledRejection', (error) => faults.add(String(error)))
  await App.post('ApiIndex/loginsub', { tel: '13800000008', pwd: 'demo' })
  await App.post('ApiAdminIndex/login', { un: 'admin', pwd: 'demo' })
  await App.get('ApiOrder/orderlist')
  answers.clear()
})

it.each(links)('%s stands without parts of its answers', { timeout: 600_000 }, async (link) => {
  const path = livePath(link).slice(1).split('?')[0]
  if (!isPage(path)) expect.fail('The page table has no such page')
  if (!findView(path)) await loadView(path)
  answers.clear()
  changes.length = 0
  // The first time its parts are fetched.
  await open(link, 300)
  await vi.dynamicImportSettled()
  await open(link, 300)
  const usual = new Set(faults)
  const said = new Set(words)
  const parts = [...answers].flatMap(([asked, text]) =>
    [...partsOf(JSON.parse(text))].map(([path, to]) => ({ asked, path, to })),
  )
  const refusals = [...answers.values()].map((text) => (JSON.parse(text) as { msg?: string }).msg)
  const why = answers.size
    ? `The demo refuses this link: ${refusals.join()}`
    : 'The page has asked for nothing'
  expect(parts.length, why).toBeGreaterThan(0)
  const rounds = Math.ceil(parts.length / together)
  const found: string[] = []
  for (let round = 0; round < rounds; round++) {
    const tried = parts.filter((_, place) => place % rounds === round)
    found.push(...(await breaks(link, tried, usual)))
  }
  changes.length = 0
  for (form in forms) {
    await open(link, 60)
    const others = [
      ...[...said].filter((text) => !words.has(text)),
      ...[...words].filter((text) => !said.has(text)),
    ]
    found.push(...others.map((text) => `"${text}" depends on whether ${form}`))
  }
  form = ''
  expect(found).toEqual([])
})
