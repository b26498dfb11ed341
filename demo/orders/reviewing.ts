import { refuse, type Ask, type Endpoint, type Fields } from '../ask'

/** GET loads the member's review of what `find` finds, POST keeps one and sets the mark. */
export function reviewing(find: (ask: Ask) => Fields, mark = 'iscomment'): Endpoint {
  return {
    get(ask) {
      const og = find(ask)
      return { status: 1, comment: og.review ?? '', og }
    },
    post(ask) {
      const { score, content, content_pic } = ask.data
      const reviewed = find(ask)
      if (reviewed.review) refuse('已经评价过了')
      if (!(score >= 1 && score <= 5)) refuse('请先打分')
      Object.assign(reviewed, { review: { id: 1, score, content, content_pic }, [mark]: 1 })
      return { status: 1, msg: '评价成功' }
    },
  }
}
