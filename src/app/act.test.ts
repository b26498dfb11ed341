/*
 * Tries out how a page's act sends an action to the server: when it waits, sends again, holds
 * back, or tells that an answer got lost. The HTTP exchange and the dialog controls are mocks,
 * while the page stack and the navigation are the real ones. Before each test the cart is opened
 * afresh and the server answers {"status":1}. A test queues other answers, which are used up in
 * the order of the requests, loads included, and then reads from sent() which endpoints were
 * asked.
 */
import { nextTick } from 'vue'
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { exchange } from '@/phone/http'
import { showToast } from './dialog-controls'
import { globalData } from './global-data'
import { goback, openPage } from './navigation'
import { topPage } from './page-stack'

vi.mock('@/phone/http', () => ({ exchange: vi.fn() }))
/**
 * Calls of vi.mock are moved to the top of the module, so what a factory uses directly has to be
 * hoisted along with them.
 */
const tell = vi.hoisted(() => vi.fn())
vi.mock('./dialog-controls', () => ({
  showToast: vi.fn(),
  showLoadingToast: vi.fn(),
  closeToast: vi.fn(),
  tell,
}))

const server = vi.mocked(exchange)
const sent = () => server.mock.calls.map(([, address]) => new URL(address).searchParams.get('s'))
/**
 * The promise of act may resolve while the page still holds other actions back, so a test that
 * goes on to the next action waits for this first.
 */
const settled = () => vi.waitFor(() => expect(topPage()!.acting).toBe(false))

beforeEach(() => {
  server.mockReset().mockResolvedValue('{"status":1}')
  tell.mockClear()
  Object.assign(globalData, { baseurl: 'https://shop.test/?s=/', isinit: true })
  openPage('/pages/shop/cart', 'reLaunch')
})

// A test that fails halfway would otherwise leave its false clock to the next one.
afterEach(() => void vi.useRealTimers())

/** Acts, and lets seconds pass at once. */
async function later<T>(act: () => Promise<T>, seconds = 11): Promise<T> {
  // The clock is replaced before the action starts, so that the timers it sets are the ones moved
  // on. Eleven seconds are enough for a lost answer to be told, and nine are not, as the tests
  // below show.
  vi.useFakeTimers({ toFake: ['Date', 'setTimeout'] })
  const acting = act()
  await vi.advanceTimersByTimeAsync(seconds * 1000)
  return acting.finally(() => vi.useRealTimers())
}

it('tells that an answer got lost once the server must be done, and sends nothing before the page has loaded anew', async () => {
  const page = topPage()!
  const dialog = vi.fn()
  page.addLayer(dialog)
  // The action's answer and the load after it get lost.
  server.mockRejectedValueOnce(new TypeError()).mockRejectedValueOnce(new TypeError())
  const asked = later(() => {
    setTimeout(() => expect(tell).not.toHaveBeenCalled(), 9000)
    return page.act('ApiOrder/refund', {})
  })
  expect(await asked).toBeUndefined()
  expect(tell).toHaveBeenCalledOnce()
  expect(dialog).toHaveBeenCalledOnce()
  await settled()
  await page.act('ApiOrder/refund', {})
  await settled()
  // The first refund and the load after it get lost. The second act therefore sends the load again
  // and no refund, and as this load succeeds, the third act may send its refund.
  expect(sent()).toEqual(['/ApiOrder/refund', '/ApiIndex/linked', '/ApiIndex/linked'])
  await page.act('ApiOrder/refund', {})
  expect(sent().at(-1)).toBe('/ApiOrder/refund')
})

it('knows that nothing has left a phone without a network', async () => {
  const line = vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(false)
  server.mockRejectedValue(new TypeError())
  await topPage()!.act('ApiOrder/refund', {})
  await settled()
  // Back on the network the same error leaves open whether the server has acted, so this time the
  // member is told.
  line.mockRestore()
  expect(tell).not.toHaveBeenCalled()
  await later(() => topPage()!.act('ApiOrder/refund', {}))
  expect(tell).toHaveBeenCalledOnce()
})

