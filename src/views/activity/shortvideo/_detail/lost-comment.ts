import { App, findOutcome, isSet, newestOf, same, toList, toNumber } from '@/app'
import type { CommentRecord } from '@/records/discussion'
import type { ShortVideo, VideoComment } from '@/records/short-video'
import { isWritten } from './comment-text'

type Commented = CommentRecord | VideoComment

/**
 * Whether a comment has arrived whose answer got lost, or a reply to the comment `hfid`. Others write meanwhile, so that
 * its words count too. Nothing where it can't be told; `known` are the comments from before.
 */
export function findComment(
  { id }: ShortVideo,
  hfid: number | string,
  words: string,
  known: CommentRecord[],
): Promise<boolean | undefined> {
  const repliesIn = (comments: Commented[]) => {
    const answered = comments.find((one) => same(one.id, hfid))
    return answered && toList<{ content: VideoComment['content'] }>(answered.replylist)
  }
  const newest = newestOf(known)
  const before = repliesIn(known)?.length ?? 0

  return findOutcome(async () => {
    const keys = { id, pagenum: 1 }
    const answer = await App.post<{ data?: VideoComment[] }>('ApiShortvideo/getcommentlist', keys)
    if (!answer) return undefined
    const comments = toList(answer.data)
    const fresh = isSet(hfid) ? repliesIn(comments) : comments.filter((one) => toNumber(one.id) > newest)
    if (isSet(hfid) && fresh && fresh.length <= before) return false
    return fresh?.some(({ content }) => isWritten(content, words))
  })
}
