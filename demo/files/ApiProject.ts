/*
 * Lists projects and shows a single one, both from one set of rows that is the same for whoever
 * asks.
 */
import type { ProjectRecord } from '@/records/project'
import { memberOf, pageOf, type AnswerOf, type Ask } from '../ask'
import { ofAll } from '../records'

/**
 * Written without an `id`, though `detail` finds them by one: `ofAll` has to supply it.
 */
const projects = ofAll<ProjectRecord>([
  {
    name: '阳台改造',
    createtime: '2026-03-02 09:00:00',
    content: '<p>量尺寸、选植物、装花架，三个周末完成。</p><p>下一次上门：周六上午。</p>',
  },
  { name: '茶室布置', createtime: '2026-02-11 14:30:00', content: '<p>已完成，欢迎来喝茶。</p>' },
])

export function myrecord(ask: Ask): AnswerOf<'ApiProject/myrecord'> {
  memberOf(ask)
  return { status: 1, datalist: pageOf(projects.rows, ask) }
}

export const detail = ({ data }: Ask): AnswerOf<'ApiProject/detail'> => ({
  status: 1,
  detail: projects.find(data.id),
})
