import { memberOf, pageOf, type AnswerOf, type Ask } from '../ask'
import { earn, fundLog, pay } from '../funds'
import { ofMember } from '../records'

export function exchangeInfo(ask: Ask) {
  return {
    status: 1,
    freeze_credit: memberOf(ask).funds.freeze_credit.toFixed(2),
    wallet: [
      { type: 'money', title: '余额', img: '' },
      { type: 'commission', title: '奖励金', img: '' },
    ],
    sysset: { score2money: 1, withdraw_desc: '兑换后立即到账，同时扣除相应积分。' },
  }
}

export function subExchange(ask: Ask) {
  const member = memberOf(ask)
  const money = Number(ask.data.money)
  pay(member, 'score', money, '冻结账户兑换')
  pay(member, 'freeze_credit', money, '冻结账户兑换')
  earn(member, ask.data.paytype === 'commission' ? 'commission' : 'money', money, '冻结账户兑换')
  return { status: 1, msg: '兑换成功' }
}

export function exchangelog(ask: Ask) {
  const exchanges = fundLog(memberOf(ask), 'freeze_credit').filter(({ remark }) => remark === '冻结账户兑换')
  return { status: 1, datalist: pageOf(exchanges, ask) }
}

const queue = ofMember<{
  id: number
  title: string
  ordernum: string
  queue_no: number
  money: string
  status: number
}>(() => [
  { title: '手作陶杯订单返现', ordernum: '20261201093011', queue_no: 6, money: '3.60', status: 0 },
  { title: '露营灯订单返现', ordernum: '20261128174502', queue_no: 2, money: '8.00', status: 0 },
  { title: '高山绿茶订单返现', ordernum: '20261102110926', queue_no: 0, money: '0', status: 1 },
])

export function index(ask: Ask): AnswerOf<'ApiQueueFree/index'> {
  const { status, keyword = '' } = ask.data
  const found = queue
    .of(ask)
    .rows.filter(
      (entry) => entry.status === Number(status) && `${entry.title}${entry.ordernum}`.includes(keyword),
    )
  return { status: 1, datalist: pageOf(found, ask) }
}

export function quitHb(ask: Ask) {
  const { money } = queue.of(ask).find(ask.data.id)
  queue.of(ask).change(ask.data.id, { status: 2, money: '0' })
  earn(memberOf(ask), 'money', Number(money), '排队红包')
  return { status: 1, msg: '红包已发到余额' }
}
