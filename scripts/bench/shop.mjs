import { build, preview } from 'vite'
import { launchChromium } from '../chromium.mjs'

const outDir = '.cache/bench'

/** Pictures are large and come late, on any line: what is measured doesn't wait for them. */
const latePictures = {
  name: 'late-pictures',
  enforce: 'pre',
  configurePreviewServer({ middlewares }) {
    middlewares.use((request, _response, next) =>
      /\.(png|svg)(\?|$)/.test(request.url) ? void setTimeout(next, 500) : next(),
    )
  },
}

await build({ logLevel: 'warn', build: { outDir, emptyOutDir: true, reportCompressedSize: false } })
const server = await preview({
  logLevel: 'warn',
  build: { outDir },
  preview: { port: 0 },
  plugins: [latePictures],
})
const browser = await launchChromium()

/** Where the built app is served with the demo platform. */
export const address = server.resolvedUrls.local[0]

export async function close() {
  await browser.close()
  await server.close()
}

export const median = (values) => values.toSorted((a, b) => a - b)[values.length >> 1]

/**
 * Says when a page has painted its content, and after `window.look()` when another one has. The frame is done when a
 * message that was sent within it arrives.
 */
function tellWhenPainted() {
  const front = '.page:not(.covered)'
  let seen
  window.look = () => (seen = document.querySelector(front))
  window.afterFrame = (step) =>
    requestAnimationFrame(() => {
      const { port1, port2 } = new MessageChannel()
      port1.onmessage = step
      port2.postMessage('')
    })
  new MutationObserver(() => {
    const page = document.querySelector(front)
    if (page === seen || !page?.querySelector('.scroller :is(img, input)')) return
    seen = page
    window.afterFrame(() => console.debug(`painted ${performance.now()}`))
  }).observe(document, { childList: true, subtree: true })
}

/** A new visitor's phone, perhaps slowed or on a slow line, and perhaps a member's. */
export async function visit({ slowed = 1, slowLine = false, member = false } = {}) {
  const context = await browser.newContext({
    viewport: { width: 375, height: 812 },
    isMobile: true,
    hasTouch: true,
    deviceScaleFactor: 2,
  })
  const screen = await context.newPage()
  const devtools = await context.newCDPSession(screen)
  await devtools.send('Network.enable')
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: slowed })
  if (slowLine) {
    const line = { latency: 400, downloadThroughput: 50_000, uploadThroughput: 50_000, offline: false }
    await devtools.send('Network.emulateNetworkConditions', line)
  }
  if (member)
    await context.addInitScript((id) => (localStorage.session_id ??= JSON.stringify(id)), await logIn())
  await context.addInitScript(tellWhenPainted)
  /** The time at which the content is painted that comes next. */
  const painted = async () => {
    const isSo = (message) => message.text().startsWith('painted ')
    const message = await screen.waitForEvent('console', { predicate: isSo, timeout: 60_000 })
    return Number(message.text().split(' ')[1])
  }
  return {
    context,
    screen,
    devtools,
    painted,
    /** Starts the app at a link. Answers when its content was painted. */
    async start(link) {
      const time = painted()
      await screen.goto(`${address}#${link}`, { waitUntil: 'commit' })
      return time
    },
    /** Opens a page in the running app. Answers how long its content took. */
    async open(link) {
      const time = painted()
      const tapped = await screen.evaluate((link) => {
        window.look()
        location.hash = link
        return performance.now()
      }, link)
      return (await time) - tapped
    },
  }
}

async function logIn() {
  const url = `${address}?s=/ApiIndex/loginsub&aid=1&platform=app&session_id=&pid=0`
  const answer = await fetch(url, { method: 'POST', body: '{"tel":"13800000001","pwd":"demo"}' })
  return (await answer.json()).session_id
}
