/*
 * Opens a chapter for a member, records how far they get and gives points for it once. `mldetail`
 * finds or starts the study record and sends its id along as `studylog`; `addstudy` later moves
 * that record on. `awarded` remembers for each member which chapters have brought points.
 */
import { memberOf, refuse, type AnswerOf, type Ask } from '../ask'
import { earn } from '../funds'
import { oneOfMember } from '../records'
import { chapterWith, textBlocks } from './courses'
import { takenOf } from './quizzes'
import { beginStudy, goOnWithStudy, hasBought, isStudied, rulesOf } from './studies'

const points = 10

/** The films for whose end a member has got points. */
const awarded = oneOfMember(() => new Set<number>())

export function mldetail(ask: Ask): AnswerOf<'ApiKecheng/mldetail'> {
  const member = memberOf(ask)
  const [course, chapter] = chapterWith(ask.data.id)
  const { id, name, kctype, length = 0, free, text = [], isjinzhi = 0 } = chapter
  // A price of '0.00' becomes 0, so a free course needs no order.
  const isOwn = hasBought(member, course) || !Number(course.price)
  if (!isOwn && !free) refuse('请先购买课程')
  // The refusal comes first, so a closed chapter leaves no study record behind.
  const study = beginStudy(ask, chapter)
  // The place in the course doesn't matter: with 12 and 13 studied, chapter 11 counts as the last.
  const isLast = course.chapters.every((other) => other === chapter || isStudied(member, other))
  return {
    status: 1,
    detail: {
      id,
      kcid: course.id,
      name,
      kctype,
      isjinzhi,
      pic: course.pic,
      video_duration: length,
      ...rulesOf(course, member),
      detail: JSON.stringify(textBlocks(text)),
      voice_url: kctype === 2 ? `/sound/${length}.wav` : '',
      video_url: kctype === 3 ? '/upload/film-tea.webm' : '',
      startTime: study.position,
      learnkey: course.chapters.indexOf(chapter),
      ...(!isOwn && typeof free === 'number' && { ismianfei: 1, mianfei_time: free }),
      is_give_score: kctype === 3 ? 1 : 0,
    },
    studylog: { id: study.id },
    iskaoshi: takenOf(member, course.id, 0).length ? 1 : 0,
    isauto: isLast ? 1 : 0,
    showspeed: 1,
    speedlist: ['0.5', '1.0', '1.5', '2.0'],
  }
}

export const addstudy = (ask: Ask) => ({ status: 1, ...goOnWithStudy(ask) })

export function givescore(ask: Ask) {
  const member = memberOf(ask)
  const [, { id }] = chapterWith(ask.data.kccid)
  // A second call for the same chapter earns nothing and answers with status 0 and no message.
  if (awarded.of(ask).has(id)) return { status: 0, msg: '' }
  awarded.of(ask).add(id)
  earn(member, 'score', points, '学习课程')
  return { status: 1, msg: `获得${points}积分` }
}
