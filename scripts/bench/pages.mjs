import { median, visit } from './shop.mjs'

const home = '/pages/index/index'
const product = (id) => `/pages/shop/product?id=${id}`

/** From the answer's arrival until the page is painted, its code being loaded. */
export async function afterAnswer() {
  const { context, screen, start, open } = await visit()
  await start(product(1))
  const times = []
  for (let id = 2; id < 11; id++) {
    const answered = screen.waitForResponse((response) => response.url().includes('ApiShop/product'))
    const from = await screen.evaluate(() => performance.now())
    const painted = await open(product(id))
    await (await answered).finished()
    const arrival = await screen.evaluate(
      () =>
        performance.getEntriesByType('resource').findLast(({ name }) => name.includes('ApiShop/product'))
          .responseEnd,
    )
    times.push(from + painted - arrival)
    await screen.waitForTimeout(300)
  }
  await context.close()
  return median(times)
}

/**
 * On a slow line: how long a first product takes that is tapped once the home page has been looked at for a while, and
 * others that are tapped then or while the home page loads again.
 */
export async function firstTaps() {
  const { context, screen, start, open } = await visit({ slowLine: true })
  await start(home)
  await screen.waitForTimeout(8000)
  const first = await open(product(1))
  const [calm, hurried] = [[], []]
  for (let id = 2; id < 11; id += 2) {
    calm.push(await open(product(id)))
    await screen.evaluate(() => history.back())
    await screen.waitForTimeout(300)
    await screen.evaluate(() => history.back())
    await screen.waitForFunction(() => document.querySelectorAll('.page').length === 1)
    hurried.push(await open(product(id + 1)))
  }
  await context.close()
  return { first, calm: median(calm), hurried: median(hurried) }
}

/** On a slow line: from a tap that has to fetch the list of regions until something is seen of it. */
export async function signOfRegions() {
  const { context, screen, start } = await visit({ slowLine: true, slowed: 4, member: true })
  await start('/pagesB/address/addressadd')
  const time = await screen.evaluate(
    () =>
      new Promise((seen) => {
        const field = [...document.querySelectorAll('.picker-line')].find((line) =>
          /省市区/.test(line.textContent),
        )
        const tapped = performance.now()
        field.click()
        const look = () => {
          if (document.querySelector('.pop-up')?.checkVisibility()) seen(performance.now() - tapped)
          else if (performance.now() - tapped > 10_000) seen(NaN)
          else window.afterFrame(look)
        }
        window.afterFrame(look)
      }),
  )
  await context.close()
  return time
}

/** How often a list of few rows asks for them. */
export async function asksOfShortList() {
  const { context, screen, start } = await visit({ member: true })
  let asked = 0
  screen.on('request', (request) => (asked += request.url().includes('ApiMy/favorite')))
  await start('/pagesExt/my/favorite')
  await screen.waitForTimeout(1000)
  await context.close()
  return asked
}

/** Opens ten pages and goes back to one: the megabytes that stay in memory. */
export async function memory() {
  const { context, screen, devtools, start, open } = await visit()
  const used = async () => {
    await devtools.send('HeapProfiler.collectGarbage')
    return (await devtools.send('Runtime.getHeapUsage')).usedSize / 1e6
  }
  const tour = async () => {
    for (let id = 1; id < 10; id++) await open(product(id))
    const most = await used()
    await screen.evaluate(() => history.go(-9))
    await screen.waitForTimeout(800)
    return most
  }
  await start(home)
  await tour()
  const before = await used()
  const most = await tour()
  const after = await used()
  await context.close()
  return { before, most, after }
}
