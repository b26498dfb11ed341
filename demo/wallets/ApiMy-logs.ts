/*
 * Provides the logs of the member's funds, nearly all through logOf with just the name of the
 * fund. The money log is built by hand because it also offers top-ups and withdrawals as separate
 * tabs. The points held at a merchant come from a single fund and are shown as one row.
 */
import { memberOf, pageOf, type AnswerOf, type Ask } from '../ask'
import { fundLog, isTopUp } from '../funds'
import { merchants } from '../merchants/merchants'
import { logOf, otherFund, withdrawals } from './withdrawals'

export function moneylog(ask: Ask) {
  const changes = fundLog(memberOf(ask), 'money').map((row) => ({
    ...row,
    money: row.money!.toFixed(2),
    after: row.after.toFixed(2),
    status: 1,
  }))
  // Each tab is a function, so only the list asked for is built. A missing or unknown st finds no
  // function and ends in an empty list.
  const rows = {
    0: () => changes,
    1: () => changes.filter(isTopUp),
    2: () => withdrawals.of(ask).rows.filter(({ fund }) => fund === 'money'),
  }[Number(ask.data.st) as 0 | 1 | 2]
  return { status: 1, data: pageOf<object>(rows?.() ?? [], ask), showstatus: [1, 1, 1] }
}

export const scorelog = logOf('score')
export const digital_rights = logOf('digital_rights')
export const gongxianLog = logOf('gongxian')
export const fuchi = logOf('fuchi_money')
/**
 * otherFund is passed as a function because the fund depends on the request.
 */
export const othermoneylog = logOf(otherFund, '1', 'money')
export const frozen_moneylog = logOf('frozen_money')
export const yuebaolog = logOf('yuebao_money', '1')
export const rechargeyj_log = logOf('rechargeyj_money', '1')
export const xiaofeimoneylog = logOf('xiaofei_money')
export const fhcopieslog = logOf('fhcopies')
export const tongzhenglog = logOf('tongzheng')
export const freezecreditlog = logOf('freeze_credit')
export const commissionwithdrawscorelog = logOf('commission_withdraw_score')
export const activecoinlog = logOf('active_coin')
export const scoreweightlog = logOf('buy_fenhong_score_weight')
export const silvermoneylog = logOf('silvermoney')
export const goldmoneylog = logOf('goldmoney')

/** All of it lies at one merchant. */
export function bscore(ask: Ask): AnswerOf<'ApiMy/bscore'> {
  const { bscore, score } = memberOf(ask).funds
  // The first merchant stands for the whole balance, so the list must not be empty.
  const [{ id, name, logo }] = merchants
  return {
    status: 1,
    datalist: pageOf([{ bid: id, name, logo, score: bscore }], ask),
    mybscore: bscore,
    myscore: score,
  }
}
/**
 * undefined leaves the second argument unset so that the third can be given.
 */
export const bscorelog = logOf('bscore', undefined, 'score')
export const overdraftdetail = logOf('overdraft_money')
export const servicefee_log = logOf('service_fee')
