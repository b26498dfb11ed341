/*
 * Holds the quizzes and what each member has made of them. A quiz is known by its course and
 * chapter together, with chapter 0 for the whole course, and attempts carry the same pair, so
 * `quizOf` and `takenOf` must read ids alike.
 */
import type { QuizFault, QuizRecord } from '@/records/course'
import type { Ask } from '../ask'
import type { Member } from '../members'
import { ofMember } from '../records'

interface QuizQuestion {
  title: string
  /** The first is right. */
  options: string[]
  explain?: string
}

interface Quiz {
  kcid: number
  /** Of one chapter; 0: of the whole course. */
  mlid: number
  name: string
  questions: QuizQuestion[]
}

const quizzes: Quiz[] = [
  {
    kcid: 1,
    mlid: 0,
    name: '泡茶结业测试',
    questions: [
      {
        title: '第一次喝茶，建议从哪一类开始？',
        options: ['白茶', '黑茶'],
        explain: '白茶清淡，不容易泡苦。',
      },
      { title: '六大茶类的差别主要在于？', options: ['发酵程度', '产地远近'] },
    ],
  },
  {
    kcid: 2,
    mlid: 21,
    name: '先清空，再分类',
    questions: [{ title: '整理抽屉的第一步是？', options: ['全部拿出来', '买收纳盒'] }],
  },
]

/**
 * A missing, empty or non-numeric `mlid` becomes 0 and so asks for the quiz of the whole course.
 */
export const quizOf = (kcid: unknown, mlid: unknown) =>
  quizzes.find((quiz) => quiz.kcid === Number(kcid) && quiz.mlid === (Number(mlid) || 0))

interface TakenQuiz extends QuizRecord {
  id: number
  kcid: number
  mlid: number
  /**
   * Empty when the quiz was passed.
   */
  faults: QuizFault[]
}

/** Every quiz that was taken, with what was answered wrongly. */
export const takenQuizzes = ofMember<TakenQuiz>()

export const takenOf = (owner: Ask | Member, kcid: unknown, mlid: unknown) =>
  takenQuizzes
    .of(owner)
    .rows.filter((taken) => taken.kcid === Number(kcid) && taken.mlid === (Number(mlid) || 0))

/**
 * One passed attempt is enough; failing again later doesn't take it back.
 */
export const isPassed = (member: Member, kcid: number, mlid: number) =>
  takenOf(member, kcid, mlid).some(({ ispass }) => ispass === 1)
