// Draws pages of the running app as pictures at phone size.
import { mkdirSync } from 'node:fs'
import { parseArgs } from 'node:util'
import { createServer } from 'vite'
import { launchChromium } from './chromium.mjs'
import { lookOver, noteListeners } from './look-over.mjs'

/**
 * The tokens keep the options in the order in which they were typed. In values, taps and typed
 * texts lie in two separate lists, which can't tell whose turn comes first.
 */
const { values, positionals, tokens } = parseArgs({
  allowPositionals: true,
  tokens: true,
  options: {
    size: { type: 'string', default: '375x812' },
    member: { type: 'boolean', default: false },
    staff: { type: 'string' },
    tel: { type: 'string', default: '13800000001' },
    full: { type: 'boolean', default: false },
    check: { type: 'boolean', default: false },
    text: { type: 'string', default: '1' },
    ask: { type: 'string', multiple: true, default: [] },
    answer: { type: 'string', multiple: true, default: [] },
    lost: { type: 'string', multiple: true, default: [] },
    tap: { type: 'string', multiple: true },
    type: { type: 'string', multiple: true },
    scroll: { type: 'string', default: '0' },
    out: { type: 'string', default: '.cache/shots' },
    at: { type: 'string' },
    address: { type: 'string' },
  },
})

if (!positionals.length) {
  console.log(`npm run shot -- "/pages/shop/product?id=1" [more pages]
  --size 375x812   size in screen pixels
  --member         as a logged-in member (--tel 13800000001 for another one)
  --staff admin    as somebody at work in the back office
  --ask 'ApiCoupon/getcoupon {"id":1}'   asks the platform first, in the member's name
  --answer 'ApiShop/cart {"status":0}'   what an endpoint answers in place of the platform
  --lost ApiShop/cart                    no answer comes
  --tap 文字        taps what carries the text first; may be given several times
  --type '姓名=周小舟'   fills in the field with this placeholder or label; taken in turn with the taps
  --at 30.25,120.16  where the phone is; else it doesn't tell
  --scroll 600     scrolls the page down first
  --full           the whole page, not only what the screen shows
  --text 1.3       with the system's text enlarged
  --check          tells what is hard to tap, to read or to hear
  --address URL    of a server that runs already (npm start); else one is started`)
  process.exit(1)
}

/**
 * Port 0 lets the system choose a free one, so a server that runs already isn't in the way. The
 * address is known only after listen, from resolvedUrls.
 */
const server = values.address
  ? undefined
  : await (await createServer({ logLevel: 'error', server: { port: 0 } })).listen()
const address = values.address ?? server.resolvedUrls.local[0]
const browser = await launchChromium()
const [width, height] = values.size.split('x').map(Number)
const phone = {
  viewport: { width, height },
  deviceScaleFactor: 2,
  isMobile: true,
  hasTouch: true,
  locale: 'zh-CN',
}
const context = await browser.newContext(phone)

if (values.at) {
  const [latitude, longitude] = values.at.split(',').map(Number)
  await context.grantPermissions(['geolocation'])
  await context.setGeolocation({ latitude, longitude })
}

// The logins come before any page opens, and the init script stores the session ahead of a page's
// own scripts, so that it starts logged in. Staff log in within the member's session, which is why
// --staff alone fetches one too. What --ask names is sent in here, so without --member or --staff
// nothing is asked.
if (values.member || values.staff) {
  const { session_id } = await ask('ApiIndex/loginsub', { tel: values.tel, pwd: 'demo' })
  await context.addInitScript((id) => (localStorage.session_id = JSON.stringify(id)), session_id)
  if (values.staff) await ask('ApiAdminIndex/login', { un: values.staff, pwd: 'demo' }, session_id)
  for (const question of values.ask) await ask(...parts(question), session_id)
}
for (const faked of values.answer) {
  const [endpoint, json] = parts(faked)
  await context.route(isFor(endpoint), (route) => route.fulfill({ json }))
}
// Of several routes that fit, the one added last goes first: an endpoint given to both --answer
// and --lost gets no answer.
for (const endpoint of values.lost) await context.route(isFor(endpoint), (route) => route.abort())

if (values.check) await context.addInitScript(noteListeners)

