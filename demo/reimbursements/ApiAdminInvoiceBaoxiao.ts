import { pageOf, refuse, type Ask } from '../ask'
import { reimbursements } from './reimbursements'

const all = () => reimbursements.all.flatMap(({ rows }) => rows)
const recordOf = ({ data }: Ask) => all().find(({ id }) => id === Number(data.id)) ?? refuse('记录不存在')

export function recordlist(ask: Ask) {
  const { st = 'all', keyword = '' } = ask.data
  const found = all()
    .filter(({ status }) => st === 'all' || status === Number(st))
    .filter(({ nickname, realname, tel }) => `${nickname} ${realname} ${tel}`.includes(keyword))
    .sort((a, b) => b.id - a.id)
  return { status: 1, datalist: pageOf(found, ask) }
}

export function edit(ask: Ask) {
  return { status: 1, data: recordOf(ask) }
}

export function save(ask: Ask) {
  Object.assign(recordOf(ask), ask.data.info)
  return { status: 1, msg: '保存成功' }
}
