/*
 * Keeps comments with one level of replies, for whichever kind of content creates a discussion.
 * Each call of the factory has its own comments, likes and reply counter, shared by the functions
 * it returns. Comments are stored in one list and picked by what they are about, while likes are
 * remembered per member beside a total on the comment.
 */
import type { CommentRecord } from '@/records/discussion'
import { memberOf, pageOf, refuse, type Ask } from './ask'
import { ofAll, oneOfMember } from './records'
import { timeText } from './texts'

type Reply<Content> = Omit<CommentRecord, 'replylist' | 'content'> & {
  id: number
  mid: number
  content: Content
}
type Comment<Content> = Reply<Content> & { about: number; replylist: Reply<Content>[] }

/** 1 when it is liked from now on, 0 when no longer. */
export function turn(liked: Set<number>, id: number): number {
  // Set.delete tells whether the id was there, so one call both tests and removes.
  if (liked.delete(id)) return 0
  liked.add(id)
  return 1
}

/** What somebody has typed is text, not markup. */
export const asText = (typed: unknown) =>
  String(typed ?? '').replace(/[<&]/g, (sign) => (sign === '<' ? '&lt;' : '&amp;'))

/** What members say to articles, posts or films, each `about` the id of one; `write` makes of it what is sent. */
export function discussion<Content>(
  samples: Omit<Comment<Content>, 'id' | 'mid' | 'replylist'>[],
  write: (typed: unknown) => Content,
) {
  // Samples get mid 0 and an empty list of replies, so they have the same shape as what members
  // write later.
  const comments = ofAll<Comment<Content>>(samples.map((sample) => ({ ...sample, mid: 0, replylist: [] })))
  const liked = oneOfMember(() => new Set<number>())
  const on = (id: unknown) => comments.rows.filter(({ about }) => about === Number(id))
  // Counts replies across all comments of this discussion, not per comment. That is why
  // removeReply can find a reply by its id alone.
  let lastReply = 0

  return {
    countOn: (id: number) => on(id).length,

    pageOn(id: unknown, ask: Ask) {
      const { member } = ask.session
      const mine = member && liked.of(member)
      return pageOf(on(id), ask).map((one) => ({ ...one, iszan: mine?.has(one.id) ? 1 : 0 }))
    },

    say(ask: Ask) {
      const { id: mid, headimg, nickname } = memberOf(ask)
      const { id, hfid, content } = ask.data
      const createtime = timeText().slice(0, 16)
      const said = { mid, headimg, nickname, createtime, content: write(content) }
      // A number other than 0 in hfid makes this a reply to that comment, and id is then not used.
      // Otherwise it becomes a new comment about id.
      if (Number(hfid)) comments.find(hfid).replylist.push({ id: ++lastReply, ...said })
      else comments.add({ about: Number(id), ...said, zan: 0, replylist: [] })
      return { status: 1, msg: '评论成功' }
    },

    like(ask: Ask) {
      const comment = comments.find(ask.data.id)
      const type = turn(liked.of(ask), comment.id)
      // turn gives 1 or 0, and the 0 becomes -1: a total of 5 goes to 6 on liking and back to 5 on
      // the next call.
      comment.zan = Number(comment.zan) + (type || -1)
      return { status: 1, type, zancount: comment.zan }
    },

    remove(ask: Ask) {
      if (comments.find(ask.data.id).mid !== memberOf(ask).id) refuse('只能删除自己的评论')
      comments.remove(ask.data.id)
      return { status: 1, msg: '删除成功' }
    },

    removeReply(ask: Ask) {
      const { id: mid } = memberOf(ask)
      // Both the id and the writer must match, so a reply by somebody else is treated as if it
      // weren't found.
      const isMeant = (reply: Reply<Content>) => reply.id === Number(ask.data.id) && reply.mid === mid
      const holder = comments.rows.find(({ replylist }) => replylist.some(isMeant))
      if (!holder) return refuse('只能删除自己的回复')
      holder.replylist = holder.replylist.filter((reply) => !isMeant(reply))
      return { status: 1, msg: '删除成功' }
    },
  }
}
