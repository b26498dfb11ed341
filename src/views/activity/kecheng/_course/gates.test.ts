/*
 * Checks the rules by which a course lets a member go on: which chapter is held back, which may be
 * opened, when a quiz is offered, and how progress and the entry button are worded. Four sample
 * chapters, from untouched to passed, are shared by the tables and are only read or copied.
 */
import { expect, it } from 'vitest'
import type { CourseEntry, CourseRules } from '@/records/course'
import { courseQuizOf, gateOf, mayOpen, progressText, quizOf, studyWord } from './gates'

const entry = (fields: Partial<CourseEntry> = {}): CourseEntry => ({ id: 1, name: '章', ...fields })
const fresh = entry({ study_status: 0 })
const studied = entry({ study_status: '1' })
/**
 * Studied, with a quiz that isn't passed: it holds others back only where `learnhg` is on.
 */
const failed = entry({ study_status: 1, tiku_status: 1, record_status: 0 })
const passed = entry({ study_status: 1, tiku_status: 1, record_status: 1 })

const order = '请按顺序从上往下学习'
const quiz = '上一章答题合格才能学习下一章'

// `wanted` and `open` are places in the list, counted from 0. In order, the chapter before the
// wanted one decides; otherwise the open one does, so the failed quiz at place 2 keeps place 0
// closed. With -1 no entry is found, and nothing holds.
it.each<[string, CourseRules, CourseEntry[], wanted: number, open: number, string]>([
  ['the first is never refused', { orderlearn: 1, learnhg: 1 }, [fresh, fresh], 0, 1, ''],
  ['the one before isn’t studied', { orderlearn: 1 }, [fresh, fresh], 1, 0, order],
  ['it is studied', { orderlearn: 1 }, [studied, fresh], 1, 0, ''],
  ['its quiz doesn’t count', { orderlearn: 1 }, [failed, fresh], 1, 0, ''],
  ['its quiz counts', { orderlearn: 1, learnhg: 1 }, [failed, fresh], 1, 0, quiz],
  ['its quiz is passed', { orderlearn: 1, learnhg: 1 }, [passed, fresh], 1, 0, ''],
  ['without an order the open one counts', { learnhg: 1 }, [fresh, fresh, failed], 0, 2, quiz],
  ['the open one itself', { learnhg: 1 }, [fresh, failed], 1, 1, ''],
  ['no chapter is open', { learnhg: 1 }, [failed, fresh], 1, -1, ''],
])('%s', (_, rules, entries, wanted, open, gate) => expect(gateOf(rules, entries, wanted, open)).toBe(gate))

// A price of '0.00' makes the course free, but a missing price doesn't.
it.each([
  [{ price: '39.00' }, {}, false],
  [{ price: '39.00' }, { ismianfei: '1' }, true],
  [{ price: '39.00', ispay: 1 }, {}, true],
  [{ price: '0.00' }, {}, true],
  [{}, {}, false],
])('of a course with %o the chapter %o may be opened: %s', (rules, fields, may) =>
  expect(mayOpen(rules, entry(fields))).toBe(may),
)

// A progress of 0 counts as not set, so the free chapter reads as a preview. Text that isn't a
// number is shown as it stands.
it.each([
  [{ jindu: '53.0', kctype: 3 }, '53%'],
  [{ jindu: 0, ismianfei: 1 }, '试看'],
  [{ jindu: '', ismianfei: 0 }, ''],
  [{ jindu: '已学完', kctype: 1 }, '已学完'],
  [{ jindu: '已学完', kctype: 2 }, '已学完'],
  [{ jindu: '100', kctype: 1 }, '100%'],
])('%o reads "%s"', (fields, text) => expect(progressText(entry(fields))).toBe(text))

// The course quiz needs `count` to reach `kccount`: '3' against 3 is enough, 2 isn't. `learnhg`
// withholds it, yet a quiz already taken shows its records even under empty rules.
it('quizzes are offered where they count, and their records once they are taken', () => {
  const quizzes = [fresh, studied, failed, passed].map((one) => quizOf({ learnhg: 1 }, one))
  expect(quizzes).toEqual([undefined, undefined, 'take', 'records'])
  expect(quizOf({}, failed)).toBeUndefined()
  const rules = { isdt: 1, count: '3', kccount: 3 }
  expect(courseQuizOf(rules, false)).toBe('take')
  expect(courseQuizOf({ ...rules, count: 2 }, false)).toBeUndefined()
  expect(courseQuizOf({ ...rules, learnhg: 1 }, false)).toBeUndefined()
  expect(courseQuizOf({}, true)).toBe('records')
})

// Without `learnhg` the failed quiz is ignored, so nothing is left and the course starts over.
// With it, the search passes over place 0 and stops at the failed quiz at place 1.
it.each([
  [{}, [fresh, fresh], '开始学习'],
  [{}, [{ ...studied, jindu: '已学完' }, fresh], '继续学习'],
  [{}, [studied, failed], '重新学习'],
  [{ learnhg: 1 }, [passed, failed, fresh], '去答题'],
])('with %j the course of %j is entered by "%s"', (rules, entries, word) =>
  expect(studyWord(rules, entries)).toBe(word),
)
