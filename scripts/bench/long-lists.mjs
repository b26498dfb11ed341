import { median, visit } from './shop.mjs'

/** Swipes through 2,000 goods on a slow phone: how far it came, and what a frame took. */
export async function swipe() {
  const { context, screen, devtools, start } = await visit({ slowed: 4 })
  await screen.route(/ApiShop\/getprolist/, async (route) => {
    const answer = await (await route.fetch()).json()
    const rows = Array.from({ length: 2000 }, (_, id) => ({ ...answer.data[id % answer.data.length], id }))
    await route.fulfill({ json: { ...answer, data: rows } })
  })
  await start('/pages/shop/prolist')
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
  // Touches that are played by the browser move nothing in one without a window; a wheel does.
  const gesture = { x: 187, y: 600, yDistance: -6000, speed: 3000, gestureSourceType: 'mouse' }
  for (let time = 0; time < 3; time++) await devtools.send('Input.synthesizeScrollGesture', gesture)
  const { frames, way } = await screen.evaluate(() => ({
    frames: window.frameTimes.toSorted((a, b) => a - b),
    way: document.querySelector('.page:not(.covered) .scroller').scrollTop,
  }))
  await context.close()
  return { way, middle: median(frames), late: frames[Math.floor(frames.length * 0.95)] }
}

/** In a talk of so many messages, on a slow phone: what a typed letter takes, and older messages. */
export async function talk(length) {
  const { context, screen, start } = await visit({ slowed: 4, member: true })
  let sent = 0
  await screen.route(/ApiKefu\/getmessagelist/, (route) => {
    const count = sent ? 20 : length
    sent += count
    const data = Array.from({ length: count }, (_, place) => {
      const id = 1_000_000 - sent + place
      return {
        id,
        isreply: id % 2,
        msgtype: 'text',
        content: `第 ${id} 条`,
        createtime: 1_700_000_000 + id * 100,
      }
    })
    return route.fulfill({ json: { status: 1, data } })
  })
  await start('/pagesB/kefu/index')
  const field = screen.getByLabel('消息')
  await field.focus()
  await field.evaluate((element) => {
    window.letters = []
    element.addEventListener('beforeinput', () => {
      const typed = performance.now()
      window.afterFrame(() => window.letters.push(performance.now() - typed))
    })
  })
  for (const letter of 'tea and coffee') {
    await screen.keyboard.type(letter)
    await screen.waitForTimeout(100)
  }
  const letters = await screen.evaluate(() => window.letters)
  const older = []
  for (let time = 0; time < 7; time++) older.push(await screen.evaluate(loadOlder))
  await context.close()
  return { letter: median(letters), older: median(older) }
}

/** Scrolls to the oldest message. Answers how long those before it take. */
async function loadOlder() {
  const pane = document.querySelector('.page:not(.covered) .scroller')
  const wait = (ms) => new Promise((end) => setTimeout(end, ms))
  pane.scrollTop = 3000
  await wait(500)
  const frame = () => new Promise((end) => window.afterFrame(end))
  const height = pane.scrollHeight
  const arrived = performance.now()
  pane.scrollTop = 0
  while (pane.scrollHeight === height) await frame()
  return performance.now() - arrived
}
