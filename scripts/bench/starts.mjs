import { address, median, visit } from './shop.mjs'

const home = '/pages/index/index'

/** Scripts and styles in KB until the home page is painted. */
export async function weight() {
  const { context, devtools, start } = await visit()
  const kinds = new Map()
  let bytes = 0
  devtools.on('Network.responseReceived', ({ requestId, type }) => kinds.set(requestId, type))
  devtools.on('Network.loadingFinished', ({ requestId, encodedDataLength }) => {
    if (['Script', 'Stylesheet', 'Document'].includes(kinds.get(requestId))) bytes += encodedDataLength
  })
  await start(home)
  await context.close()
  return bytes / 1000
}

/** How long the first content of the home page takes on a slow phone, and in a page without any library. */
export async function firstContent() {
  const body = await barePage()
  const times = { app: [], bare: [] }
  for (let round = 0; round < 15; round++) {
    for (const kind of ['bare', 'app']) {
      const { context, screen, start } = await visit({ slowed: 4 })
      if (kind === 'bare')
        await screen.route(address, (route) =>
          route.fulfill({ body, contentType: 'text/html; charset=utf-8' }),
        )
      times[kind].push(await start(home))
      await context.close()
    }
  }
  return { app: median(times.app), bare: median(times.bare) }
}

/** Asks the same and draws the elements of the app's first screen, and no more. */
async function barePage() {
  const { context, screen, start } = await visit()
  await screen.addInitScript(() => {
    const frame = window.afterFrame
    window.afterFrame = (step) => {
      window.firstScreen ??= document.getElementById('app').outerHTML
      frame(step)
    }
  })
  const asked = screen.waitForRequest((request) => request.url().includes('ApiIndex/index'))
  await start(home)
  const url = (await asked).url()
  const markup = await screen.evaluate(() => window.firstScreen)
  const styles = await screen.evaluate(() =>
    [...document.styleSheets].flatMap((sheet) => [...sheet.cssRules].map((rule) => rule.cssText)).join('\n'),
  )
  await context.close()
  const write = `fetch(${JSON.stringify(url)}).then((answer) => answer.json()).then(() => {
    document.body.innerHTML = ${JSON.stringify(markup).replaceAll('</', '<\\/')}
  })`
  return `<!doctype html><meta name="viewport" content="width=device-width"><style>${styles}</style><body><script>${write}</script>`
}

/** The first start of the app at a link, on a slow line. */
export async function startAt(link) {
  const times = []
  for (let round = 0; round < 3; round++) {
    const { context, start } = await visit({ slowLine: true })
    times.push(await start(link))
    await context.close()
  }
  return median(times)
}