it('goes on once its page is in front again, and takes no other action before', async () => {
  const page = topPage()!
  const then = vi.fn()
  const done = page.act('ApiOrder/refund', {}, { quiet: true, then })
  openPage('/pages/shop/product?id=1')
  await done
  // Gives what is still waiting a chance to run, so that a then called too early would be noticed.
  await new Promise((resolve) => setTimeout(resolve))
  await page.act('ApiOrder/refund', {})
  expect(then).not.toHaveBeenCalled()
  goback()
  await vi.waitFor(() => expect(then).toHaveBeenCalledOnce())
  expect(sent()).toEqual(['/ApiOrder/refund'])
})

it('goes on where a lost answer is found out, and tells who has left the page by then', async () => {
  const found = { status: 1, msg: '申请已提交' }
  const said = () => JSON.stringify(vi.mocked(showToast).mock.calls)
  const loseAnswer = () => {
    // An answer without a status counts as lost, just like a failed request. The function given as
    // lost then finds out what became of the action, and its result is handed to the caller as the
    // answer.
    server.mockResolvedValueOnce('{}')
    return topPage()!.act('ApiOrder/refund', {}, { quiet: true, lost: async () => found })
  }
  expect(await loseAnswer()).toBe(found)
  await settled()
  expect(said()).not.toContain(found.msg)
  const second = loseAnswer()
  // With its page gone the action can't go on there, so the message it found has to appear as a
  // toast instead.
  openPage('/pages/shop/product?id=1', 'redirect')
  await second
  await vi.waitFor(() => expect(said()).toContain(found.msg))
  expect(tell).not.toHaveBeenCalled()
})

it('sends what does no harm once more, and then lets it be tapped again at once', async () => {
  const like = () => topPage()!.act('ApiShop/addfavorite', {}, { lost: 'again' })
  server.mockRejectedValueOnce(new TypeError())
  expect(await later(like)).toEqual({ status: 1 })
  await settled()
  server.mockRejectedValueOnce(new TypeError()).mockRejectedValueOnce(new TypeError())
  expect(await later(like)).toBeUndefined()
  await settled()
  await like()
  const [once, load] = ['/ApiShop/addfavorite', '/ApiIndex/linked']
  // The first like takes two requests, as the repeat succeeds. The second loses both of its
  // requests and is followed by a load. The last one is sent once, without another load before it.
  expect(sent()).toEqual([once, once, once, once, load, once])
  expect(tell).not.toHaveBeenCalled()
})

it('holds a second tap on the same back, and lets anything else wait its turn', async () => {
  const page = topPage()!
  let answer = (_text: string) => {}
  server.mockImplementationOnce(() => new Promise((resolve) => (answer = resolve)))
  const like = page.act('ApiArticle/zan', { id: 1 }, { quiet: true })
  const again = page.act('ApiArticle/zan', { id: 1 }, { quiet: true })
  const comment = page.act('ApiArticle/pinglun', { id: 1 }, { quiet: true })
  await vi.waitFor(() => expect(sent()).toEqual(['/ApiArticle/zan']))
  answer('{"status":1}')
  // The second tap has the same endpoint and data as the action under way, so it gets undefined
  // and is not sent. The comment is another action: it goes out after the first answer has come.
  expect(await Promise.all([like, again, comment])).toEqual([{ status: 1 }, undefined, { status: 1 }])
  expect(sent()).toEqual(['/ApiArticle/zan', '/ApiArticle/pinglun'])
})

