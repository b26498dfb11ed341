/*
 * Runs useCartLines against a small server held in memory, on fake time, and checks which numbers
 * the member sees and which differences are sent. Each request, a load as well as a send, takes
 * the next fate off one shared list, so the fates of a row follow the order of its requests. An
 * empty or absent fate means success.
 */
import { shallowRef, watch } from 'vue'
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import type { Answer } from '@/app'
import { drawForTest } from '@/app/draw-for-test'
import { useCartLines, type CartLines } from './use-cart-lines'

vi.mock('@/app/dialog-controls', () => ({ showToast() {}, showLoadingToast() {}, closeToast() {} }))
beforeEach(() => void vi.useFakeTimers())
afterEach(() => vi.useRealTimers())

interface Line {
  name: string
  num: number
}
const takesTime = () => new Promise((end) => setTimeout(end, 100))

/** A cart of one cup. What becomes of each request to the server is told by `fates`: it is lost, refused, or done though its answer was lost, perhaps later. */
function openCart(fates: string[], isPlain: boolean) {
  let held = 1
  const answer = shallowRef({ lines: [{ name: 'cup', num: held }] })
  const server = {
    sent: [] as number[],
    // The lines are read before the wait, so a change that arrives while a load is under way is
    // not in its answer. Whatever the fate says, a load that has one leaves the old answer in
    // place.
    async load() {
      const lines = held ? [{ name: 'cup', num: held }] : []
      const fate = fates.shift()
      await takesTime()
      if (!fate) answer.value = { lines }
    },
    async send(_: Line, num: number, more: number) {
      const fate = fates.shift()
      server.sent.push(more)
      await takesTime()
      // Outside plain mode the server adds the difference, so a change sent twice would count
      // twice. A 'late' one arrives after 100 ms, a 'later' one after 600 ms, and the answers to
      // both are lost.
      const arrive = () => (held = isPlain ? num : held + more)
      if (!fate || fate === 'late') arrive()
      if (fate === 'later') setTimeout(arrive, 500)
      if (fate === 'lost' || fate?.startsWith('late')) return { isLost: true }
      return { isLost: false, answer: { status: fate ? 0 : 1 } as Answer }
    },
  }
  let cart: CartLines<Line>
  const shown: number[] = []
  const content = {
    setup() {
      cart = useCartLines<Line>({
        ...server,
        isPlain,
        answer: () => answer.value,
        lines: () => answer.value.lines,
        keyOf: ({ name }) => name,
      })
      const look = () => cart.lines[0]?.num ?? 0
      // Sync, so that a number shown only for a moment is recorded too.
      watch(look, (num) => shown.push(num), { immediate: true, flush: 'sync' })
      return () => null
    },
  }
  drawForTest(content, {})
  return { cart: cart!, server, shown }
}

// Each dot waits 150 ms; other taps follow at once. In the first row the first tap sends 1, and
// the two made while that is on its way go together as 2.
it.each<[string, string, string[], string, number[]]>([
  ['quick taps all count', '+ + +', [], '1 2 3 4', [1, 2]],
  ['a typed number is that number', '+ 5', [], '1 2 5', [1, 3]],
  ['up and down again', '+ + -', [], '1 2 3 2', [1]],
  ['the last one out', '- ...', [], '1 0', [-1]],
  ['refused', '+ +', ['refused'], '1 2 3 1', [1]],
  ['lost, though it arrived', '+', ['late'], '1 2 1 2', [1]],
  ['lost, though it arrives after the next look', '+', ['later'], '1 2 1 2', [1]],
  ['tapped again before that arrives', '+ ... +', ['later'], '1 2 1 2', [1]],
  ['typed before that is known', '+ 5', ['late'], '1 2 5', [1, 3]],
  ['lost before it arrived', '+ ... +', ['lost'], '1 2 1 2', [1, 1]],
  ['tapped again before it is known', '+ . 2', ['late'], '1 2 1 2', [1]],
  ['the network is back at the next tap', '+ ... +', ['lost', 'lost'], '1 2 1 2', [1, 1]],
  ['... and the first had arrived', '+ ... +', ['late', 'lost'], '1 2 1 2', [1]],
  ['no network', '+ ... +', ['lost', 'lost', 'lost'], '1 2 1 2 1', [1]],
  ['a load from before the change', 'load +', [], '1 2', [1]],
  ['a deletion whose load gets lost', 'remove load', ['lost'], '1 0', []],
])('%s: %s', async (_, taps, fates, seen, sent) => {
  for (const isPlain of [false, true]) {
    const { cart, server, shown } = openCart([...fates], isPlain)
    // This num of 0 doesn't matter: add counts from what the cart shows.
    const line = { name: 'cup', num: 0 }
    for (const tap of taps.split(' ')) {
      if (tap === '+' || tap === '-') cart.add(line, tap === '+' ? 1 : -1)
      else if (tap === 'load') void cart.load()
      else if (tap === 'remove') await cart.remove([line], async () => true)
      else if (tap.startsWith('.')) await vi.advanceTimersByTimeAsync(tap.length * 150)
      else cart.set(line, Number(tap))
    }
    await vi.runAllTimersAsync()
    expect([shown.join(' '), server.sent]).toEqual([seen, sent])
  }
})

// With '' the send succeeds, so 'lost' falls on the load after it. settled then loads once more
// and answers false if that is lost too.
it.each<[boolean, string, string[]]>([
  [true, 'a change on its way', []],
  [false, 'a refused one', ['refused']],
  [true, 'one that arrived, though its answer got lost', ['late']],
  [true, 'a lost load, which comes the second time', ['', 'lost']],
  [false, 'no network', ['', 'lost', 'lost']],
])('may be ordered (%s) after %s', async (isWhole, _, fates) => {
  const { cart } = openCart(fates, false)
  cart.set({ name: 'cup', num: 1 }, 5)
  // Awaited only after the timers have run, since it waits for requests that need them.
  const settled = cart.settled()
  await vi.runAllTimersAsync()
  expect(await settled).toBe(isWhole)
})
