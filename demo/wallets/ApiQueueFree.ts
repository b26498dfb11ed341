/*
 * Exchanges frozen credit for spendable funds and shows the member's places in a queue, which can
 * be given up for a packet of money. The amount listed by index and the one paid by quitHb both
 * come from packetOf.
 */
import { memberOf, pageOf, refuse, type AnswerOf, type Ask } from '../ask'
import { earn, fundLog, pay } from '../funds'
import { numberOf, places, type Place } from './queue-places'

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
  // The same amount leaves both score and freeze_credit, matching the rate of 1 in score2money.
  pay(member, 'score', money, '冻结账户兑换')
  pay(member, 'freeze_credit', money, '冻结账户兑换')
  earn(member, ask.data.paytype === 'commission' ? 'commission' : 'money', money, '冻结账户兑换')
  return { status: 1, msg: '兑换成功' }
}

export function exchangelog(ask: Ask) {
  // The remark is the only mark of an exchange, so this text must stay the same as in subExchange.
  const exchanges = fundLog(memberOf(ask), 'freeze_credit').filter(({ remark }) => remark === '冻结账户兑换')
  return { status: 1, datalist: pageOf(exchanges, ask) }
}

/** What who leaves the queue gets in place of the rest. */
const packetOf = ({ money, given, status }: Place) => (status ? 0 : Math.round((money - given) * 10) / 100)

export function index(ask: Ask): AnswerOf<'ApiQueueFree/index'> {
  const { status, keyword = '' } = ask.data
  const found = places
    .of(ask)
    .rows.filter((place) => place.status === Number(status))
    .filter(({ title, ordernum }) => `${title}${ordernum}`.includes(keyword))
  // Paging comes first, so queue numbers are worked out just for the rows shown. money is replaced
  // by the packet, a tenth of the rest: 100 with 40 given leaves 60 and shows 6.00.
  const datalist = pageOf(found, ask).map((place) => ({
    ...place,
    queue_no: numberOf(place),
    money: packetOf(place).toFixed(2),
  }))
  return { status: 1, datalist }
}

export function quitHb(ask: Ask) {
  const place = places.of(ask).find(ask.data.id)
  // A packet of 0 counts as false, so a place already left, or one with nothing remaining, is
  // refused.
  const packet = packetOf(place) || refuse('您已不在排队')
  // From here packetOf gives 0 for this place, so a second request cannot be paid again.
  place.status = 2
  earn(memberOf(ask), 'money', packet, '排队红包')
  return { status: 1, msg: '红包已发到余额' }
}
