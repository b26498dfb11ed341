// Draws the app's pictures: pictures/img/share.svg becomes public/static/img/share.png, of the size that the
// drawing names. `npm run pictures -- share` draws only what is named so.
import { mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs'
import { dirname } from 'node:path'
import UPNG from 'upng-js'
import { launchChromium } from './chromium.mjs'

const only = process.argv.slice(2)
const drawings = readdirSync('pictures', { recursive: true })
  .filter((file) => file.endsWith('.svg'))
  .filter((file) => !only.length || only.some((name) => file.includes(name)))

const browser = await launchChromium()
const sheet = await browser.newPage()
for (const file of drawings) {
  const drawing = readFileSync(`pictures/${file}`, 'utf8')
  await sheet.setContent(`<body style="margin: 0">${drawing}`)
  const shot = UPNG.decode(await sheet.locator('svg').screenshot({ omitBackground: true }))
  // Flat drawings get along with few colours, and each of them costs bytes.
  const colours = drawing.includes('Gradient') ? 256 : shot.width > 200 ? 64 : 16
  const picture = UPNG.encode(UPNG.toRGBA8(shot), shot.width, shot.height, colours)
  const path = `public/static/${file.replace(/svg$/, 'png')}`
  mkdirSync(dirname(path), { recursive: true })
  writeFileSync(path, Buffer.from(picture))
  console.log(`${path}: ${picture.byteLength} bytes`)
}
await browser.close()
