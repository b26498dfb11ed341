/*
 * Shows submitted forms: a member's own, those of one form, or a single record, and deletes them.
 * Records hold only answers by position, so each answer joins them with the title and the fields
 * of their form. Stored records are copied and not changed by being shown.
 */
import { isAsked, memberOf, pageOf, type AnswerOf, type Ask } from '../ask'
import { staffCode } from '../drawings/qr'
import { timeText } from '../texts'
import { formRecords, forms } from './forms'

/**
 * A record just submitted has no status of its own and counts as 0. The stored milliseconds become
 * a text under another name.
 */
const shownRecord = (record: (typeof formRecords.rows)[number]) => ({
  ...record,
  title: forms.find(record.formid).name,
  status: record.status ?? 0,
  createtime: timeText(new Date(record.created)),
})

const fieldsOf = (formid: number) => forms.find(formid).content.map((field) => ({ ...field, val12: 1 }))

export function formlog(ask: Ask): AnswerOf<'ApiMy/formlog'> {
  const { id } = memberOf(ask)
  // The title comes from the form, so the records are completed before `isAsked` can search in it.
  const rows = formRecords.rows
    .filter(({ mid }) => mid === id)
    .map((record) => ({ ...shownRecord(record), formcontent: fieldsOf(record.formid) }))
    .filter(({ status, title }) => isAsked(ask, status, title))
  return { status: 1, data: pageOf(rows, ask) }
}

export function formlog2(ask: Ask): AnswerOf<'ApiMy/formlog2'> {
  // A missing, zero or unreadable id falls back to form 1.
  const formid = Number(ask.data.id) || 1
  const rows = formRecords.rows
    .filter((record) => record.formid === formid)
    .map((record) => {
      // Lays the fields out flat beside the answers: the first gives `form0_key`, `form0_val` and
      // `form0_show`. The second field is the one marked as hidden, with `form1_show` at 0.
      const flat = fieldsOf(formid).flatMap(({ key, val1 }, place) => [
        [`form${place}_key`, key],
        [`form${place}_val`, val1],
        [`form${place}_show`, place === 1 ? 0 : 1],
      ])
      return { ...shownRecord(record), ...Object.fromEntries(flat) }
    })
  const queryform = { show_title: 1, log_title: forms.find(formid).name, show_name: 0, show_time: 1 }
  return { status: 1, queryform, data: pageOf(rows, ask) }
}

export function formdetail(ask: Ask): AnswerOf<'ApiMy/formdetail'> {
  memberOf(ask)
  // The record leads to its form, so the request needs to name only the record.
  const record = formRecords.find(ask.data.id)
  return {
    status: 1,
    form: { show_name: 1, show_time: 1, show_audit: 1, payset: 0 },
    formcontent: fieldsOf(record.formid),
    againname: '再次提交',
    detail: {
      ...shownRecord(record),
      hexiao_status: 0,
      fromurl: '/pages/index/index?id=2',
      edit_status: 1,
      againsubmit: 1,
      hexiao_qr: staffCode('form', record.id),
    },
  }
}

export function formdelete(ask: Ask) {
  memberOf(ask)
  formRecords.remove(ask.data.id)
  return { status: 1, msg: '已删除' }
}
