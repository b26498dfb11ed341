/*
 * Runs requests through the real request, navigation and page code, with only the network, the
 * socket and the dialogs replaced. Each test queues the server's texts and then looks at what was
 * sent, what the caller got and which pages are open. Queued answers go out in the order of the
 * requests, so a request more or less shifts all that follow. Member, session and stack are shared
 * state and are set back before each test.
 */
import { nextTick } from 'vue'
import { beforeEach, expect, it, vi } from 'vitest'
import { exchange } from '@/phone/http'
import { globalData } from './global-data'
import { obey } from './control-statuses'
import { goback, goto, openPage } from './navigation'
import { stack, topPage } from './page-stack'
import { get, post, report, send, steerBy } from './request'

vi.mock('@/phone/http', () => ({ exchange: vi.fn() }))
vi.mock('@/phone/socket', () => ({ connect: () => ({ send: () => true, close() {} }) }))
/**
 * Mocks are moved above the imports, so what their factory uses must be created just as early.
 */
const tell = vi.hoisted(() => vi.fn())
vi.mock('./dialog-controls', () => ({ showToast: vi.fn(), closeToast: vi.fn(), tell }))

const server = vi.mocked(exchange)
const answers = (...records: object[]) =>
  records.forEach((record) => server.mockResolvedValueOnce(JSON.stringify(record)))
/**
 * The second argument of exchange is the address. As the base ends in ?s=/ the endpoint itself is
 * read as the key s.
 */
const askedAt = (call: number) => new URL(server.mock.calls[call][1]).searchParams

beforeEach(() => {
  steerBy(obey)
  server.mockReset()
  localStorage.clear()
  Object.assign(globalData, { baseurl: 'https://shop.test/?s=/', aid: 5 })
  Object.assign(globalData, { mid: 0, pid: 0, session_id: '', seetype: '', isinit: false, initdata: {} })
  openPage('/pages/index/index', 'reLaunch')
})

it('asks for the initial data until it has them, and keeps the session', async () => {
  answers({ status: 1, _initdata: { session_id: 'abc', mid: 0, name: '小店' } }, { status: 1 })
  await get('ApiIndex/index', { id: 7 })
  await get('ApiIndex/index')
  // Values that are undefined leave no key at all: uid, scene and the like are missing here, while
  // pid 0 and the empty session are sent.
  expect(Object.fromEntries(askedAt(0))).toEqual({
    s: '/ApiIndex/index',
    aid: '5',
    platform: 'app',
    session_id: '',
    pid: '0',
    needinit: '1',
    id: '7',
  })
  expect([askedAt(1).get('needinit'), askedAt(1).get('session_id')]).toEqual([null, 'abc'])
  // Storage holds JSON, hence the quotes within the text.
  expect(localStorage.getItem('session_id')).toBe('"abc"')
})

it('lets no launch value add or replace keys of the query', async () => {
  answers({ status: 1 })
  // Unless it is encoded, the & would end seetype and add a second session_id to the query.
  globalData.seetype = 'circle&session_id=stolen'
  await get('ApiIndex/index')
  expect(askedAt(0).getAll('session_id')).toEqual([''])
})

it('leaves addresses outside of the platform as they are', async () => {
  answers({ status: 1 })
  await post('https://other.test/x', { a: 1 })
  expect(server).toHaveBeenCalledWith('POST', 'https://other.test/x', '{"a":1}', undefined, undefined)
})

it('takes no member from an answer to a question asked before the login', async () => {
  // Holds back one answer: the function is replaced by the real resolve when the request reaches
  // exchange, so calling it before then would do nothing.
  let late = (_text: string) => {}
  server.mockImplementationOnce(() => new Promise((resolve) => (late = resolve)))
  const slow = get('ApiIndex/index')
  answers({ status: 1, mid: 7, session_id: 'member', socket_token: 't' })
  await post('ApiIndex/loginsub')
  // The guest's answer was asked for first and comes last. Taking mid 0 from it would log the
  // member out again.
  late(JSON.stringify({ status: 1, mid: 0, session_id: 'guest' }))
  await slow
  expect([globalData.mid, globalData.session_id]).toEqual([7, 'member'])
})

it('answers nothing for a load that a newer one has replaced', async () => {
  const page = topPage()!
  const seen: unknown[] = []
  page.onLoad(async () => seen.push(await get('ApiIndex/index')))
  let late = (_text: string) => {}
  server.mockImplementationOnce(() => new Promise((resolve) => (late = resolve)))
  const first = page.getdata()
  answers({ status: 1, msg: 'new' })
  await page.getdata()
  late('{"status":1,"msg":"old"}')
  await first
  // The replaced load still ends, but with nothing, so its loader can't draw old data over the
  // new.
  expect(seen).toEqual([{ status: 1, msg: 'new' }, undefined])
  expect(page.loading).toBe(false)
})

