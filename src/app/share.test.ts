/*
 * Checks how a shared page gets its words and link from the operator's list, and how the sharing
 * member gets into the address. Both tests write into `globalData`, which the functions read at
 * each call.
 */
import { expect, it } from 'vitest'
import { globalData } from './global-data'
import { pageForTest } from './draw-for-test'
import { inOwnWords, sharepath } from './share'

const path = '/pages/shop/product'
const content = { title: '杯', summary: '', picture: '', link: 'https://shop/h5/1.html#/own' }

// A missing or empty link keeps the content's own, without a pid. A path becomes a web link first,
// and member 0 adds no pid.
it.each([
  [undefined, 7, content.link],
  ['', 7, content.link],
  ['/pages/shop/prolist?cid=2', 7, 'https://shop/h5/1.html#/pages/shop/prolist?cid=2&pid=7'],
  ['/pages/shop/prolist?cid=2', 0, 'https://shop/h5/1.html#/pages/shop/prolist?cid=2'],
  ['https://news/cup', 7, 'https://news/cup?pid=7'],
])('a page with the operator’s link %s, shared by member %i, leads to %s', (url, mid, link) => {
  const own = { indexurl: `${path}?id=3`, title: '好杯', desc: '看看', pic: 'a.png', url }
  // Two entries match the places, and the later one wins: 好杯, not 旧.
  const initdata = {
    sharelist: [{ indexurl: path, title: '旧' }, own, { indexurl: '/other', title: '别的' }],
  }
  Object.assign(globalData, { pre_url: 'https://shop', aid: 1, mid, initdata })
  expect(inOwnWords(content, [path, `${path}?id=3`])).toEqual({
    title: '好杯',
    summary: '看看',
    picture: 'a.png',
    link,
  })
  expect(inOwnWords(content, ['/no'])).toBe(content)
})

it('sends a page on in the name of who shares it', async () => {
  // The old pid 9 gives way to member 7. The day has hyphens, which part the pairs of a scene, so
  // it stands beside it.
  const opt = { id: '5', day: '2026-12-24', pid: '9', scene: 'id_5-pid_9' }
  Object.assign(globalData, { pre_url: 'https://shop', aid: 1, mid: 7, initdata: {} })
  expect(sharepath({ ...pageForTest(), path: 'pages/shop/product', opt })).toMatch(
    /^\/pages\/shop\/product\?scene=id_5-pid_7&t=\d+&day=2026-12-24$/,
  )
})
