import type { Browser, BrowserContext, FileChooser, Locator, Page, Request, Route } from 'playwright-core'
import { inject, onTestFinished } from 'vitest'
import { launchChromium } from '../scripts/chromium.mjs'

export type Fault = 'refused' | 'lost' | 'lost after arrival' | 'garbled' | 'slow'

/** Long enough for a busy machine. */
const patience = 25_000

/** One for all files that a worker of the test runner takes on. It ends with the worker. */
let browser: Promise<Browser> | undefined

/**
 * Somebody with a phone who uses the app, and finds things by what they say or by the name that a screen reader
 * tells. Closes with the test, which fails on any error of the app.
 */
export class Customer {
  /** What the app has asked the platform. */
  readonly asked: { endpoint: string; data: Record<string, unknown> }[] = []

  private constructor(
    readonly context: BrowserContext,
    readonly screen: Page,
    private readonly session: string,
  ) {}

  /** With the app open at this link. */
  static async enter(
    link = '/pages/index/index',
    options: {
      member?: boolean
      /** The account of somebody at work in the back office. */ staff?: string
    } = {},
  ): Promise<Customer> {
    const customer = await Customer.ready(options)
    await customer.open(link)
    return customer
  }

  /** Before the app is opened: for what has to be asked of the platform, or happens to the first request. */
  static async ready({ member = false, staff = '' } = {}): Promise<Customer> {
    const session = member || staff ? await logIn() : ''
    if (staff) await ask('ApiAdminIndex/login', session, { un: staff, pwd: 'demo' })
    browser ??= launchChromium()
    const { origin } = new URL(inject('address'))
    const localStorage = session ? [{ name: 'session_id', value: JSON.stringify(session) }] : []
    const context = await (
      await browser
    ).newContext({
      viewport: { width: 375, height: 812 },
      hasTouch: true,
      isMobile: true,
      locale: 'zh-CN',
      storageState: { cookies: [], origins: [{ origin, localStorage }] },
    })
    context.setDefaultTimeout(patience)
    await context.addInitScript(keepToasts)
    const customer = new Customer(context, await context.newPage(), session)
    const errors: string[] = []
    customer.screen.on('pageerror', (error) => errors.push(String(error)))
    customer.screen.on('request', (request) => customer.note(request))
    onTestFinished(async ({ task }) => {
      if (task.result?.state === 'fail') await customer.picture(task.name)
      await context.close()
      if (errors.length) throw new Error(`The app failed: ${errors.join('\n')}`)
    })
    return customer
  }

  /** Opens a link afresh, as from a message or a printed code. */
  async open(link: string) {
    await this.screen.goto('about:blank')
    await this.screen.goto(`${inject('address')}#${link}`)
  }

  /** Follows a link within the running app, as from a page that has it. */
  async follow(link: string) {
    await this.screen.evaluate((link) => (location.hash = link), link)
  }

  /** The phone's back key. */
  async back() {
    await this.screen.goBack()
  }

  /** Logs in on the page that has been opened for it. */
  async logIn(tel = newNumber()) {
    await this.fill('请输入手机号', tel)
    await this.fill('请输入密码', 'demo')
    await this.press('同意协议')
    await this.tap(/^登录$/)
  }

  /** Taps what says this, or at least has it in its words, in the topmost layer that does. */
  async tap(text: string | RegExp) {
    const found = await this.find(`Nothing in front says "${text}"`, (place) => [
      place.getByText(text, { exact: true }),
      place.getByText(text),
    ])
    await found.tap().catch(() => this.fail(`"${text}" can't be tapped`))
  }

  /** Taps a control without words by the name that a screen reader tells. */
  async press(name: string | RegExp) {
    const found = await this.find(`Nothing in front is named "${name}"`, (place) => [
      // The words of a row name all that is in it, and may be those of a button.
      place.getByLabel(name).and(place.locator(':not([role="group"])')),
      place.getByAltText(name),
    ])
    await found.tap().catch(() => this.fail(`"${name}" can't be tapped`))
  }

  /** Types into the field with this placeholder or label. */
  async fill(field: string, text: string) {
    const found = await this.find(`No field in front is named "${field}"`, (place) => [
      place.getByPlaceholder(field),
      place.getByLabel(field).and(place.locator('input, textarea')),
    ])
    await found.fill(text).catch(() => this.fail(`"${field}" takes no text`))
    // Nobody types this fast: what has just appeared doesn't take the "done" of the keyboard yet.
    await this.takesTaps()
  }

  /** Until what has just appeared feels the finger: for what is drawn or dragged, which waits by itself for nothing. */
  async takesTaps() {
    await this.screen.locator('.push-enter-active, [data-holds-taps]').first().waitFor({ state: 'detached' })
  }

