/*
 * Drives the app's socket against a faked `connect` and a faked clock. Each call of `connect`
 * replaces `listener`, through which a test plays the server on the newest connection, while
 * `sent` gathers the types of the messages that got through. The socket is shared by all tests, so
 * each one starts with a member and a page, and ends by closing it.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { connect } from '@/phone/socket'
import { globalData } from './global-data'
import { openPage } from './navigation'
import { topPage } from './page-stack'
import { pushed } from './pushed-message'
import { closeSocket, openSocket, sendSocketMessage, takeSocketOver } from './socket'

// Vitest lifts this above the imports, so the socket module already gets the fake.
vi.mock('@/phone/socket', () => ({ connect: vi.fn() }))

type Listener = Parameters<typeof connect>[1]
let listener: Listener
let sent: string[]
let isOpen: boolean

beforeEach(() => {
  vi.useFakeTimers()
  sent = []
  isOpen = true
  vi.mocked(connect)
    .mockReset()
    .mockImplementation((_address, heard) => {
      listener = heard
      // While `isOpen` is false this answers false and records nothing, as a broken connection
      // would.
      return { send: (text) => isOpen && !!sent.push(JSON.parse(text).type), close() {} }
    })
  // Member 0 would get no connection, as `isWanted` refuses it.
  Object.assign(globalData, { pre_url: 'http://shop.test', mid: 7, socket_token: 'token' })
  openPage('/pages/index/index', 'reLaunch')
})
afterEach(() => {
  closeSocket()
  vi.useRealTimers()
})

it('greets first and keeps what is said before the connection is open', () => {
  openSocket()
  expect(vi.mocked(connect).mock.calls[0][0]).toBe('ws://shop.test/wss')
  sendSocketMessage({ type: 'tokefu' })
  // The heartbeat falls 25 seconds after `openSocket`, though the connection has been open for
  // only five.
  vi.advanceTimersByTime(20_000)
  listener.open()
  vi.advanceTimersByTime(5_000)
  expect(sent).toEqual(['khinit', 'tokefu', 'connect'])
})

it('opens a closed connection again and loses no message', () => {
  openSocket()
  listener.open()
  isOpen = false
  listener.close()
  // No time passes here, so the second connection doesn't wait for the heartbeat.
  sendSocketMessage({ type: 'tokefu' })
  expect(connect).toHaveBeenCalledTimes(2)
  isOpen = true
  listener.open()
  expect(sent).toEqual(['khinit', 'tokefu', 'khinit'])
})

it('mends a break at once, and what breaks again with the heartbeat', () => {
  openSocket()
  listener.open()
  listener.close()
  vi.advanceTimersByTime(1_000)
  expect(connect).toHaveBeenCalledTimes(2)
  listener.close()
  // That makes 21 seconds, still before the beat; five more carry it past.
  vi.advanceTimersByTime(20_000)
  expect(connect).toHaveBeenCalledTimes(2)
  vi.advanceTimersByTime(5_000)
  expect(connect).toHaveBeenCalledTimes(3)
})

it('forgets what a member had to say with the logout', () => {
  openSocket()
  sendSocketMessage({ type: 'tokefu' })
  // Closing drops the waiting message, so the next connection brings just the greeting.
  closeSocket()
  openSocket()
  listener.open()
  expect(sent).toEqual(['khinit'])
})

it('is lent to a page and given back', () => {
  openSocket()
  const giveBack = takeSocketOver()
  // Long enough for several heartbeats: none may connect while a page has borrowed the place.
  vi.advanceTimersByTime(60_000)
  expect(connect).toHaveBeenCalledTimes(1)
  giveBack()
  expect(connect).toHaveBeenCalledTimes(2)
})

it('offers a message to the page, then to the banner', () => {
  openSocket()
  const message = JSON.stringify({ type: 'notice', data: { title: '订单已发货', tourl: '/x' } })
  // A page that answers true keeps the message from the banner.
  topPage()!.receiveMessage = () => true
  listener.message(message)
  expect(pushed.popmsg).toBe(0)
  topPage()!.receiveMessage = () => false
  listener.message('no json')
  // Its type isn't among `bannerTypes`, so it shows nothing even though the page declined it.
  listener.message(JSON.stringify({ type: 'restaurant_add_cart' }))
  expect(pushed.popmsg).toBe(0)
  listener.message(message)
  expect(pushed).toMatchObject({ popmsg: 1, title: '订单已发货', tourl: '/x' })
})
