/*
 * Hands out the questions of a quiz, marks the answers and shows past attempts. Both halves of
 * `tiku` pass through `askedQuiz`, so the same conditions hold for reading and for answering. Each
 * attempt is stored in `takenQuizzes` with its faults, from which the result, the log and the list
 * of errors are read.
 */
import type { QuizFault } from '@/records/course'
import { memberOf, pageOf, refuse, type AnswerOf, type Ask, type Endpoint, type Fields } from '../ask'
import { timeText } from '../texts'
import { giveCertificate } from './certificates'
import { courseWith } from './courses'
import { quizOf, takenOf, takenQuizzes } from './quizzes'
import { isStudied } from './studies'

function askedQuiz(ask: Ask) {
  const { id, mlid } = ask.data
  const member = memberOf(ask)
  const { chapters } = courseWith(id)
  // Without a chapter, the whole course must have been studied. An unknown chapter leaves an empty
  // list, which passes the check below, and is then refused for want of a quiz.
  const wanted = Number(mlid) ? chapters.filter((chapter) => chapter.id === Number(mlid)) : chapters
  if (!wanted.every((chapter) => isStudied(member, chapter))) refuse('学完后才能答题')
  return quizOf(id, mlid) ?? refuse('没有题目')
}

export const tiku: Endpoint = {
  get(ask) {
    const { name, questions } = askedQuiz(ask)
    const datalist = questions.map(({ title, options }, place) => {
      // Ids are given before the order is turned, so the right option keeps id 1 wherever it is
      // shown.
      const answers = options.map((text, id) => ({ id: id + 1, name: text }))
      // The right one doesn't always stand first.
      return { id: place + 1, title, options: place % 2 ? answers : answers.reverse() }
    })
    return { status: 1, name, datalist }
  },

  post(ask) {
    const { kcid, mlid, name, questions } = askedQuiz(ask)
    const answers = (ask.data.answers ?? {}) as Fields
    const faults = questions.flatMap(({ title, options, explain = '' }, place): QuizFault[] => {
      // Answers are keyed by question number from 1. A missing one becomes NaN, which counts as a
      // fault with an empty answer.
      const chosen = Number(answers[place + 1])
      if (chosen === 1) return []
      return [{ id: place + 1, title, answer: options[chosen - 1] ?? '', right_answer: options[0], explain }]
    })
    const total = questions.length
    // One fault is enough to fail: 1 right of 2 gives 0.
    const ispass = faults.length ? 0 : 1
    // This has to be worked out before the attempt is added, or it would find itself and no
    // certificate would be given.
    const isFirst = ispass && !mlid && !takenOf(ask, kcid, 0).some((taken) => taken.ispass)
    const certificate_url = isFirst ? giveCertificate(ask, kcid) : ''
    const createtime = timeText()
    const taken = {
      kcid,
      mlid,
      name,
      total,
      right: total - faults.length,
      ispass,
      faults,
      createtime,
      certificate_url,
    }
    return { status: 1, id: takenQuizzes.of(ask).add(taken).id }
  },
}

export const complete = (ask: Ask): AnswerOf<'ApiKecheng/complete'> => ({
  status: 1,
  detail: takenQuizzes.of(ask).find(ask.data.id, '答题记录不存在'),
})

export const recordlog = (ask: Ask): AnswerOf<'ApiKecheng/recordlog'> => ({
  status: 1,
  datalist: pageOf(takenOf(ask, ask.data.kcid, ask.data.mlid), ask),
})

export const error = (ask: Ask): AnswerOf<'ApiKecheng/error'> => ({
  status: 1,
  datalist: takenQuizzes.of(ask).find(ask.data.id, '答题记录不存在').faults,
})