  /** Chooses files, such as pictures, with the control of this name. Nobody taps before they are on their way. */
  async upload(control: string, files: Parameters<FileChooser['setFiles']>[0]) {
    const chooser = this.screen.waitForEvent('filechooser')
    await this.press(control)
    const stored = this.screen.waitForResponse(/uploadImg/)
    await (await chooser).setFiles(files)
    await stored
  }

  /** Lets the app know where the phone is. */
  async standsAt(latitude: number, longitude: number) {
    await this.context.grantPermissions(['geolocation'])
    await this.context.setGeolocation({ latitude, longitude })
  }

  /** Holds the camera at a picture, such as the code on somebody else's phone. The app must be open. */
  async lookAt(picture: string) {
    await this.screen.evaluate(film, picture)
  }

  /** Says yes to the question that lies over the page, or has read what it tells. */
  async confirm() {
    const button = this.layers.getByRole('button', { name: '确定' }).last()
    await button.tap().catch(() => this.fail('No question to confirm'))
  }

  /** The page in front, without the ones below it. */
  get front() {
    return this.screen.locator('.page:not(.covered):not(.pop-leave-active)')
  }

  /** Questions, sheets and menus over the page, the topmost last. */
  private get layers() {
    return this.screen.locator('.van-popup:not(.van-toast, [class*=leav])').filter({ visible: true })
  }

  /** Also what a toast has said since the last tap. Answers all that is said there. */
  async sees(text: string | RegExp): Promise<string> {
    const found = this.screen.getByText(text).filter({ visible: true }).first()
    const said = found.waitFor().then(() => found.textContent())
    return (await said.catch(() => this.fail(`Nothing says "${text}"`))) ?? ''
  }

  /** It isn't there, or is on its way out. */
  async seesNo(text: string | RegExp) {
    const found = this.front.getByText(text).filter({ visible: true }).first()
    await found.waitFor({ state: 'hidden' }).catch(() => this.fail(`"${text}" stays`))
  }

  /**
   * What happens to the next request to this endpoint; 'POST ApiMy/withdraw' passes over its loads, and so does a text
   * that must be in what is sent.
   */
  async next(endpoint: string, fault: Fault | Record<string, unknown>, sent = '') {
    const [name, method] = endpoint.split(' ').reverse()
    let isMet = false
    await this.screen.route(asks(name), (route) => {
      const request = route.request()
      const isMeant = (!method || request.method() === method) && (request.postData() ?? '').includes(sent)
      if (isMet || !isMeant) return route.fallback()
      isMet = true
      return meet(route, fault)
    })
  }

  /** The next request to this endpoint, with this text in it, waits until the test calls what it gets here. */
  async hold(endpoint: string, answer?: Record<string, unknown>, sent = ''): Promise<() => Promise<void>> {
    let letGo = () => {}
    const free = new Promise<void>((resolve) => (letGo = resolve))
    let answered = Promise.resolve()
    let isMet = false
    await this.screen.route(asks(endpoint), (route) => {
      if (isMet || !(route.request().postData() ?? '').includes(sent)) return route.fallback()
      isMet = true
      return (answered = free.then(() => meet(route, answer)).catch(() => {}))
    })
    return async () => {
      letGo()
      await answered
      await this.screen.evaluate(() => new Promise((resolve) => setTimeout(resolve, 50)))
    }
  }

  /** The path and query that the address bar shows. */
  get place(): string {
    return decodeURIComponent(this.screen.url().split('#')[1] ?? '')
  }

  /** "Done" on the phone's keyboard. What has just appeared hears it no more than a tap. */
  async pressEnter() {
    await this.takesTaps()
    await this.screen.keyboard.press('Enter')
  }

  async arrives(link: string | RegExp) {
    const isThere = () => (typeof link === 'string' ? this.place === link : link.test(this.place))
    await this.screen.waitForURL(isThere).catch(() => this.fail(`Not led to ${link}`))
  }

  /** Asks the platform in the member's name, beside the app. */
  async ask(endpoint: string, data: object = {}): Promise<Record<string, unknown>> {
    const isOpen = this.screen.url().startsWith('http')
    const session = isOpen ? await this.screen.evaluate(() => localStorage.session_id as string) : undefined
    return ask(endpoint, session ? (JSON.parse(session) as string) : this.session, data)
  }

  countOf(endpoint: string): number {
    return this.asked.filter((request) => request.endpoint === endpoint).length
  }

  /** What the newest request to this endpoint sent. */
  sent(endpoint: string): Record<string, unknown> | undefined {
    return this.asked.findLast((request) => request.endpoint === endpoint)?.data
  }

  private note(request: Request) {
    const query = new URL(request.url()).searchParams
    const endpoint = query.get('s')?.slice(1)
    if (!endpoint) return
    // A file is no record.
    const isRecord = request.method() === 'POST' && !endpoint.startsWith('ApiImageupload')
    const sent = isRecord ? ((request.postDataJSON() as object | null) ?? {}) : {}
    this.asked.push({ endpoint, data: { ...Object.fromEntries(query), ...sent } })
  }

