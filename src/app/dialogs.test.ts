/*
 * Plays the member against the real dialog controls: the tests look for words on the screen, press
 * buttons by their labels and compare what the promises settle to. They cover questions that
 * overlap, pages that go while something is asked, waiting marks and toasts.
 */
import { beforeAll, beforeEach, expect, it, vi } from 'vitest'
import { alert, confirm, error, isBlocking, showLoading } from './dialogs'
import { closeLayer, openPage } from './navigation'

// A busy machine takes its time to load the controls.
beforeAll(() => import('./dialog-controls').then(() => {}))
const isAsked = (text: string) => vi.waitFor(() => expect(document.body.textContent).toContain(text))
/**
 * Until the button is drawn, find gives undefined and the click throws, which makes waitFor try
 * again.
 */
const press = (text: string) =>
  vi.waitFor(() => {
    const buttons = [...document.querySelectorAll<HTMLElement>('.van-dialog button')]
    buttons.find(({ textContent }) => textContent === text)!.click()
  })

beforeEach(() => openPage('/pages/index/index', 'reLaunch'))

it('waits for both answers when two questions are asked at a time', async () => {
  const answers = Promise.all([confirm('移除?', { ok: '删除' }), alert('已下架')])
  await press('确定')
  await press('删除')
  expect(await answers).toEqual([true, undefined])
})

it('asks a hurried finger once', async () => {
  // The second call finds the same question open and gets its no at once, so a single press
  // settles both.
  const answers = Promise.all([1, 2].map(() => confirm('余额转出?', { ok: '转出' })))
  await press('转出')
  expect(await answers).toEqual([true, false])
})

it('keeps what the member has to know until it is confirmed, whatever becomes of the page', async () => {
  const heard = vi.fn()
  alert('已过期').then(heard)
  await isAsked('已过期')
  openPage('/pages/shop/cart', 'redirect')
  // Gives an alert that had wrongly ended with its page the time to be heard.
  await new Promise((resolve) => setTimeout(resolve, 50))
  expect(heard).not.toHaveBeenCalled()
  await press('确定')
  await vi.waitFor(() => expect(heard).toHaveBeenCalled())
})

it('takes the back key, or the end of the page, for a no', async () => {
  const first = confirm('删除?')
  await isAsked('删除?')
  expect(closeLayer()).toBe(true)
  expect(await first).toBe(false)
  const second = confirm('付款?')
  await isAsked('付款?')
  openPage('/pages/shop/cart', 'redirect')
  expect(await second).toBe(false)
  // The question went with its page, so there is no layer left to close.
  expect(closeLayer()).toBe(false)
})

it('keeps a waiting mark until its own step ends, and then says what was told meanwhile', async () => {
  let end = () => {}
  // The step starts within this call, so end is already the promise's own resolve when the next
  // line runs.
  const sending = showLoading(() => new Promise<void>((resolve) => (end = resolve)), '提交中')
  await isAsked('提交中')
  // A second mark on top of the first: its failure reaches the caller and takes away only its own
  // mark.
  const failing = showLoading(() => Promise.reject(new Error('x')))
  await expect(failing).rejects.toThrow()
  // Held back while the first mark blocks the page, and drawn when that ends.
  error('网络不给力')
  expect(isBlocking()).toBe(true)
  await isAsked('提交中')
  end()
  await sending
  expect(isBlocking()).toBe(false)
  await isAsked('网络不给力')
})

it('gives the same news their full time again', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] })
  try {
    for (let count = 0; count < 2; count++) {
      error('请输入手机号', 1000)
      // The second toast starts at 800 and lasts until about 1800. At 1600 it must still stand,
      // though the first one's time is over, and by 1900 it leaves.
      await vi.advanceTimersByTimeAsync(800)
    }
    expect(document.querySelector('.van-toast')!.className).not.toContain('leave')
    await vi.advanceTimersByTimeAsync(300)
    expect(document.querySelector('.van-toast')!.className).toContain('leave')
  } finally {
    vi.useRealTimers()
  }
})
