// How fast the app is: each figure against its limit. Builds the app, serves it with the demo platform and looks as a
// phone would. A slow phone is four times slower than this machine; a slow line takes 400 ms there and back and carries
// 400 kbit/s.
import { swipe, talk } from './bench/long-lists.mjs'
import { afterAnswer, asksOfShortList, firstTaps, memory, signOfRegions } from './bench/pages.mjs'
import { close } from './bench/shop.mjs'
import { firstContent, startAt, weight } from './bench/starts.mjs'

let missed = 0
function tell(what, value, most, unit = 'ms', more = '') {
  const text = (number) => Number(number.toFixed(unit === 'ms' ? 0 : 2))
  const isHeld = value <= most
  if (!isHeld) missed++
  console.log(`${isHeld ? '✓' : '✗'} ${what}: ${text(value)} ${unit} (at most ${text(most)})${more}`)
}

tell('Scripts and styles until the home page is drawn', await weight(), 80, 'KB')
const { app, bare } = await firstContent()
tell(
  'First content of the home page on a slow phone',
  app / bare,
  // On a quiet machine it is 1.31 to 1.37.
  1.45,
  'times a bare page with the same elements',
  `: ${Math.round(app)} ms, ${Math.round(bare)} ms`,
)
tell('A page whose code is loaded, after its answer', await afterAnswer(), 100)

tell('On a slow line, first start: the home page', await startAt('/pages/index/index'), 4000)
tell('… a shared product', await startAt('/pages/shop/product?id=1'), 4500)
tell('… the menu of a table', await startAt('/restaurant/shop/index?tableId=2'), 4500)
tell('… an article', await startAt('/pagesExt/article/detail?id=1'), 4500)
tell('… the login', await startAt('/pages/index/login'), 5000)
const taps = await firstTaps()
tell('… the first product that is tapped', taps.first, 2500)
tell('… one that is tapped while the home page loads', taps.hurried / taps.calm, 1.2, 'times another')
tell('… a sign that the regions are on their way', await signOfRegions(), 100)

tell('A list of few rows asks for them', await asksOfShortList(), 1, 'times')
const { way, middle, late } = await swipe()
const frames = `, half of them within ${Math.round(middle)} ms, over ${Math.round(way)} px`
tell('2,000 goods on a slow phone, 95 % of the frames of a swipe', way ? late : NaN, 50, 'ms', frames)
const { letter, older } = await talk(3000)
tell('A talk of 3,000 messages on a slow phone, a typed letter', letter, 50)
tell('… older messages', older, 200)

const { before, most, after } = await memory()
tell('Memory with ten pages', most, 15, 'MB')
tell('… and what stays of it', after - before, 1, 'MB')

await close()
console.log(missed ? `${missed} above their limit` : 'All within their limits')
process.exitCode = missed ? 1 : 0
