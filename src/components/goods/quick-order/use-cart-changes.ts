import { App, isRefused, tellLost, thisPage } from '@/app'

/**
 * Changes of a cart that the server keeps, by `endpoint`. Quick taps wait for one another, and all count; `then`
 * follows the last. Each is answered once nothing waits any more.
 */
export function useCartChanges(endpoint: string, then: () => unknown) {
  const page = thisPage()
  let waiting = 0
  let last = Promise.resolve()

  async function send(change: object) {
    // What became of the last one has to be seen first.
    if (page.inDoubt) return
    const { answer, isLost } = await App.send(endpoint, change)
    if (isLost) await tellLost(page)
    else if (answer && isRefused(answer, '1')) App.error(answer.msg)
  }

  return {
    add(change: object) {
      waiting++
      last = last.then(async () => {
        await send(change)
        if (--waiting === 0) await then()
      })
    },
    /** Once all that was tapped has been taken in. */
    settled: () => last,
  }
}
