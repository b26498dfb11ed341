import { markRaw, reactive, ref, watch, type Component } from 'vue'
import { act, type ActOptions } from './act'
import { createFaults, type Fault, type Field, type MarkedFault } from './faults'
import { globalData } from './global-data'
import { holdTaps } from './hold-taps'
import { decodeOption, getopts, getparams, resolvePath, type Options } from './links'
import { menuPlace } from './menu'
import type { PageEntry } from './page-table'
import { closeAbove, stack, topPage } from './page-stack'
import { get, type Answer } from './request'
import { asSender } from './sender'

export interface SocketMessage {
  type: string
  // What a message carries depends on its type.
  // eslint-disable-next-line @typescript-eslint/no-explicit-any
  data?: any
  token?: string
}

/** A pop-up that the page asked for; it tells its result with the event "done". */
interface OpenDialog {
  key: number
  component: Component
  props: object
  done(result?: unknown): void
}

/** One open page: what the stack knows of it and what its own code, the frame and other pages use of it. */
export interface OpenPage {
  readonly key: string
  /** As in the page table, without a leading "/". */
  readonly path: string
  /** With its "?", or "": the query to come back to this page with. */
  query: string
  readonly row: PageEntry
  opt: Options
  title: string
  /** A load is running. */
  loading: boolean
  /** Its code could not be fetched. */
  lost: boolean
  /** The first answer has arrived. */
  isload: boolean
  /** Pulled down, until the load ends. */
  refreshing: boolean
  /** Loads by itself, while the member looks on: nothing tells of it, nor of its loss. */
  renewing: boolean
  /** The place in the bottom menu, -1 for the pages outside it. */
  readonly menuindex: number
  /** An action is under way; the next tap on one does nothing. */
  acting: boolean
  /** An action's answer got lost. No other is sent before the page has loaded and shows what became of it. */
  inDoubt: boolean
  closed: boolean
  dialogs: OpenDialog[]
  /** What closes the open layers, the topmost last. */
  layers: (() => void)[]
  /** The element that scrolls the page. */
  scroller?: HTMLElement
  /** Counts the loads; the answer of an older one is dropped. */
  loads: number

  /**
   * Adds what loads the page, also a part of it; all run together. What comes after the page has begun to load
   * starts at once. The answer takes it back.
   */
  onLoad(step: () => unknown): () => void
  getdata(): Promise<void>
  /** The same without a sign: see `keepCurrent`. */
  renew(): Promise<void>
  /** The end of a successful load. The page may be seen when each of its loads has come so far. */
  loaded(): Promise<void>
  /** Settles when no load runs; true when the last one came whole. */
  settled(): Promise<boolean>
  /** Settles when the page is in front: another may have opened over it. False when it closes first. */
  inFront(): Promise<boolean>

  /** Takes a message of the socket; true keeps it from the banner. */
  receiveMessage?(message: SocketMessage): boolean | void
  searchConfirm?(keyword: string): void

  /** Follow a link or go back, unless the page has been closed or covered meanwhile. */
  goto(link: string | undefined, mode?: string): void
  goback(refresh?: boolean): void
  /** To the page of `link`: back where it lies below, else it takes the place of this one. Either way it loads anew. */
  backTo(link: string): void
  /** A step for later. It ends with the page and does nothing while the page is covered. */
  after(ms: number, step: () => void): void
  /** Confirm, send, tell, go on: see `ActOptions`. */
  act<T extends object = object>(
    endpoint: string,
    data: object | (() => object),
    options?: ActOptions<T>,
  ): Promise<Answer<T> | undefined>
  /**
   * Whether a form may be sent. The first fault that `check` finds is told, and its field comes into view and
   * stays marked until it is mended.
   */
  passes(check: () => Fault): boolean
  readonly fault?: MarkedFault
  /** A field, for the faults that name it. The answer takes it back. */
  addField(field: Field): () => void
  /**
   * Shows a component over the page until it emits "done", and answers what came with it; nothing when the
   * page closes first.
   */
  openDialog<T>(component: Component, props?: object): Promise<T | undefined>
  /** Hands a record to the page below and goes back to it. */
  handBack(record: unknown): void
  /** What a page above has handed back; it can be taken once. */
  take<T>(): T | undefined
  handed?: unknown

  /** Runs `step` when the page closes, or at once when it has. The answer takes it back. */
  onClose(step: () => void): () => void
  /** A layer over the page, which the back key closes first. The answer takes it away. */
  addLayer(close: () => void): () => void
  close(): void
}

/** How a page leads elsewhere. */
interface Ways {
  goto(link: string | undefined, mode?: string): void
  goback(refresh?: boolean): void
}

/** The same path with another id, or with one where the link has none, is another page. */
export const hasOptions = ({ opt }: OpenPage, link: string) =>
  Object.entries({ id: '', ...getopts(getparams(link)) }).every(
    ([key, value]) => decodeOption(opt[key]) === decodeOption(value),
  )

