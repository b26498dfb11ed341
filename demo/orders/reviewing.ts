import { refuse, type Ask, type Fields } from '../ask'

/**
 * GET loads the member's review of what `find` finds. POST keeps what `read` makes of the one that was written, and sets
 * the mark.
 */
export const reviewing = <Reviewed extends Fields>(
  find: (ask: Ask) => Reviewed,
  mark = 'iscomment',
  read: (ask: Ask, reviewed: Reviewed) => Fields = written,
) => ({
  get(ask: Ask) {
    const og = find(ask)
    return { status: 1, og, comment: (og.review ?? '') as Fields | '' }
  },
  post(ask: Ask) {
    const og = find(ask)
    if (og.review) refuse('您已经评价过了')
    Object.assign(og, { review: read(ask, og), [mark]: 1 })
    return { status: 1, msg: '评价成功' }
  },
})

function written({ data: { score, content, content_pic } }: Ask): Fields {
  if (!(score >= 1 && score <= 5)) refuse('请先打分')
  return { id: 1, score, content, content_pic }
}
