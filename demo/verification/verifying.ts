import { refuse, type Ask, type Fields } from '../ask'
import type { Member } from '../members'
import { ofAll } from '../records'
import { push } from '../socket'
import { now, timeText } from '../texts'
import { meantBy, type Meant } from './meant'

interface Verification extends Fields {
  id: number
  /** The account or store that did it. */
  by: string
  member: Member
  title: string
  createtime: number
  remark: string
}

const done = ofAll<Verification>()

/** Shows what a code stands for, and with `op` "confirm" verifies it. `isOurs` says who may. */
export function verify(
  ask: Ask,
  by: string,
  isOurs: (meant: Meant) => boolean,
  used?: (meant: Meant) => void,
) {
  const { op, hxnum } = ask.data
  const meant = meantBy(ask.data)
  if (!meant) return refuse('核销码无效')
  if (!isOurs(meant)) refuse('这不是本店的核销码')
  if (meant.fault) refuse(meant.fault)
  if (op !== 'confirm') return meant.record
  meant.use(Number(hxnum) || 1)
  note(meant, by)
  used?.(meant)
  return meant.record
}

/** What was verified stands in the log, and its owner hears of it. */
export function note({ member, title }: Pick<Meant, 'member' | 'title'>, by: string, remark = '扫码核销') {
  done.add({ by, member, title, createtime: now(), remark })
  push(member, 'notice', { title: '核销成功', desc: title, tourl: '' })
}

/** The log of an account or a store. */
export function doneBy(by: string, { keyword = '', year = '', month = '' }: Fields = {}): Fields[] {
  return done.rows
    .filter((row) => row.by === by && row.member.nickname.includes(keyword))
    .filter((row) => !month || monthOf(row).join() === [year, month].join())
    .map(({ id, member: { headimg, nickname }, title, createtime, remark }) => ({
      id,
      headimg,
      nickname,
      title,
      createtime,
      remark,
    }))
}

/** "2026年", "7月" */
export function monthOf({ createtime }: Fields): [year: string, month: string] {
  const [year, month] = timeText(new Date(createtime * 1000)).split('-')
  return [`${year}年`, `${Number(month)}月`]
}
