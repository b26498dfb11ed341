/*
 * Lists activities from fixed samples, filtered by status and title and then cut into pages. Only
 * the number of entries is live: it is counted from the submitted records whose form has the same
 * name as the activity.
 */
import { isAsked, pageOf, type AnswerOf, type Ask } from '../ask'
import { inDays, timeText } from '../texts'
import { formRecords, forms } from './forms'

/**
 * `day` counts from today, so -40 began forty days ago and 9 is still to come.
 */
const samples = [
  {
    title: '春茶采摘报名',
    pic: 'banner-tea.svg',
    description: '周末两天，清晨上山，午后学炒茶。',
    day: -1,
    st: '1',
  },
  { title: '露营新手课', pic: 'banner-camp.svg', day: 9, st: '0' },
  { title: '旧书换新茶', pic: 'banner-desk.svg', description: '', day: -40, st: '2' },
]

/** Forms that stand for an activity. */
export function formlist(ask: Ask): AnswerOf<'ApiForm/formlist'> {
  const found = samples.filter((row) => isAsked(ask, row.st, row.title))
  // The title serves as the id and ties an activity to its form, so renaming only one of them
  // brings the count to 0.
  const datalist = pageOf(found, ask).map(({ title, pic, description, day }) => ({
    id: title,
    listpage_tourl: '/pages/index/index?id=2',
    listpage_pic: `/upload/${pic}`,
    listpage_title: title,
    listpage_description: description,
    starttime: timeText(inDays(day)).slice(0, 16),
    count: formRecords.rows.filter(({ formid }) => forms.find(formid).name === title).length,
  }))
  return { status: 1, datalist }
}
