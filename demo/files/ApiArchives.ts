/*
 * Shows members what a store has noted about them: `index` lists the records, and `detail` joins
 * one of them with the description of its fields.
 */
import type { FormRecord } from '@/records/form-record'
import type { AnswerOf, Ask } from '../ask'
import { answersOf, ofMember } from '../records'

/** What a store has noted down of each member. */
const files = ofMember<FormRecord>(() => [
  {
    status: 1,
    title: '到店评估',
    createtime: '2026-03-08 10:20:00',
    form0: '睡眠浅，容易醒',
    form1: '每周两次',
  },
  { status: 1, title: '首次登记', createtime: '2026-01-15 15:02:00', form0: '肩颈酸痛', form1: '先试一次' },
])
/**
 * In the order of `form0` and `form1`: first the condition, then the advice.
 */
const formcontent = [
  { key: 'textarea', val1: '情况', val12: 1 },
  { key: 'input', val1: '建议', val12: 1 },
]

export const { list: index } = answersOf(files)

export const detail = (ask: Ask): AnswerOf<'ApiArchives/detail'> => ({
  status: 1,
  detail: { ...files.of(ask).find(ask.data.id), formcontent },
})
