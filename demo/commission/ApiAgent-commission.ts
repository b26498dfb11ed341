/*
 * Answers for what a member earns by recommending: sums, the signature, moving it to the balance,
 * withdrawal, log and poster. What can be used stands in funds.commission, and the survey adds
 * what paid orders of the team are still to bring. The log joins two sources, the fund's own
 * changes and finished orders from before them. Dividends are fixed samples here and touch no
 * funds.
 */
import { memberOf, pageOf, refuse, type AnswerOf, type Ask } from '../ask'
import { earn, fundLog, pay, startingFunds } from '../funds'
import { isDistributor, type Member } from '../members'
import { oneOfMember } from '../records'
import { cards } from '../wallets/cards'
import { withdrawalOf, withdrawals } from '../wallets/withdrawals'
import { broughtBy, rewardedBy, rewardRemark } from '../orders/promises'
import { teamOrders } from './team'
import { inDays } from '../texts'
import { posterOf } from '../drawings/poster'

const daysAgo = (days: number) => inDays(-days)

/** Yuan that the operator is about to share out. */
const dividends: Record<string, string> = { gudong: '12.50', team: '8.36', area: '0' }

export function commissionSurvey(ask: Ask): AnswerOf<'ApiAgent/commissionSurvey'> {
  const member = memberOf(ask)
  const own = withdrawals.of(member).rows.filter(({ fund }) => fund === 'commission')
  // Yuan of the withdrawals at one status; with none the sum is 0 and shows as 0.00.
  const sum = (status: number) => own.reduce((all, row) => all + (row.status === status ? row.money : 0), 0)
  // What is paid for and hasn't been received yet.
  const expected = teamOrders(member)
    .filter(({ order }) => [1, 2, 8].includes(order.status))
    .reduce((all, { order }) => all + broughtBy(order, 'commission'), 0)
  return {
    status: 1,
    userinfo: {
      commission: member.funds.commission.toFixed(2),
      commission_yj: expected.toFixed(2),
    },
    count0: sum(0).toFixed(2),
    count1: sum(1).toFixed(2),
    count3: sum(3).toFixed(2),
    comwithdraw: 1,
    commission2money: 1,
    commission_money_exchange_num: 0.5,
    showfenhong: true,
    hasYeji: true,
    fhtype_arr: Object.keys(dividends),
    uplv_agree: isDistributor(member) && !signatures.of(member).signature ? 1 : 0,
    agree_content: '<p>金牌推广员须如实介绍商品，不得承诺收益。</p><p>违反时恢复为普通会员。</p>',
  }
}

/** The demo's member who earns by recommending has a new level to sign for. */
const signatures = oneOfMember(() => ({ signature: '' }))

export function signature(ask: Ask) {
  // refuse throws on an empty signature, before anything is assigned. Once signed, the survey's
  // uplv_agree turns to 0.
  signatures.of(ask).signature = ask.data.signature || refuse('请先签字')
  return { status: 1, msg: '签署成功' }
}

export function get_fenhong(ask: Ask): AnswerOf<'ApiAgent/get_fenhong'> {
  memberOf(ask)
  const fenhong_yj = dividends[String(ask.data.fhtype)]
  // An unknown kind answers an empty text, while area, at 0, still gets an object.
  return { status: 1, data: fenhong_yj === undefined ? '' : { fenhong_yj } }
}

export function commission2money(ask: Ask) {
  const member = memberOf(ask)
  const money = Number(ask.data.money)
  if (money > member.funds.commission) refuse('奖励金不足')
  // 100 yuan cost 50 points. They go first, so if that payment throws, commission and balance
  // haven't changed yet. The rate must match commission_money_exchange_num, which the survey
  // tells.
  pay(member, 'score', money * 0.5, '奖励金转余额')
  pay(member, 'commission', money, '转到余额')
  earn(member, 'money', money, '奖励金转入')
  return { status: 1, msg: '转入成功' }
}

export const commissionWithdraw = withdrawalOf('commission', '奖励金提现', (ask) => ({
  selectbank: true,
  bank: cards.of(ask).rows.find(({ isdefault }) => isdefault) ?? '',
  userinfo: { commission_withdraw_score: memberOf(ask).funds.commission_withdraw_score },
  sysset: {
    comwithdrawmin: '10.00',
    comwithdrawfee: '0.6',
    comwithdrawmul: 0,
    comwithdrawbl: 100,
    commissionrecord_withdrawlog_show: 1,
  },
}))
/**
 * The same endpoint under a second spelling of its name.
 */
export const commissionwithdraw = commissionWithdraw

export function commissionlog(ask: Ask) {
  const member = memberOf(ask)
  const taken = withdrawals.of(member).rows.filter(({ fund }) => fund === 'commission')
  // Withdrawals show for st 1, as text or number; anything else, also none, gives the changes.
  const rows = String(ask.data.st) === '1' ? taken : changesOf(member)
  return { status: 1, datalist: pageOf<object>(rows, ask), set: { commission_service_fee_show: 1 } }
}

function changesOf(member: Member): object[] {
  const own = fundLog(member, 'commission').map((row) => ({ ...row, money: row.commission }))
  // Those of the samples had come before the log began.
  let after = startingFunds().commission
  const earned = teamOrders(member)
    .filter(({ mate, order }) => !mate.member.inviter && order.status === 3)
    .map(({ mate, order }) => {
      const money = broughtBy(order, 'commission')
      const row = {
        id: 80000 + order.id,
        remark: rewardRemark,
        money: money.toFixed(2),
        after: after.toFixed(2),
        service_fee: '0.50',
        createtime: order.createtime,
        order: rewardedBy(order, mate.member),
      }
      // Reckons backwards from the starting commission: with 20 at the start and orders that
      // brought 3 and 5, the rows tell 20.00 and 17.00. The orders must come newest first for this
      // to hold.
      after -= money
      return row
    })
  // The log's own rows are the newer ones, so they lead.
  return [...own, ...earned]
}

export function fhlog(ask: Ask) {
  memberOf(ask)
  // Thirteen rows, 30 days apart from yesterday back. Month 0 gives 12.50, month 1 gives 12.00,
  // month 2 is a deduction of -1.20, and ids fall from 13 to 1.
  const rows = Array.from({ length: 13 }, (_, month) => ({
    id: 13 - month,
    remark: month % 4 === 2 ? '退款扣回分红' : '股东分红',
    createtime: Math.round(daysAgo(month * 30 + 1).getTime() / 1000),
    copies: month % 3 ? '' : 3,
    commission: month % 4 === 2 ? '-1.20' : (12.5 - month / 2).toFixed(2),
  }))
  return { status: 1, data: pageOf(rows, ask) }
}

/** What a member shows to others, who join their team with it. */
export function poster(ask: Ask): AnswerOf<'ApiAgent/poster'> {
  return { status: 1, poster: posterOf(ask, 'invitation') }
}