it('loads a part that comes later once it is ready', async () => {
  const page = topPage()!
  await page.getdata()
  const seen: boolean[] = []
  let isReady = false
  // The loader is added after the page has loaded and must not run on the spot, where isReady is
  // still false.
  page.onLoad(() => seen.push(isReady))
  isReady = true
  await page.settled()
  expect(seen).toEqual([true])
})

it('settles when the network fails, with nothing left loading', async () => {
  const page = topPage()!
  page.onLoad(() => get('ApiIndex/index'))
  server.mockRejectedValueOnce(new TypeError('Failed to fetch'))
  await page.getdata()
  expect([page.loading, page.refreshing, page.isload]).toEqual([false, false, false])
})

it('follows answers that lead in a ring only a few times', async () => {
  let rounds = 0
  // The loop ends once an answer no longer changes the page in front; that last round is counted
  // too. The bound of 20 ends the test even if the ring were followed forever.
  for (let before; before !== topPage() && rounds < 20; rounds++) {
    before = topPage()
    answers({ status: -3, url: '/pages/shop/cart' })
    await get('ApiShop/cart')
  }
  expect(rounds).toBeLessThan(10)
})

it('brings a login back to where it was needed', async () => {
  openPage('/pages/shop/product?id=3&from=a%2Fb')
  answers({ status: -1, data: { pid: 9 } })
  expect(await get('ApiShop/product')).toBeUndefined()
  // The product page isn't marked as loaded, and the login stands in its place. With isload set,
  // as in the tests below, it stays open under the login.
  expect(stack.map(({ path }) => path)).toEqual(['pages/index/index', 'pages/index/login'])
  expect(decodeURIComponent(topPage()!.opt.frompage)).toBe('/pages/shop/product?id=3&from=a%2Fb')
  expect(globalData.pid).toBe(9)
})

it('goes on after the login with what a guest wanted, and ends it without one', async () => {
  openPage('/pages/shop/product?id=3')
  const page = topPage()!
  page.isload = globalData.isinit = true
  const wanted = { status: 1, msg: 'in the cart' }
  // The page loads anew before it goes on.
  answers({ status: -1 }, { status: 1, mid: 7 }, { status: 1 }, wanted, { status: -1 })

  const adding = send('ApiShop/addcart', { id: 3 })
  await vi.waitFor(() => expect(topPage()!.path).toBe('pages/index/login'))
  await post('ApiIndex/loginsub')
  topPage()!.backTo('/pages/shop/product?id=3')
  expect((await adding).answer).toEqual(wanted)
  // It is the same page object as before the login, not a second one with the same address.
  expect(topPage()).toBe(page)

  const again = send('ApiShop/addcart', { id: 3 })
  await vi.waitFor(() => expect(topPage()!.path).toBe('pages/index/login'))
  goback()
  // Nothing was done and that is certain, so the answer is missing without being lost.
  expect(await again).toEqual({ isLost: false })
})

it('lets an action go on with a login that has opened for what was asked beside it', async () => {
  openPage('/pages/shop/product?id=3')
  topPage()!.isload = globalData.isinit = true
  answers({ status: -1 }, { status: -1 }, { status: 1, mid: 7 })
  const looking = report('ApiShop/cart')
  const adding = send('ApiShop/addcart', { id: 3 })
  await vi.waitFor(() => expect(topPage()!.path).toBe('pages/index/login'))
  await post('ApiIndex/loginsub')
  // This answers every later request alike, as the two waiting ones may be repeated in either
  // order.
  server.mockResolvedValue('{"status":1,"msg":"done"}')
  // Home, product and login: both refusals share one login page.
  expect(stack).toHaveLength(3)
  goback()
  expect(await looking).toMatchObject({ msg: 'done' })
  expect((await adding).answer).toMatchObject({ msg: 'done' })
})

it('does what a guest wanted also where its refusal comes only after a login', async () => {
  let late = (_text: string) => {}
  server.mockImplementationOnce(() => new Promise((resolve) => (late = resolve)))
  const adding = send('ApiShop/addcart', { id: 3 })
  answers({ status: 1, mid: 7 }, { status: 1, msg: 'done' })
  await post('ApiIndex/loginsub')
  // The refusal belongs to the guest's request, but a member is there by now. So the action is
  // sent again and takes the second queued answer, without a login page.
  late('{"status":-1}')
  expect((await adding).answer).toMatchObject({ msg: 'done' })
})

