import { App, same, toList, type Answer } from '@/app'

interface Said {
  /** Who says it. */
  mid?: number | string
  content: string
}

const textOf = (html: string) => new DOMParser().parseFromString(html, 'text/html').body.textContent
const bare = (text: string) => text.replace(/\s/g, '')

/**
 * For what a member says, as the answer of a `lost` action: a success where the words stand in the list already.
 * Otherwise it can't be told, since they may wait for a review or stand further down.
 */
export function findOwnWords(list: Said[] | '' | undefined, words: string): Answer | undefined {
  const isOurs = ({ mid, content }: Said) =>
    same(mid, App.globalData.mid) && bare(textOf(content)) === bare(words)
  return toList(list).some(isOurs) ? { status: 1 } : undefined
}