let opened = 0
// A reload keeps the browser's history: keys of another run must not look like ours.
const run = Date.now().toString(36)

export function createPage(
  path: string,
  query: string,
  row: PageEntry,
  { goto, goback }: Ways,
  key = `${run}-${++opened}`,
): OpenPage {
  const endings = new Set<() => void>()
  const loaders = new Set<() => unknown>()
  /** Loads that run, and those that have not come to a good end yet. */
  let running = 0
  let waiting = 0
  const ownTitle = ref<string>()
  const faults = createFaults()

  const page: OpenPage = reactive({
    key,
    path,
    query,
    row,
    opt: getopts(getparams(query)),
    /** The operator's words in it may arrive after the page. */
    get title() {
      const title = row.navigationBarTitleText
      return ownTitle.value ?? (typeof title === 'function' ? title() : title)
    },
    set title(title) {
      ownTitle.value = title
    },
    loading: false,
    lost: false,
    isload: false,
    refreshing: false,
    renewing: false,
    get menuindex() {
      return menuPlace(path, page.opt)
    },
    acting: false,
    inDoubt: false,
    closed: false,
    dialogs: [],
    layers: [],
    loads: 0,

    onLoad(step) {
      loaders.add(step)
      if (page.loads) {
        waiting++
        start([step], true)
      }
      return () => loaders.delete(step)
    },

    async getdata() {
      page.loads++
      page.renewing = false
      running = 0
      const steps = loaders.size ? [...loaders] : [loadNothing]
      waiting = steps.length
      await start(steps)
    },

    async renew() {
      const load = page.getdata()
      page.renewing = true
      await load
    },

    async loaded() {
      page.refreshing = false
      if (!globalData.isinit) await get('ApiIndex/linked')
      if (--waiting <= 0) {
        page.isload = true
        page.inDoubt = false
      }
    },

    async settled() {
      if (page.loading)
        await new Promise((end) => watch(() => page.loading, end, { once: true, flush: 'sync' }))
      return waiting <= 0
    },

    async inFront() {
      const isReady = () => topPage() === page || page.closed
      if (!isReady()) await new Promise((end) => watch(isReady, end, { once: true }))
      return !page.closed
    },

    goto(link, mode) {
      if (topPage() === page) goto(link, mode)
    },

    goback(refresh) {
      if (topPage() === page) goback(refresh)
    },

    backTo(link) {
      if (topPage() !== page) return
      const wanted = resolvePath(link, path)
      const place = stack.findLastIndex(
        (below) => below !== page && below.path === wanted && hasOptions(below, link),
      )
      if (place < 0) return page.goto(link, 'redirect')
      closeAbove(place)
      topPage()!.getdata()
    },

    after(ms, step) {
      const timer = setTimeout(() => {
        forget()
        if (topPage() === page) step()
      }, ms)
      const forget = page.onClose(() => clearTimeout(timer))
    },

    act: (endpoint, data, options) => act(page, endpoint, data, options),

    passes: faults.passes,
    addField: faults.addField,
    get fault() {
      return faults.marked.value
    },

    openDialog<T>(component: Component, props: object = {}) {
      return new Promise<T | undefined>((resolve) => {
        if (page.closed) return resolve(undefined)
        const key = ++opened
        const done = (result?: unknown) => {
          page.dialogs = page.dialogs.filter((dialog) => dialog.key !== key)
          forget()
          resolve(result as T | undefined)
        }
        page.dialogs.push({ key, component: markRaw(component), props, done })
        const forget = page.onClose(done)
      })
    },

    handBack(record) {
      if (topPage() !== page) return
      const give = (taker?: OpenPage) => taker && (taker.handed = record)
      // After a reload of the app the page below opens anew.
      if (stack.length < 2) watch(topPage, give, { once: true, flush: 'sync' })
      else give(stack.at(-2))
      goback()
    },

    take<T>() {
      const record = page.handed as T | undefined
      page.handed = undefined
      return record
    },

    onClose(step) {
      if (page.closed) step()
      else endings.add(step)
      return () => endings.delete(step)
    },

    addLayer(close) {
      holdTaps(document.body)
      page.layers.push(close)
      return () => (page.layers = page.layers.filter((layer) => layer !== close))
    },

    close() {
      page.closed = true
      endings.forEach((end) => end())
      endings.clear()
    },
  })

  async function start(steps: (() => unknown)[], isLate = false) {
    const load = page.loads
    page.loading = true
    running += steps.length
    try {
      // A part that comes later is still preparing what its load needs.
      if (isLate) await Promise.resolve()
      if (load === page.loads) await Promise.all(asSender({ page, load }, () => steps.map((step) => step())))
    } finally {
      if (load === page.loads && !(running -= steps.length))
        page.loading = page.refreshing = page.renewing = false
    }
  }

  /** A page that asks for nothing still needs the operator's settings. */
  async function loadNothing() {
    if (await get('ApiIndex/linked')) await page.loaded()
  }
  return page
}
