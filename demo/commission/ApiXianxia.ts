/*
 * Keeps payments between a member and teammates that are settled outside the program, and a stock
 * of coupons to send. Each member has their own payments, created from the first four of the team.
 * The two logs read the same rows and differ in who counts as payer. The three actions only set
 * the status, which moves a payment to another tab of both logs.
 */
import { memberOf, pageOf, refuse, type AnswerOf, type Ask } from '../ask'
import { levelNameOf, levels } from '../member/levels'
import { oneOfMember, ofMember } from '../records'
import { timeText } from '../texts'
import { teamOf, teammateWith, type Teammate } from './team'

interface Payment {
  id: number
  mate: Teammate
  commission: string
  remark: string
  /**
   * 0 waits for payment, 1 has a proof, 2 is confirmed, 3 is disputed. The samples start with one
   * of each, at 50.00, 62.00, 74.00 and 86.00.
   */
  status: number
  createtime: string
  pic: string
  objection?: string
}

/** Four that the member pays, each in another state. */
const payments = ofMember<Payment>((member) =>
  teamOf(member)
    .slice(0, 4)
    .map((mate, status) => ({
      mate,
      commission: (50 + status * 12).toFixed(2),
      remark: '推荐新会员奖励',
      status,
      createtime: timeText(),
      pic: status ? '/upload/notebook.svg' : '',
    })),
)

const personOf = ({ member }: Teammate) => ({
  headimg: member.headimg,
  nickname: member.nickname,
  tel: member.tel,
  levelname: levelNameOf(member),
})

/**
 * Without st the unpaid ones are shown.
 */
const ofTab = (ask: Ask) => payments.of(ask).rows.filter(({ status }) => status === Number(ask.data.st ?? 0))

export function commissionlog(ask: Ask) {
  // Takes mate out of the spread, so the answer carries the few fields from personOf and not the
  // whole teammate.
  const rows = ofTab(ask).map(({ mate, ...payment }) => ({
    ...payment,
    ...personOf(mate),
    mid: memberOf(ask).id,
    tomid: mate.member.id,
  }))
  return { status: 1, datalist: pageOf(rows, ask) }
}

/** The same payments, as if they came to the member. */
export function membercommissionlog(ask: Ask) {
  const rows = ofTab(ask).map(({ mate, ...payment }) => {
    const { headimg, nickname, tel, levelname } = personOf(mate)
    const payer = { s_headimg: headimg, s_nickname: nickname, s_tel: tel, s_levelname: levelname }
    // The direction is turned round against commissionlog: the teammate is mid, who pays, and the
    // asker is tomid.
    return { ...payment, ...payer, mid: mate.member.id, tomid: memberOf(ask).id }
  })
  return { status: 1, datalist: pageOf(rows, ask) }
}

export function commissionloginfo(ask: Ask): AnswerOf<'ApiXianxia/commissionloginfo'> {
  const { mate, ...payment } = payments.of(ask).find(ask.data.id)
  return {
    status: 1,
    detail: { ...payment, ...personOf(mate), mid: memberOf(ask).id, tomid: mate.member.id },
  }
}

export function sendCommission(ask: Ask) {
  // Refuses before the change, so a payment without a picture keeps its status.
  if (!ask.data.pic) refuse('请上传打款凭证')
  payments.of(ask).change(ask.data.id, { pic: ask.data.pic, status: 1 })
  return { status: 1, msg: '提交成功，等待对方确认' }
}

export function confirmCommission(ask: Ask) {
  payments.of(ask).change(ask.data.id, { status: 2 })
  return { status: 1, msg: '已确认收款' }
}

export function objection(ask: Ask) {
  // The reason is stored on the payment, so the logs and commissionloginfo return it from then on.
  payments.of(ask).change(ask.data.id, { status: 3, objection: ask.data.reason })
  return { status: 1, msg: '已提交，请与对方核对' }
}

const stocks = oneOfMember(() => ({ coupons: 20 }))

export function myteam(ask: Ask): AnswerOf<'ApiXianxia/myteam'> {
  const { keyword = '', mid } = ask.data
  // Rows must have exactly this pid, so one depth is listed; deeper ones need a request with their
  // own mid.
  const above = mid ? teammateWith(ask, mid).member.id : memberOf(ask).id
  const rows = teamOf(ask)
    .filter(({ pid, member }) => pid === above && `${member.nickname}${member.tel}`.includes(keyword))
    .map((mate) => ({
      ...personOf(mate),
      id: mate.member.id,
      pid: mate.pid,
      createtime: timeText(new Date(mate.member.joined * 1000)),
    }))
  return {
    status: 1,
    datalist: pageOf(rows, ask),
    userlevel: { team_month_data: 1 },
    team_auth: 1,
    all_level: levels.map(({ id, name }) => ({ id, name })),
    couponnum: stocks.of(ask).coupons,
  }
}

export function sendCoupon(ask: Ask) {
  const stock = stocks.of(ask)
  const count = Number(ask.data.send_num)
  // Called for its refusal alone, before the stock is touched.
  teammateWith(ask, ask.data.id)
  // The negation also catches NaN. After 5 of 20 are sent, 15 may follow but 16 are refused.
  if (!(count > 0) || count > stock.coupons) refuse('剩余数量不足')
  stock.coupons -= count
  return { status: 1, msg: '发放成功' }
}