it('sends nothing that stands on what the member has not seen', async () => {
  const page = topPage()!
  const shown = document.createElement('main')
  shown.innerHTML = '合计 <b>56.00</b> 已售 <i>1</i> <button role="switch" aria-checked="true"></button>'
  const [total, visits, open] = shown.children
  const sheet = vi.fn()
  let change = () => {}
  // Stands for a load that brings something new: once the answer is there, change alters what the
  // page shows.
  page.onLoad(async () => {
    await page.loaded()
    change()
  })
  await settled()
  page.scroller = shown
  async function refund(anew: true | (() => unknown)) {
    await settled()
    return page.act('ApiOrder/refund', {}, { anew, quiet: true })
  }
  const done = { status: 1 }

  // With true, a change anywhere in the shown content stops the action; with a function, a change
  // in its result does. So the visits going from 1 to 11 stop the first kind, while the next
  // refund, which watches the total alone, passes although they change again. The switch counts by
  // its state: turning it to false stops the refund, and setting false once more changes nothing,
  // so the last one is sent.
  expect(await refund(true)).toEqual(done)
  page.addLayer(sheet)
  change = () => (visits.textContent += '1')
  expect(await refund(true)).toBeUndefined()
  expect(sheet).toHaveBeenCalledOnce()
  expect(await refund(() => total.textContent)).toEqual(done)
  change = () => (total.textContent += '0')
  expect(await refund(() => total.textContent)).toBeUndefined()
  change = () => open.setAttribute('aria-checked', 'false')
  expect(await refund(true)).toBeUndefined()
  expect(await refund(true)).toEqual(done)
})

it('a refused second time may mean that the first, whose answer got lost, was done: the page tells', async () => {
  const page = topPage()!
  const cancel = () => page.act('ApiExpress/cancel', {}, { lost: 'again' })
  const refusedAtLast = () =>
    server.mockRejectedValueOnce(new TypeError()).mockResolvedValueOnce('{"status":0,"msg":"不能取消"}')
  const said = () => vi.mocked(showToast).mock.lastCall?.[0]
  page.scroller = document.createElement('main')
  refusedAtLast()
  await later(cancel)
  await vi.waitFor(() => expect(said()).toMatchObject({ message: '不能取消' }))
  // From here on a load changes the page, a sign that the first request was carried out after all.
  // The refusal of the repeat would mislead, so the member reads that the content was updated
  // instead.
  page.onLoad(async () => {
    await page.loaded()
    page.scroller!.textContent += '已取消'
  })
  await settled()
  refusedAtLast()
  await later(cancel)
  await vi.waitFor(() => expect(said()).toMatchObject({ message: '内容已更新' }))
})

it('tells after a reload that the last one may have been done, and leads to where that is seen', async () => {
  // This answer never comes, so the withdrawal is still open when the cart is launched anew.
  server.mockReturnValueOnce(new Promise(() => {}))
  void topPage()!.act('ApiMy/withdraw', {}, { records: '/pagesExt/money/moneylog' })
  await vi.waitFor(() => expect(sent()).toEqual(['/ApiMy/withdraw']))
  openPage('/pages/shop/cart', 'reLaunch')
  vi.useFakeTimers({ toFake: ['Date', 'setTimeout'] })
  // This call names no records: the path opened in the end was given with the first withdrawal and
  // has outlasted its page.
  const next = topPage()!.act('ApiMy/withdraw', {})
  await vi.advanceTimersByTimeAsync(9000)
  expect(tell).not.toHaveBeenCalled()
  await vi.advanceTimersByTimeAsync(2000)
  await next
  vi.useRealTimers()
  expect(tell).toHaveBeenCalledOnce()
  expect(topPage()!.path).toBe('pagesExt/money/moneylog')
  expect(sent().filter((endpoint) => endpoint === '/ApiMy/withdraw')).toHaveLength(1)
})

it('sends nothing that stands on a load before that has come', async () => {
  const page = topPage()!
  let late = (_text: string) => {}
  server.mockImplementationOnce(() => new Promise((resolve) => (late = resolve)))
  void page.getdata()
  const acting = page.act('ApiOrder/refund', {}, { quiet: true })
  // Leaves the action a moment in which it could wrongly send its request ahead of the load.
  await nextTick()
  expect(sent()).toEqual(['/ApiIndex/linked'])
  late('{"status":1}')
  await acting
  expect(sent()).toEqual(['/ApiIndex/linked', '/ApiOrder/refund'])
})
