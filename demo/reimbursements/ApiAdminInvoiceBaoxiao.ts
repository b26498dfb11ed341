/*
 * Lets the operator's finance staff list, open and edit the invoices of all members. Each endpoint
 * starts from the same gathered list, so a record that the asker may not see can't be opened or
 * saved either.
 */
import { isAsked, oneOf, pageOf, type AnswerOf, type Ask } from '../ask'
import { memberWith, regular } from '../members'
import { staffOf } from '../staff/staff'
import { reimbursements } from './reimbursements'

/** What members are paid is the operator's business. */
function all(ask: Ask) {
  if (staffOf(ask, 'finance').bid) return []
  // Called for its side effect: a member's samples are made when first asked for, and `all` holds
  // only what has been made.
  reimbursements.of(memberWith(regular))
  return reimbursements.all.flatMap(({ rows }) => rows)
}
const recordOf = (ask: Ask) => oneOf(all(ask), ask.data.id, '记录不存在')

export function recordlist(ask: Ask): AnswerOf<'ApiAdminInvoiceBaoxiao/recordlist'> {
  const found = all(ask)
    .filter(({ nickname, realname, tel, status }) => isAsked(ask, status, `${nickname} ${realname} ${tel}`))
    .sort((a, b) => b.id - a.id)
  return { status: 1, datalist: pageOf(found, ask) }
}

export function edit(ask: Ask): AnswerOf<'ApiAdminInvoiceBaoxiao/edit'> {
  return { status: 1, data: recordOf(ask) }
}

export function save(ask: Ask) {
  // This is the very object in the member's own list, so their app shows the change.
  Object.assign(recordOf(ask), ask.data.info)
  return { status: 1, msg: '保存成功' }
}
