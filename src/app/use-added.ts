import { timeToFinish } from './open-attempt'
import { isRefused } from './refusal'
import { post } from './request'
import { thisPage, useLoad } from './use-page'
import { toList, toNumber } from './values'

interface Row {
  id: number | string
}

export const lookAgain = 1500

/** The id of the newest, 0 where there are none. */
export function newestOf(rows: Row[]): number {
  return Math.max(0, ...rows.map(({ id }) => toNumber(id)))
}

/**
 * What became of a request whose answer got lost: looks again as long as the server may still be at work on it, until
 * `look` finds something other than false. `sent` is the time of the request.
 */
export async function findOutcome<T>(look: () => Promise<T | false>, sent = Date.now()): Promise<T | false> {
  for (;;) {
    const found = await look()
    if (found !== false || Date.now() - sent > timeToFinish) return found
    await new Promise((resolve) => setTimeout(resolve, lookAgain))
  }
}

/**
 * What a request has added whose answer got lost: the rows of `list` that are newer than `newest`. Nothing when
 * they can't be had, though they are asked for again while the network may be back. `sent` is the time of the request.
 */
export async function findAdded<T extends Row>(
  list: () => Promise<T[] | undefined>,
  newest: number,
  sent = Date.now(),
): Promise<T[] | undefined> {
  let added: T[] | undefined
  await findOutcome(async () => {
    added = (await list())?.filter(({ id }) => toNumber(id) > newest)
    return !!added?.length
  }, sent)
  return added
}

/**
 * For actions that add a record, as `lost` of `page.act`: answers the record that a lost one has added after all,
 * or false. Each load of the page remembers which is the newest; `keys` ask the endpoint for the newest ones.
 * `request` is `get` where a list is asked for so.
 */
export function useAdded<T extends Row>(
  endpoint: string,
  keys: object,
  request = post,
): () => Promise<T | false | undefined> {
  const page = thisPage()
  let newest: number | undefined

  const ask = () => request<{ datalist?: T[]; data?: T[] }>(endpoint, keys)
  const rowsOf = (answer: Awaited<ReturnType<typeof ask>>) =>
    answer && !isRefused(answer) ? toList(answer.datalist ?? answer.data) : undefined

  useLoad(async () => {
    const answer = await ask()
    if (!answer) return
    const rows = rowsOf(answer)
    newest = rows && newestOf(rows)
    await page.loaded()
  })

  return async () => {
    const added = newest === undefined ? undefined : await findAdded(async () => rowsOf(await ask()), newest)
    // As the answer of a success: a record's own status says something else.
    return added && (added[0] ? { ...added[0], status: 1 } : false)
  }
}
