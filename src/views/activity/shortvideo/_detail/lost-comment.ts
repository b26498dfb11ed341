import { App, isSet, same, since, toList, toNumber } from '@/app'
import type { ShortVideo, VideoComment } from '@/records/short-video'
import { isWritten } from './comment-text'

/**
 * A comment is found by its words among those that weren't there before, or a reply among those to the comment `hfid`:
 * others write meanwhile.
 */
export function newComment(video: ShortVideo, hfid: number | string, words: string) {
  /** What has been said so far where the new words belong; nothing where it can't be told. */
  async function said() {
    const keys = { id: video.id, pagenum: 1 }
    const answer = await App.post('ApiShortvideo/getcommentlist', keys)
    const comments = answer && toList(answer.data)
    if (!isSet(hfid)) return comments
    const answered = comments?.find((one) => same(one.id, hfid))
    return answered && toList<Pick<VideoComment, 'content'>>(answered.replylist)
  }
  const written = (rows: Pick<VideoComment, 'content'>[]) =>
    rows.filter(({ content }) => isWritten(content, words)).length
  return since(
    said,
    (now, before) =>
      written(now) > written(before) && {
        status: 1,
        commentnum: toNumber(video.commentnum) + (isSet(hfid) ? 0 : 1),
      },
  )
}
