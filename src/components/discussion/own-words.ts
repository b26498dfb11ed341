import { App, same, since } from '@/app'

interface Said {
  id: number | string
  /** Who says it. */
  mid?: number | string
  content: string
}

const textOf = (html: string) => new DOMParser().parseFromString(html, 'text/html').body.textContent
const bare = (text: string) => text.replace(/\s/g, '')

/**
 * What a member has said is found among the newest of the `list` by its words. It may also wait for a review or stand
 * further down, and can't be told then.
 */
export const ownWords = (list: () => Promise<Said[] | undefined>, words: string) =>
  since(list, (now, before) => {
    const isOurs = ({ id, mid, content }: Said) =>
      same(mid, App.globalData.mid) &&
      !before.some((one) => same(one.id, id)) &&
      bare(textOf(content)) === bare(words)
    return now.some(isOurs) && { status: 1 }
  })