mkdirSync(values.out, { recursive: true })
for (const link of positionals) {
  const screen = await context.newPage()
  screen.on('pageerror', (error) => console.log(`${link}: ${error}`))
  await screen.goto(`${address}#${link}`)
  await settled(screen)
  // Each link gets the same taps and texts, with a wait after each step, as the next may need what
  // it opened. '姓名=周小舟' splits into the name, the text and an empty rest that type() ignores. Just
  // the first = divides, so a text may hold more of them.
  for (const { name, value } of tokens) {
    if (name === 'tap') await tap(screen, value)
    else if (name === 'type') await type(screen, ...value.split(/=(.*)/s))
    else continue
    await settled(screen)
  }
  const pane = screen.locator('.page:not(.covered) .scroller')
  await pane.evaluate((element, top) => element.scrollTo(0, top), Number(values.scroll))
  if (values.text !== '1') await screen.evaluate(enlargeText, Number(values.text))
  // The page scrolls inside its pane, so the viewport has to grow by what the pane hides: 2000 of
  // content in a pane of 700 on a screen of 812 makes 2112. This is measured after the letters
  // have grown, as they can make the content longer.
  if (values.full) {
    const all = await pane.evaluate((element) => element.scrollHeight + innerHeight - element.clientHeight)
    await screen.setViewportSize({ width, height: Math.max(height, all) })
  }
  await screen.waitForTimeout(300)
  // '/pages/shop/product?id=1' with a tap on 全部 becomes pages-shop-product-id-1-全部.png. Size and
  // typed texts don't go into the name, so runs that differ in nothing else write over each
  // other's pictures.
  const name = [link, ...(values.tap ?? [])].join('-').replace(/[^\p{L}\d_]+/gu, '-')
  const file = `${values.out}/${name.replace(/^-|-$/g, '')}.png`
  await screen.screenshot({ path: file })
  console.log(file)
  if (values.check) {
    const faults = await screen.evaluate(lookOver)
    console.log(faults.map((fault) => `  ${fault}`).join('\n') || '  nothing to complain of')
  }
  await screen.close()
}
await browser.close()
await server?.close()

async function ask(endpoint, data, session = '') {
  const url = `${address}?s=/${endpoint}&aid=1&platform=app&session_id=${session}&pid=0`
  return (await context.request.post(url, { data })).json()
}

/** 'ApiShop/cart {"status":0}' */
function parts(text) {
  const [endpoint] = text.split(' ')
  return [endpoint, JSON.parse(text.slice(endpoint.length).trim() || '{}')]
}

/**
 * The & marks the end of the name, so that ApiShop/cart doesn't also catch ApiShop/cartlist.
 */
function isFor(endpoint) {
  return (url) => url.search.includes(`s=/${endpoint}&`)
}

/** What lies over the page, when something does. */
async function front(screen) {
  const over = screen.locator('.van-popup:not(.van-toast)').filter({ visible: true })
  return (await over.count()) ? over.last() : screen.locator('.page:not(.covered)')
}

async function tap(screen, text) {
  const found = (await front(screen)).getByText(text, { exact: true }).first()
  await found.tap({ timeout: 5000 }).catch(() => giveUp(`Nothing to tap says "${text}"`))
}

async function type(screen, name, text = '') {
  const place = await front(screen)
  const found = place.getByPlaceholder(name).or(place.getByLabel(name)).first()
  await found.fill(text, { timeout: 5000 }).catch(() => giveUp(`No field is named "${name}"`))
}

function giveUp(fault) {
  console.log(fault)
  process.exit(1)
}

/** As Android does: letters grow, and the places that are measured in them don't. */
function enlargeText(factor) {
  // All sizes are read before the first one is changed. Otherwise a child that inherits its size
  // would grow twice: at 1.3 from 16px to 20.8px with its parent, and then to 27.04px. A line
  // height of "normal" gives NaN and is left alone.
  const all = [...document.querySelectorAll('#app *')].map((element) => {
    const { fontSize, lineHeight } = getComputedStyle(element)
    return [element, parseFloat(fontSize), parseFloat(lineHeight)]
  })
  for (const [{ style }, size, line] of all) {
    style.fontSize = `${size * factor}px`
    if (line) style.lineHeight = `${line * factor}px`
  }
}

/**
 * The first wait is over at once when #launch is gone already, so this serves after a tap as well
 * as after opening a page.
 */
async function settled(screen) {
  await screen.locator('#launch').waitFor({ state: 'detached' })
  await screen.waitForLoadState('networkidle')
  await screen.waitForTimeout(300)
}
