// How fast the app is, as a report. Builds it, serves it with the demo platform and looks as a phone would.
import { build, preview } from 'vite'
import { launchChromium } from './chromium.mjs'

const outDir = '.cache/bench'
const rounds = 9
const home = '/pages/index/index'
const product = '/pages/shop/product?id=1'

await build({
  logLevel: 'warn',
  envPrefix: 'DEMO_',
  build: { outDir, emptyOutDir: true, reportCompressedSize: false },
})
const server = await preview({ logLevel: 'warn', build: { outDir }, preview: { port: 0 } })
const address = server.resolvedUrls.local[0]
const browser = await launchChromium()

const median = (values) => values.toSorted((a, b) => a - b)[values.length >> 1]
const ms = (value) => `${Math.round(value)} ms`

/** A new visitor's phone. Notes when the page in front has drawn its content. */
async function visitor({ slowed = 1 } = {}) {
  const phone = {
    viewport: { width: 375, height: 812 },
    isMobile: true,
    hasTouch: true,
    deviceScaleFactor: 2,
  }
  const context = await browser.newContext(phone)
  const screen = await context.newPage()
  const devtools = await context.newCDPSession(screen)
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: slowed })
  await screen.addInitScript(() => {
    const content = '.page:not(.covered) .scroller img'
    const look = () => {
      if (window.drawn || !document.querySelector(content)) return
      requestAnimationFrame(() => setTimeout(() => (window.drawn ??= performance.now())))
    }
    new MutationObserver(look).observe(document, { childList: true, subtree: true })
  })
  return { context, screen, devtools }
}

const untilDrawn = (screen) =>
  screen
    .waitForFunction(() => window.drawn, undefined, { timeout: 10_000 })
    .then((handle) => handle.jsonValue())

async function weight() {
  const { context, screen, devtools } = await visitor()
  const kinds = new Map()
  let bytes = 0
  await devtools.send('Network.enable')
  devtools.on('Network.responseReceived', ({ requestId, type }) => kinds.set(requestId, type))
  devtools.on('Network.loadingFinished', ({ requestId, encodedDataLength }) => {
    if (['Script', 'Stylesheet', 'Document'].includes(kinds.get(requestId))) bytes += encodedDataLength
  })
  await screen.goto(`${address}#${home}`)
  await untilDrawn(screen)
  await context.close()
  return bytes
}

/** On a slow line: a product is tapped once the home page has been looked at for a while. */
async function slowLine() {
  const { context, screen, devtools } = await visitor()
  await devtools.send('Network.enable')
  const line = { latency: 400, downloadThroughput: 50_000, uploadThroughput: 50_000, offline: false }
  await devtools.send('Network.emulateNetworkConditions', line)
  await screen.goto(`${address}#${home}`)
  const first = await screen.waitForFunction(() => window.drawn, undefined, { timeout: 60_000 })
  const homeDrawn = await first.jsonValue()
  await screen.waitForTimeout(6000)
  const tapped = await screen.evaluate((link) => {
    window.drawn = undefined
    location.hash = link
    return performance.now()
  }, product)
  const drawn = await screen.waitForFunction(() => window.drawn, undefined, { timeout: 60_000 })
  const productDrawn = (await drawn.jsonValue()) - tapped
  await context.close()
  return { homeDrawn, productDrawn }
}

/** The same answer and the same elements without any library. */
async function barePage() {
  const { context, screen } = await visitor()
  const asked = screen.waitForRequest((request) => request.url().includes('ApiIndex/index'))
  await screen.goto(`${address}#${home}`)
  await untilDrawn(screen)
  // The whole page, not just what is drawn first.
  await screen.waitForTimeout(500)
  const url = (await asked).url()
  const markup = await screen.evaluate(() => document.getElementById('app').outerHTML)
  const styles = await screen.evaluate(() =>
    [...document.styleSheets].flatMap((sheet) => [...sheet.cssRules].map((rule) => rule.cssText)).join('\n'),
  )
  await context.close()
  const write = `fetch(${JSON.stringify(url)}).then((answer) => answer.json()).then(() => {
    document.body.innerHTML = ${JSON.stringify(markup).replaceAll('</', '<\\/')}
  })`
  return `<!doctype html><meta name="viewport" content="width=device-width"><style>${styles}</style><body><script>${write}</script>`
}

async function firstContent() {
  const body = await barePage()
  const times = { app: [], bare: [] }
  for (let round = 0; round < rounds; round++) {
    for (const kind of ['bare', 'app']) {
      const { context, screen } = await visitor({ slowed: 4 })
      if (kind === 'bare') {
        await screen.route(address, (route) =>
          route.fulfill({ body, contentType: 'text/html; charset=utf-8' }),
        )
      }
      await screen.goto(`${address}#${home}`, { waitUntil: 'commit' })
      times[kind].push(await untilDrawn(screen))
      await context.close()
    }
  }
  return { app: median(times.app), bare: median(times.bare) }
}

