/*
 * Holds each question open until the test answers it, so that a test can step in between. `start`
 * records what was asked and what was taken; `answer` resolves the oldest open question and lets
 * the loop take the result and ask the next.
 */
import { expect, it } from 'vitest'
import { pageForTest } from '@/app/draw-for-test'
import { askInTurn } from './in-turn'

/** Questions that wait until they are answered. */
function start() {
  const page = pageForTest()
  const open: [name: string, answer: (found?: number) => void][] = []
  const taken: string[] = []
  const asked: string[] = []
  const turn = askInTurn<string, number>(
    page,
    (name) => {
      asked.push(name)
      return new Promise((resolve) => open.push([name, resolve]))
    },
    (name, found) => taken.push(`${name}${found}`),
  )
  const answer = async (found?: number) => {
    open.shift()![1](found)
    // An answer passes through several promises before the loop goes on; without these turns the
    // expectations would run too early.
    await Promise.resolve()
    await Promise.resolve()
    await Promise.resolve()
  }
  return { page, turn, open, taken, asked, answer }
}

it('asks for one at a time, and for added ones once, behind the others', async () => {
  const { turn, open, taken, asked, answer } = start()
  turn.begin(['a', 'b'])
  turn.add(['c'])
  expect(asked).toEqual(['a'])
  await answer(1)
  expect(open).toHaveLength(1)
  await answer(2)
  await answer(3)
  expect(taken).toEqual(['a1', 'b2', 'c3'])
  expect(asked).toEqual(['a', 'b', 'c'])
  expect(turn.running).toBe(false)
})

it('drops the answers of before when it begins anew', async () => {
  const { turn, taken, asked, answer } = start()
  turn.begin(['a', 'b'])
  turn.begin(['x'])
  // This answers `a` of the first round, which is outdated by now: 1 isn't taken and `b` is never
  // asked for.
  await answer(1)
  await answer(2)
  expect(taken).toEqual(['x2'])
  expect(asked).toEqual(['a', 'x'])
})

it('waits where no answer comes, and goes on from there', async () => {
  const { turn, taken, asked, answer } = start()
  turn.begin(['a', 'b'])
  // `a` stays first in the queue, so `goOn` asks for it again and the 1 belongs to it.
  await answer(undefined)
  expect([turn.failed, asked]).toEqual([true, ['a']])
  turn.goOn()
  await answer(1)
  await answer(2)
  expect(taken).toEqual(['a1', 'b2'])
})

it('ends with its page', async () => {
  const { page, turn, taken, asked, answer } = start()
  turn.begin(['a', 'b'])
  // `a` is still open here: its answer is dropped and `b` isn't asked for.
  page.close()
  await answer(1)
  expect([taken, asked]).toEqual([[], ['a']])
})