  /** Looks in the topmost layer first, then on the page, until something fits. */
  private async find(fault: string, ways: (place: Locator) => Locator[]): Promise<Locator> {
    const candidates = [this.layers.last(), this.front]
      .flatMap(ways)
      .map((found) => found.filter({ visible: true }).first())
    const end = Date.now() + patience
    do {
      for (const found of candidates) {
        if (!(await found.count())) continue
        // What fits better may have been drawn since it was looked for.
        for (const better of candidates) if (await better.count()) return better
      }
      await new Promise((resolve) => setTimeout(resolve, 50))
    } while (Date.now() < end)
    return this.fail(fault)
  }

  private async picture(test: string) {
    const path = `.cache/failed/${test.replace(/[^\p{L}\d]+/gu, '-').slice(0, 80)}.png`
    const drawn = await this.screen.screenshot({ path }).catch(() => undefined)
    if (drawn) console.log(`What the customer saw: ${path}`)
  }

  /** Fails with what the customer has before them, the names of fields in brackets. */
  private async fail(fault: string): Promise<never> {
    const texts = await Promise.all([this.layers, this.front].map((place) => place.evaluateAll(wordsIn)))
    const shown = texts.flat().join(' | ').replace(/\s+/g, ' ')
    throw new Error(`${fault}. On ${this.place} stands: ${shown.slice(0, 600) || 'nothing'}`)
  }
}

/** Runs in the app. */
function wordsIn(places: Element[]): string[] {
  return places.map((place) => {
    const fields = [...place.querySelectorAll('input, textarea')]
    const names = fields.map((field) => field.getAttribute('placeholder') ?? field.getAttribute('aria-label'))
    return [(place as HTMLElement).innerText, ...names.filter(Boolean).map((name) => `[${name}]`)].join(' ')
  })
}

/** Runs in the app. A test may look away for longer than a toast lasts, so its words stay until the next tap. */
function keepToasts() {
  const kept = document.createElement('div')
  kept.style.cssText = 'position: fixed; opacity: 0; pointer-events: none'
  addEventListener('pointerdown', () => kept.replaceChildren(), { capture: true })

  let said = ''
  const observer = new MutationObserver(() => {
    const toast = document.querySelector<HTMLElement>('body > .van-toast')
    if (!toast) return
    const isShown = toast.style.display !== 'none' && !toast.className.includes('leave')
    const words = isShown ? (toast.textContent ?? '') : ''
    if (words && words !== said) kept.appendChild(document.createElement('p')).textContent = words
    said = words
    observer.observe(toast, { attributes: true, characterData: true, childList: true, subtree: true })
  })
  addEventListener('DOMContentLoaded', () => {
    document.body.after(kept)
    observer.observe(document.body, { childList: true })
  })
}

/** Runs in the app, whose camera sees the picture from now on. */
async function film(url: string) {
  const picture = new Image()
  picture.src = url
  await picture.decode()
  const canvas = document.createElement('canvas')
  Object.assign(canvas, { width: 1280, height: 720 })
  const pen = canvas.getContext('2d')!
  // No hand holds a phone quite still, and some codes can't be read from just one distance.
  let size = 500
  setInterval(() => {
    size = size < 600 ? size + 7 : 500
    pen.fillStyle = '#fff'
    pen.fillRect(0, 0, 1280, 720)
    pen.drawImage(picture, 640 - size / 2, 360 - size / 2, size, size)
  }, 50)
  navigator.mediaDevices.getUserMedia = () => Promise.resolve(canvas.captureStream(20))
}

const newNumber = () => `13${String(Math.random()).slice(2, 11)}`

/** A new member with a phone number of their own. */
async function logIn(): Promise<string> {
  const { session_id } = await ask('ApiIndex/loginsub', '', { tel: newNumber(), pwd: 'demo' })
  return session_id as string
}

async function ask(endpoint: string, session: string, data: object): Promise<Record<string, unknown>> {
  const query = new URLSearchParams({ s: `/${endpoint}`, aid: '1', platform: 'app', session_id: session })
  const answer = await fetch(`${inject('address')}?${query}`, { method: 'POST', body: JSON.stringify(data) })
  return (await answer.json()) as Record<string, unknown>
}

const asks = (endpoint: string) => (url: URL) => url.search.includes(`s=/${endpoint}&`)

async function meet(route: Route, fault?: Fault | Record<string, unknown>) {
  if (typeof fault === 'object') return route.fulfill({ json: fault })
  if (fault === 'refused') return route.fulfill({ json: { status: 0, msg: '暂时不行' } })
  if (fault === 'garbled') return route.fulfill({ body: '<html>Bad gateway</html>' })
  if (fault === 'lost') return route.abort()
  if (fault === 'slow') await new Promise((resolve) => setTimeout(resolve, 1500))
  const response = await route.fetch()
  if (fault === 'lost after arrival') return route.abort()
  return route.fulfill({ response })
}