/** From the answer's arrival until the page is drawn, its code being loaded. */
async function openPage() {
  const { context, screen } = await visitor()
  await screen.goto(`${address}#${product}`)
  await untilDrawn(screen)
  const times = []
  for (let id = 2; id < 2 + rounds; id++) {
    const time = screen.evaluate(
      (link) =>
        new Promise((resolve) => {
          setTimeout(() => resolve(NaN), 5000)
          const answered = new PerformanceObserver((list) => {
            const answer = list.getEntries().find(({ name }) => name.includes('ApiShop/product'))
            if (!answer) return
            answered.disconnect()
            const wait = () =>
              window.drawn ? resolve(window.drawn - answer.responseEnd) : setTimeout(wait, 1)
            wait()
          })
          answered.observe({ type: 'resource' })
          window.drawn = undefined
          location.hash = link
        }),
      `/pages/shop/product?id=${id}`,
    )
    times.push(await time)
    await screen.waitForTimeout(300)
  }
  await context.close()
  return median(times)
}

/** Swipes through 2,000 goods on a slow phone: what a frame takes, in the middle and at the worst. */
async function longList() {
  const { context, screen, devtools } = await visitor({ slowed: 4 })
  await screen.route(/ApiShop\/getprolist/, async (route) => {
    const answer = await (await route.fetch()).json()
    const rows = Array.from({ length: 2000 }, (_, id) => ({ ...answer.data[id % answer.data.length], id }))
    await route.fulfill({ json: { ...answer, data: rows } })
  })
  await screen.goto(`${address}#/pages/shop/prolist`)
  await untilDrawn(screen)
  await screen.waitForTimeout(1500)
  await screen.evaluate(() => {
    window.frameTimes = []
    let last = performance.now()
    const note = (now) => {
      window.frameTimes.push(now - last)
      last = now
      requestAnimationFrame(note)
    }
    requestAnimationFrame(note)
  })
  const swipe = { x: 187, y: 600, yDistance: -6000, speed: 3000, gestureSourceType: 'touch' }
  for (let time = 0; time < 3; time++) await devtools.send('Input.synthesizeScrollGesture', swipe)
  const frames = (await screen.evaluate(() => window.frameTimes)).toSorted((a, b) => a - b)
  await context.close()
  return { middle: median(frames), late: frames[Math.floor(frames.length * 0.95)], worst: frames.at(-1) }
}

/** Opens ten pages and goes back to one: what stays in memory. */
async function memory() {
  const { context, screen, devtools } = await visitor()
  const used = async () => {
    await devtools.send('HeapProfiler.collectGarbage')
    return (await devtools.send('Runtime.getHeapUsage')).usedSize / 1e6
  }
  const tour = async () => {
    for (let id = 1; id < 10; id++) {
      await screen.evaluate((link) => (location.hash = link), `/pages/shop/product?id=${id}`)
      await screen.waitForTimeout(150)
    }
    const most = await used()
    await screen.evaluate(() => history.go(-9))
    await screen.waitForTimeout(800)
    return most
  }
  await screen.goto(`${address}#${home}`)
  await untilDrawn(screen)
  await tour()
  const before = await used()
  const most = await tour()
  const after = await used()
  await context.close()
  return { before, most, after }
}

console.log(
  `Scripts and styles until the home page is drawn: ${((await weight()) / 1000).toFixed(1)} KB (at most 80)`,
)
const { app, bare } = await firstContent()
console.log(
  `First content on a slow phone: ${ms(app)}, a bare page ${ms(bare)}: ${(app / bare).toFixed(2)} times (at most 1.2)`,
)
console.log(`A page whose code is loaded is drawn ${ms(await openPage())} after its answer (at most 100)`)
const slow = await slowLine()
console.log(
  `On a slow line the home page is drawn in ${ms(slow.homeDrawn)}, the first product ${ms(slow.productDrawn)} after the tap (at most 2500)`,
)
const list = await longList()
console.log(
  `A frame while swiping through 2,000 goods on a slow phone: ${ms(list.middle)}, 95 % within ${ms(list.late)}, the longest ${ms(list.worst)}`,
)
const heap = await memory()
console.log(
  `Memory with one page ${heap.before.toFixed(1)} MB, with ten ${heap.most.toFixed(1)}, back at one ${heap.after.toFixed(1)}`,
)
await browser.close()
await server.close()