it('asks who has declined a login not once more for what was under way with it', async () => {
  openPage('/pages/shop/product?id=3')
  const page = topPage()!
  page.isload = globalData.isinit = true
  let late = (_text: string) => {}
  server.mockImplementationOnce(() => new Promise((resolve) => (late = resolve)))
  answers({ status: -1 })
  const adding = page.act('ApiShop/addcart', {}, { waiting: false })
  // The action has to reach the server first, or the look would take the held answer and the
  // action the refusal.
  await vi.waitFor(() => expect(server).toHaveBeenCalledOnce())
  const looking = report('ApiShop/cart')
  await vi.waitFor(() => expect(topPage()!.path).toBe('pages/index/login'))
  goback()
  await looking
  // The login was declined while this answer was still under way, so the late refusal ends the
  // action instead of opening the login again.
  late('{"status":-1}')
  expect(await adding).toBeUndefined()
  expect(topPage()).toBe(page)
})

it('does for nobody else what a member wanted whose session had ended', async () => {
  openPage('/pages/shop/product?id=3')
  topPage()!.isload = globalData.isinit = true
  // Another answer has told of the end before.
  answers({ status: 1, mid: 7 }, { status: 1, mid: 0 }, { status: -1 }, { status: 1, mid: 8 })
  await get('ApiShop/product')
  // This answer sets mid from 7 to 0, so the session's end is known before the action is refused.
  // The action still belongs to member 7.
  await get('ApiShop/getproductdetail')
  const adding = send('ApiShop/addcart', { id: 3 })
  await vi.waitFor(() => expect(topPage()!.path).toBe('pages/index/login'))
  await post('ApiIndex/loginsub')
  goback()
  expect(await adding).toEqual({ isLost: false })
  // Two looks, the refused action and the login. A fifth request would put the product into the
  // cart of member 8.
  expect(server).toHaveBeenCalledTimes(4)
})

it('sends nothing for who declines the login that the look before it has opened', async () => {
  openPage('/pages/shop/product?id=3')
  const page = topPage()!
  page.isload = globalData.isinit = true
  answers({ status: 1, mid: 7 }, { status: -1 })
  await get('ApiShop/product')
  // It says yes whatever becomes of its request, so the declined login alone has to keep the order
  // from being sent.
  const confirm = () => post('ApiShop/orders').then(() => true)
  const ordering = page.act('ApiShop/order', {}, { confirm, waiting: false })
  await vi.waitFor(() => expect(topPage()!.path).toBe('pages/index/login'))
  goback()
  expect(await ordering).toBeUndefined()
  expect(server).toHaveBeenCalledTimes(2)
})

it.each([
  '{"code":502,"message":"Bad Gateway"}',
  '{"status":500,"error":"busy"}',
  '{"error":"busy"}',
  '{"status":"error","message":"Too Many Requests"}',
  '{"message":"busy"}',
  '[]',
  'null',
  '{}',
  '<html>',
])('takes %s for no answer of the platform', async (text) => {
  server.mockResolvedValueOnce(text)
  // Such a text may come from something in between, after the action was done. So it is reported
  // as lost, neither as a success nor as a refusal.
  expect(await send('ApiMy/withdraw')).toEqual({ isLost: true })
})

it('knows the answer of an action without a status by its own fields', async () => {
  answers({ type: 0, zancount: 3 })
  // There is no status to go by, so the function given decides, and type 0 is the success here.
  const { answer } = await send<{ type?: number }>('ApiArticle/zan', {}, 'POST', ({ type }) => type === 0)
  expect(answer).toMatchObject({ zancount: 3 })
})

it('opens no link that had to ask for the phone number once the member is elsewhere', async () => {
  let late = (_text: string) => {}
  server.mockImplementationOnce(() => new Promise((resolve) => (late = resolve)))
  // The placeholder in the link is filled from the server, so the step is still waiting when the
  // cart opens.
  const following = goto('/pages/shop/search?tel=[手机号]')
  openPage('/pages/shop/cart')
  late('{"status":1,"data":{"tel":"13900001111"}}')
  await following
  expect(topPage()!.path).toBe('pages/shop/cart')
})

it('stays where it is when the only page is told to go back', async () => {
  openPage('/pages/shop/product?id=3', 'reLaunch')
  answers({ status: -5, msg: '已下架' })
  await get('ApiShop/product')
  await vi.waitFor(() => expect(tell).toHaveBeenCalled())
  // Lets what follows the message run first; otherwise a step back that came a moment later would
  // go unseen.
  await nextTick()
  expect(stack.map(({ path }) => path)).toEqual(['pages/shop/product'])
})
