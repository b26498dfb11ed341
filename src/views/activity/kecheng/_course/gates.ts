import { isOn, isSet, same } from '@/app'
import type { CourseEntry, CourseRules } from '@/records/course'

/** What keeps the member from a chapter and its quiz, in words; "" when nothing does. */
export function gateOf(rules: CourseRules, entries: CourseEntry[], wanted: number, open = -1): string {
  const inOrder = isOn(rules.orderlearn)
  if (inOrder && wanted > 0 && !isOn(entries[wanted - 1].study_status)) return '请按顺序从上往下学习'
  const before = inOrder ? entries[wanted - 1] : wanted === open ? undefined : entries[open]
  const isHeld = isOn(rules.learnhg) && isOn(before?.tiku_status) && !isOn(before?.record_status)
  return isHeld ? '上一章答题合格才能学习下一章' : ''
}

/** The member has the whole course, bought or free. */
export const hasCourse = ({ ispay, price }: CourseRules) => isOn(ispay) || same(price, 0)

export const mayOpen = (rules: CourseRules, { ismianfei }: CourseEntry) => isOn(ismianfei) || hasCourse(rules)

type Quiz = 'take' | 'records' | undefined

/** What there is of a chapter's quiz. */
export function quizOf({ learnhg }: CourseRules, entry: CourseEntry): Quiz {
  if (!isOn(learnhg) || !isOn(entry.study_status)) return undefined
  if (isOn(entry.record_status)) return 'records'
  return isOn(entry.tiku_status) ? 'take' : undefined
}

/** What there is of the quiz of the whole course. */
export function courseQuizOf(rules: CourseRules, isTaken: boolean): Quiz {
  if (isTaken) return 'records'
  const isReady = Number(rules.count) >= Number(rules.kccount)
  return !isOn(rules.learnhg) && isOn(rules.isdt) && isReady ? 'take' : undefined
}

export function isComplete(progress: CourseEntry['jindu']): boolean {
  return progress === '已学完' || Number(progress) >= 100
}

/** How far the member is with a chapter, in a word. */
export function progressText({ jindu, kctype, ismianfei }: CourseEntry): string {
  if (!isSet(jindu)) return isOn(ismianfei) ? '试看' : ''
  const isPercent = !Number.isNaN(Number(jindu)) && (!same(kctype, 1) || same(jindu, 100))
  return isPercent ? `${Math.floor(Number(jindu))}%` : String(jindu)
}

/** The place of the chapter to go on with: the first that isn't studied, or whose quiz keeps the others closed. */
export const nextPlace = (rules: CourseRules, entries: CourseEntry[]) =>
  entries.findIndex((entry) => !isOn(entry.study_status) || quizOf(rules, entry) === 'take')

/** What the button that leads into a course says. */
export function studyWord(rules: CourseRules, entries: CourseEntry[]): string {
  const next = entries[nextPlace(rules, entries)]
  if (entries.length && !next) return '重新学习'
  if (isOn(next?.study_status)) return '去答题'
  return entries.some(({ jindu }) => isSet(jindu)) ? '继续学习' : '开始学习'
}
