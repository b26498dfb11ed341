import { isAsked, oneOf, pageOf, type AnswerOf, type Ask } from '../ask'
import { reimbursements } from './reimbursements'

const all = () => reimbursements.all.flatMap(({ rows }) => rows)
const recordOf = ({ data }: Ask) => oneOf(all(), data.id, '记录不存在')

export function recordlist(ask: Ask): AnswerOf<'ApiAdminInvoiceBaoxiao/recordlist'> {
  const found = all()
    .filter(({ nickname, realname, tel, status }) => isAsked(ask, status, `${nickname} ${realname} ${tel}`))
    .sort((a, b) => b.id - a.id)
  return { status: 1, datalist: pageOf(found, ask) }
}

export function edit(ask: Ask): AnswerOf<'ApiAdminInvoiceBaoxiao/edit'> {
  return { status: 1, data: recordOf(ask) }
}

export function save(ask: Ask) {
  Object.assign(recordOf(ask), ask.data.info)
  return { status: 1, msg: '保存成功' }
}
