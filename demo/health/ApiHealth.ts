/*
 * Runs a self-assessment from the form to the result. `saveFormInfo` keeps the person's details
 * and opens a sheet, `question` hands out that sheet's questions and scores the answers, and
 * `result` reads the stored record. The sheet number returned as `fid` ties these steps together,
 * so the form has to be saved before the questions are asked for.
 */
import type { AssessmentRecord } from '@/records/health'
import { oneOf, pageOf, type AnswerOf, type Ask, type Endpoint, type Fields } from '../ask'
import { nearestFirst } from '../merchants/distance'
import { merchants } from '../merchants/merchants'
import { answersOf, ofMember, oneOfMember } from '../records'
import { timeText } from '../texts'

/**
 * The place of an option is its id, from 0 to 3. The scoring in `question` takes 3 as the most a
 * question can give, so a further option would need that factor changed as well.
 */
const options = ['从不', '偶尔', '经常', '几乎每天'].map((name, id) => ({ id, name }))

const assessments = [
  {
    id: 1,
    name: '睡眠质量自评',
    desc: '六道题，两分钟了解最近一个月的睡眠',
    pic: '/upload/bedding.svg',
    content: '<p>请按最近一个月的实际情况选择，没有对错。</p>',
    questions: [
      '入睡需要半小时以上',
      '半夜醒来难以再睡',
      '清晨比预想醒得早',
      '白天感到困倦',
      '睡前一小时还在看手机',
      '需要靠药物入睡',
    ],
  },
]
const meanings = ['睡眠很好', '睡眠一般', '睡眠较差，建议咨询医生']

/**
 * For each member, the sheets opened so far and, under `last`, the details that prefill the next
 * form.
 */
const forms = oneOfMember((): Fields => ({ sheets: [] }))
const records = ofMember<AssessmentRecord & { id: number }>()
const assessmentOf = (id: unknown) => oneOf(assessments, id, '量表不存在')

export const index = (ask: Ask): AnswerOf<'ApiHealth/index'> => ({
  status: 1,
  datalist: pageOf(assessments, ask),
})

export function main(ask: Ask): AnswerOf<'ApiHealth/main'> {
  const bidlist = nearestFirst(merchants, ask)
  return { status: 1, data: assessmentOf(ask.data.id), bidlist, form: forms.of(ask).last ?? {}, custom: {} }
}

export function saveFormInfo(ask: Ask) {
  const own = forms.of(ask)
  const { name, sex, age, tel, address, bid, ha_id } = ask.data
  // Called only for its check, before anything is stored for an unknown assessment.
  assessmentOf(ha_id)
  own.last = { name, sex, age, tel, address, bid }
  // `push` returns the new length, so the first sheet is number 1 and readers subtract 1.
  return { status: 1, fid: own.sheets.push({ ha_id }) }
}

export const question: Endpoint = {
  get(ask) {
    const { name, questions } = assessmentOf(forms.of(ask).sheets[ask.data.fid - 1]?.ha_id)
    return { status: 1, name, datalist: questions.map((title, id) => ({ id, title, options })) }
  },
  post(ask) {
    const sheet = forms.of(ask).sheets[ask.data.fid - 1]
    // A missing sheet passes on an undefined id here, leaving it to `assessmentOf` to deal with.
    const { name, questions } = assessmentOf(sheet?.ha_id)
    const score = Object.values(ask.data.answers as Record<string, number>).reduce(
      (sum, one) => sum + Number(one),
      0,
    )
    // Splits the range into three equal parts: with six questions the highest score is 18, so 0 to
    // 5 gives the first meaning, 6 to 11 the second and 12 up the third. The full score would come
    // to 3, hence the cap at 2.
    const result = meanings[Math.min(2, Math.floor((score / (questions.length * 3)) * 3))]
    // Sent again after a lost answer, it is the same sheet.
    sheet.record ??= records.of(ask).add({
      name,
      score,
      result,
      createtime: timeText(),
      content: '<p>结果仅供参考，不能代替诊断。</p>',
    })
    return { status: 1, id: sheet.record.id }
  },
}

export const result = (ask: Ask): AnswerOf<'ApiHealth/result'> => ({
  status: 1,
  data: records.of(ask).find(ask.data.id),
})

export const { list: record } = answersOf(records)
