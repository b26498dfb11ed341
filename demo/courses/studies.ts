/*
 * Keeps how far each member is with each chapter and derives from it what course pages show.
 * `beginStudy` makes the record when a chapter is opened, and `goOnWithStudy` moves it on by the
 * record's id. `isStudied` then decides about quizzes and counts, while `hasBought` reads the
 * member's orders.
 */
import type { CourseEntry } from '@/records/course'
import type { Ask, Fields, Own } from '../ask'
import type { Member } from '../members'
import { lineOrdersOf } from '../orders/line-orders'
import { ofMember } from '../records'
import { chapterWith, type Chapter, type Course } from './courses'
import { isPassed, quizOf } from './quizzes'

/** How far a member is with a chapter. */
interface Study {
  /**
   * Goes to the page as `studylog.id` and comes back as `logid`.
   */
  id: number
  chapter: number
  /** Where they have stopped, in seconds, and the most they have seen, in percent. */
  position: number
  percent: number
}

const studies = ofMember<Study>()

const studyOf = (owner: Ask | Member, { id }: Chapter) =>
  studies.of(owner).rows.find(({ chapter }) => chapter === id)

/**
 * An existing record is returned as it is, so reopening a chapter keeps position and percent.
 */
export const beginStudy = (ask: Ask, chapter: Chapter) =>
  studyOf(ask, chapter) ?? studies.of(ask).add({ chapter: chapter.id, position: 0, percent: 0 })

export function goOnWithStudy(ask: Ask): Fields {
  const { logid, currentTime, playJd } = ask.data
  const study = studies.of(ask).find(logid, '学习记录不存在')
  const [, { kctype }] = chapterWith(study.chapter)
  // The position follows the member backwards too, whereas the percentage never falls: at 60, a
  // report of 40 leaves 60.
  study.position = Number(currentTime) || 0
  // A text is studied once it has been opened.
  study.percent = kctype === 1 ? 100 : Math.max(study.percent, Number(playJd) || 0)
  return { jindu: progressOf(study, kctype) }
}

/**
 * A text shows words or nothing. Sound and film show one decimal as text, such as '60.0', but the
 * number 0 before anything was seen.
 */
const progressOf = ({ percent }: Study, kctype: Chapter['kctype']) =>
  kctype === 1 ? (percent === 100 ? '已学完' : '') : percent ? percent.toFixed(1) : 0

/**
 * Only orders with status 1 to 3 count, and nobody has bought anything without being logged in. A
 * free course isn't bought either until it is ordered.
 */
export const hasBought = (member: Member | undefined, { id }: Course) =>
  !!member &&
  lineOrdersOf(member, 'kecheng').some(({ proid, status }) => proid === id && status >= 1 && status <= 3)

/**
 * Needs exactly 100; a chapter never opened has no record and counts as not studied.
 */
export const isStudied = (member: Member, chapter: Chapter) => studyOf(member, chapter)?.percent === 100

/** A chapter in the catalogue. */
export function entryOf(course: Course, chapter: Chapter, member?: Member): Own<CourseEntry> {
  // A missing length becomes 0 and shows as '00:00'; 5 seconds give '00:05' and 60 give '01:00'.
  const { id, name, kctype, length = 0, free } = chapter
  const study = member && studyOf(member, chapter)
  return {
    id,
    name,
    kctype,
    video_duration: length,
    duration: `${String(Math.floor(length / 60)).padStart(2, '0')}:${String(length % 60).padStart(2, '0')}`,
    ismianfei: free && !hasBought(member, course) ? 1 : 0,
    jindu: study ? progressOf(study, kctype) : '',
    study_status: study?.percent === 100 ? 1 : 0,
    tiku_status: quizOf(course.id, id) ? 1 : 0,
    record_status: member && isPassed(member, course.id, id) ? 1 : 0,
  }
}

/** The rules of a course, and how the member stands with it. */
export function rulesOf(course: Course, member?: Member): Fields {
  // Rules that a course leaves out are sent as 0. Without a member, `ispay` and `count` are 0 as
  // well.
  const { orderlearn = 0, learnhg = 0, isdt = 0, price, chapters } = course
  return {
    orderlearn,
    learnhg,
    isdt,
    price,
    ispay: hasBought(member, course) ? 1 : 0,
    count: member ? chapters.filter((chapter) => isStudied(member, chapter)).length : 0,
    kccount: chapters.length,
  }
}
