import type { Browser, BrowserContext, Page, Request, Route } from 'playwright-core'
import { inject, onTestFinished } from 'vitest'
import { launchChromium } from '../scripts/chromium.mjs'

export type Fault = 'refused' | 'lost' | 'lost after arrival' | 'garbled' | 'slow'

/** One for all files that a worker of the test runner takes on. It ends with the worker. */
let browser: Promise<Browser> | undefined

/** Somebody with a phone who uses the app. Closes with the test, which fails on any error of the app. */
export class Customer {
  readonly asked: { endpoint: string; data: Record<string, unknown> }[] = []

  private constructor(
    readonly context: BrowserContext,
    readonly screen: Page,
  ) {}

  static async enter(link = '/pages/index/index', options: { member?: boolean } = {}): Promise<Customer> {
    browser ??= launchChromium()
    const context = await (
      await browser
    ).newContext({
      viewport: { width: 375, height: 812 },
      hasTouch: true,
      isMobile: true,
      deviceScaleFactor: 2,
      locale: 'zh-CN',
      storageState: options.member ? await loggedIn() : undefined,
    })
    context.setDefaultTimeout(15_000)
    const customer = new Customer(context, await context.newPage())
    const errors: string[] = []
    customer.screen.on('pageerror', (error) => errors.push(String(error)))
    customer.screen.on('request', (request) => customer.note(request))
    onTestFinished(async () => {
      await context.close()
      if (errors.length) throw new Error(`The app failed: ${errors.join('\n')}`)
    })
    await customer.open(link)
    return customer
  }

  /** Opens a link afresh, as from a message or a printed code. */
  async open(link: string) {
    await this.screen.goto('about:blank')
    await this.screen.goto(`${inject('address')}#${link}`)
  }

  /** Taps what carries this text, on the page in front. */
  async tap(text: string | RegExp) {
    await this.front.getByText(text).first().tap()
  }

  /** Says yes to the question that lies over the page, or has read what it tells. */
  async confirm() {
    await this.screen.getByRole('button', { name: '确定' }).last().tap()
  }

  /** The page in front, without the ones below it. */
  get front() {
    return this.screen.locator('.page:not(.covered):not(.pop-leave-active)')
  }

  async sees(text: string | RegExp) {
    await this.screen.getByText(text).filter({ visible: true }).first().waitFor()
  }

  /** What happens to the next request to this endpoint. */
  async next(endpoint: string, fault: Fault | Record<string, unknown>) {
    const wanted = (url: URL) => url.search.includes(`s=/${endpoint}&`)
    await this.screen.route(wanted, (route) => meet(route, fault), { times: 1 })
  }

  /** The path and query that the address bar shows. */
  get place(): string {
    return decodeURIComponent(this.screen.url().split('#')[1] ?? '')
  }

  async arrives(link: string | RegExp) {
    await this.screen.waitForURL((url) => {
      const place = decodeURIComponent(url.hash.slice(1))
      return typeof link === 'string' ? place === link : link.test(place)
    })
  }

  /** Asks the platform in the member's name, beside the app. */
  ask(endpoint: string, data: object): Promise<Record<string, unknown>> {
    return this.screen.evaluate(
      async ([endpoint, body]) => {
        const query = `s=/${endpoint}&session_id=${JSON.parse(localStorage.session_id)}`
        return (await fetch(`/?${query}`, { method: 'POST', body })).json()
      },
      [endpoint, JSON.stringify(data)],
    )
  }

  countOf(endpoint: string): number {
    return this.asked.filter((request) => request.endpoint === endpoint).length
  }

  private note(request: Request) {
    const query = new URL(request.url()).searchParams
    const endpoint = query.get('s')?.slice(1)
    if (!endpoint) return
    const sent = request.method() === 'POST' ? ((request.postDataJSON() as object | null) ?? {}) : {}
    this.asked.push({ endpoint, data: { ...Object.fromEntries(query), ...sent } })
  }
}

/** What the phone of a logged-in member remembers; each has a phone number of its own. */
async function loggedIn() {
  const address = inject('address')
  const tel = `13${String(Math.random()).slice(2, 11)}`
  const answer = await fetch(`${address}?s=/ApiIndex/loginsub&aid=1&platform=app&session_id=&pid=0`, {
    method: 'POST',
    body: JSON.stringify({ tel, pwd: 'demo' }),
  })
  const { session_id } = (await answer.json()) as { session_id: string }
  const localStorage = [{ name: 'session_id', value: JSON.stringify(session_id) }]
  return { cookies: [], origins: [{ origin: new URL(address).origin, localStorage }] }
}

async function meet(route: Route, fault: Fault | Record<string, unknown>) {
  if (typeof fault === 'object') return route.fulfill({ json: fault })
  if (fault === 'refused') return route.fulfill({ json: { status: 0, msg: '暂时不行' } })
  if (fault === 'garbled') return route.fulfill({ body: '<html>Bad gateway</html>' })
  if (fault === 'lost') return route.abort()
  if (fault === 'slow') await new Promise((resolve) => setTimeout(resolve, 1500))
  const response = await route.fetch()
  if (fault === 'lost after arrival') return route.abort()
  return route.fulfill({ response })
}
