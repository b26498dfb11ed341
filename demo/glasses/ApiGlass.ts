/*
 * Keeps a member's eyeglass prescriptions and answers the texts around them. The endpoints share
 * the member's rows in `prescriptions`: the list shows them with their type in words, while the
 * form in `add` gets the row as it was saved.
 */
import { pageOf, type AnswerOf, type Ask } from '../ask'
import { answersOf } from '../records'
import { prescriptions, shownPrescription } from './prescriptions'

const vision = ['0.5', '0.6', '0.8', '1.0', '1.2', '1.5']
const texts: Record<string, string> = {
  desc: '<p>球镜、柱镜和轴位照着验光单填写，近视为负，远视为正。拿不准的项目可以留空，客服会在加工前与您核对。</p>',
  xieyi: '<p>您填写的视力数据只用于加工眼镜，可以随时在视力档案中删除。</p>',
}

export function myrecord(ask: Ask): AnswerOf<'ApiGlass/myrecord'> {
  const { rows } = prescriptions.of(ask)
  const shown = rows.map(shownPrescription)
  const { id, listrow } = ask.data
  // The chosen one is answered even when there are newer ones.
  if (Number(listrow) === 1 && id) return { status: 1, data: shown.filter((one) => one.id === Number(id)) }
  // A missing or zero `listrow` becomes undefined, which leaves the page's length to `pageOf`.
  return { status: 1, data: pageOf(shown, ask, Number(listrow) || undefined) }
}

export function add(ask: Ask): AnswerOf<'ApiGlass/add'> {
  const detail = prescriptions.of(ask).rows.find(({ id }) => id === Number(ask.data.id))
  // Without a matching row the form gets an empty object and starts blank.
  return { status: 1, set: { vision }, detail: detail ?? {} }
}

export function save(ask: Ask) {
  const { id, ...record } = ask.posted
  return { status: 1, id: prescriptions.of(ask).save(id, record).id, msg: '保存成功' }
}

export const { del } = answersOf(prescriptions)

export const set = (ask: Ask) => ({ status: 1, data: texts[ask.data.field] ?? '' })
