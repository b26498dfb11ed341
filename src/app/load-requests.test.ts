/*
 * Follows a page's load and an action sent beside it while another page covers the first. Breaking
 * off must end the load quietly and leave the action pending, and going back must start the load
 * again. The number of calls to the mocked `exchange` shows when something was sent.
 */
import { createApp, h, nextTick, provide } from 'vue'
import { expect, it, vi } from 'vitest'
import { exchange } from '@/phone/http'
import { breakOffLoad } from './load-requests'
import { goback, openPage } from './navigation'
import { topPage } from './page-stack'
import { get, send } from './request'
import { pageKey } from './this-page'
import { usePage } from './use-page'

vi.mock('@/phone/http', () => ({ exchange: vi.fn() }))
const toast = vi.hoisted(() => vi.fn())
vi.mock('./dialog-controls', () => ({ showToast: toast, closeToast: vi.fn() }))

it('breaks off the load of a covered page, which runs again in front, but no action', async () => {
  // This server never answers: a request ends only by failing once its signal is aborted, so one
  // sent without a signal stays pending.
  const server = vi
    .mocked(exchange)
    .mockImplementation(
      (...[, , , , end]) =>
        new Promise((_, fail) => end?.addEventListener('abort', () => fail(new Error('broken off')))),
    )
  openPage('/pages/index/index', 'reLaunch')
  const page = topPage()!
  const content = {
    setup() {
      usePage(() => get('ApiIndex/index'))
      return () => null
    },
  }
  createApp({ setup: () => (provide(pageKey, page), () => h(content)) }).mount('body')
  const action = vi.fn()
  send('ApiShop/addcart').finally(action)
  expect(server).toHaveBeenCalledTimes(2)

  openPage('/pages/shop/search')
  breakOffLoad(page)
  await nextTick()
  // `breakOffLoad` raises `page.loads` before it aborts, so the failure belongs to an older load
  // and no toast tells of it.
  expect([page.loading, action.mock.calls.length, toast.mock.calls.length]).toEqual([false, 0, 0])

  goback()
  await nextTick()
  expect(server).toHaveBeenCalledTimes(3)
  expect(page.loading).toBe(true)
})
