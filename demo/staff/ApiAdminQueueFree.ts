import { pageOf, type AnswerOf, type Ask } from '../ask'
import { merchants } from '../merchants/merchants'
import { memberWith } from '../members'
import { ofAll } from '../records'
import { timeText } from '../texts'
import { staffOf } from './staff'

interface Place {
  id: number
  bid: number
  money: number
  given: number
  no: number
  createtime: string
  status: 0 | 1
}

const places = ofAll<Place>(
  [120, 58, 36, 300].map((money, at) => ({
    bid: (at % 3) + 1,
    money,
    given: at === 3 ? money : money * 0.1 * at,
    no: at + 1,
    createtime: timeText(),
    status: at === 3 ? 1 : 0,
  })),
)

const waiting = () => places.rows.filter(({ status }) => !status).sort((a, b) => a.no - b.no)
/** Nobody shares a number, and none is left out. */
const lineUp = (row: Place[]) => row.forEach((place, at) => (place.no = at + 1))

export function index(ask: Ask): AnswerOf<'ApiAdminQueueFree/index'> {
  staffOf(ask, 'product')
  const { id: mid, nickname, tel } = memberWith('13800000002')
  const found = places.rows
    .filter(({ status }) => status === Number(ask.data.status))
    .sort((a, b) => a.no - b.no)
  const datalist = pageOf(found, ask).map(({ id, bid, money, given, no, createtime, status }) => ({
    id,
    status,
    mid,
    nickname,
    tel,
    ordernum: `PD2026122400${id}`,
    bname: merchants[bid - 1].name,
    money: money.toFixed(2),
    money_give: given.toFixed(2),
    createtimeFormat: createtime,
    ...(status
      ? { statusLabel: '已完成' }
      : { statusLabel: '排队中', queue_no: no, queue_noLabel: `第${no}位`, show_changeno: true }),
  }))
  return { status: 1, datalist }
}

export function quit_queue(ask: Ask) {
  staffOf(ask, 'product')
  places.remove(ask.data.id)
  lineUp(waiting())
  return { status: 1, msg: '已退出排队' }
}

export function changeno(ask: Ask) {
  staffOf(ask, 'product')
  const no = Number(ask.data.no)
  if (!(Number.isInteger(no) && no > 0)) return { status: 0, msg: '请输入正确的排队号' }
  const moved = places.find(ask.data.id, '排队记录不存在')
  const row = waiting().filter((place) => place !== moved)
  row.splice(no - 1, 0, moved)
  lineUp(row)
  return { status: 1, msg: '修改成功' }
}
