import { App, same, thisPage, useLoad, type Answer } from '@/app'

interface Said {
  id: number | string
  /** Who says it. */
  mid?: number | string
  content: string
}

const textOf = (html: string) => new DOMParser().parseFromString(html, 'text/html').body.textContent
const bare = (text: string) => text.replace(/\s/g, '')

/**
 * For what a member says, as the answer of a `lost` action: a success where the words stand in the list, and didn't
 * when the page was loaded. Otherwise it can't be told, since they may wait for a review or stand further down.
 */
export function useOwnWords(list: () => Promise<Said[] | undefined>) {
  const page = thisPage()
  let known: (number | string)[] | undefined
  useLoad(async () => {
    known = (await list())?.map(({ id }) => id)
    await page.loaded()
  })

  return async (words: string): Promise<Answer | undefined> => {
    const isOurs = ({ id, mid, content }: Said) =>
      same(mid, App.globalData.mid) &&
      !known!.some((one) => same(one, id)) &&
      bare(textOf(content)) === bare(words)
    return known && (await list())?.some(isOurs) ? { status: 1 } : undefined
  }
}
