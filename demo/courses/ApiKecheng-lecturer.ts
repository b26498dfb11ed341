/*
 * Lists the lecturers and lets a member become one, see their courses and hand in new ones. What a
 * member has applied with and sent is kept in `teaching`; as soon as `info` is set there,
 * `lecturercenter` and the opening of `lecturersend` let them in. The public list is fixed and
 * doesn't take in new lecturers.
 */
import type { Lecturer } from '@/records/course'
import { memberOf, pageOf, refuse, Stop, type AnswerOf, type Ask, type Endpoint } from '../ask'
import { oneOfMember } from '../records'
import { courses } from './courses'

const lecturers = [
  { id: 1, name: '沈清', headimg: '/upload/avatar-2.svg', desc: '高级茶艺师，教人泡茶十二年' },
  { id: 2, name: '周小木', headimg: '/upload/avatar-4.svg', desc: '整理收纳师' },
]

/** Whether a member teaches, and what. The demo takes everybody who applies. */
const teaching = oneOfMember(() => ({
  info: undefined as Lecturer | undefined,
  sent: [] as { id: number; name: string; statustext: string }[],
}))

export const lecturerlist = (ask: Ask): AnswerOf<'ApiKecheng/lecturerlist'> => ({
  status: 1,
  datalist: pageOf(lecturers, ask),
})

export const lecturerapply: Endpoint = {
  get(ask): AnswerOf<'ApiKecheng/lecturerapply'> {
    const { info } = teaching.of(ask)
    const xieyi = '<p>讲师应保证课程内容为原创，并及时回答学员的问题。</p>'
    return { status: 1, info: info ?? '', statustext: info ? '您已成为讲师' : '', xieyi_show: 1, xieyi }
  },
  post(ask) {
    const { headimg } = memberOf(ask)
    const { info } = ask.data
    if (!info?.name) refuse('请输入姓名')
    // Without a picture of its own, the application takes the one of the member.
    teaching.of(ask).info = { ...info, headimg: info.headimg || headimg }
    return { status: 1, msg: '申请已通过' }
  },
}

export function lecturercenter(ask: Ask): AnswerOf<'ApiKecheng/lecturercenter'> {
  const { info, sent } = teaching.of(ask)
  if (!info)
    throw new Stop({ status: 0, msg: '您还不是讲师，请先申请', url: '/pagesB/kecheng/lecturerapply' })
  // This takes the second course as the published example, so `courses` must keep at least two
  // entries.
  const [, { id, name }] = courses
  return { status: 1, info, datalist: [...sent, { id, name, statustext: '已发布' }] }
}

export const lecturersend: Endpoint = {
  get: (ask): AnswerOf<'ApiKecheng/lecturersend'> =>
    teaching.of(ask).info ? { status: 1 } : refuse('您还不是讲师'),
  post(ask) {
    const { sent } = teaching.of(ask)
    const { name } = ask.data
    if (!name) refuse('请输入课程名称')
    // Nothing is ever removed from `sent`, so its length gives unused ids: 100, then 101. The
    // newest stands first.
    sent.unshift({ id: 100 + sent.length, name, statustext: '审核中' })
    return { status: 1, msg: '提交成功，请等待审核' }
  },
}
