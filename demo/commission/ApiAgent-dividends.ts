/*
 * Answers requests for dividend, team order and ranking lists with made-up or derived amounts. The
 * dividend endpoints are closures from one factory, so they differ only in remark, first amount
 * and number of months. The order lists work on what teamOrders finds. Totals are taken over all
 * rows before pageOf gets them.
 */
import { memberOf, pageOf, type AnswerOf, type Ask } from '../ask'
import { teamOf, teamOrders } from './team'
import { now } from '../texts'

/**
 * Gives a time in seconds, one day further back than whole 30-day months: 0 is yesterday, 2 is 61
 * days ago.
 */
const monthsAgo = (months: number) => now() - (months * 30 + 1) * 86_400

/** A kind of dividend, paid month by month. */
const paidFor = (remark: string, monthly: number, months: number) => (ask: Ask) => {
  memberOf(ask)
  const rows = Array.from({ length: months }, (_, month) => ({
    id: months - month,
    remark,
    createtime: monthsAgo(month),
    commission: (monthly - month * 0.35).toFixed(2),
  }))
  // Adds the rounded texts, so the total agrees with the rows: 3.2 over 2 months gives 3.20 and
  // 2.85, hence 6.05.
  const sum = rows.reduce((all, { commission }) => all + Number(commission), 0)
  return { status: 1, fenhong: sum.toFixed(2), datalist: pageOf(rows, ask) }
}

export const fenhong = paidFor('股东分红', 12.5, 13)
export const teamfenhong = paidFor('团队分红', 8.36, 6)
export const areafenhong = paidFor('杭州市分红', 3.2, 2)
export const touzifenhong = paidFor('投资分红', 20, 3)
export const fenhong_huiben = paidFor('回本分红', 5, 4)
export const business_teamfenhong = paidFor('山野茶铺分红', 6.4, 2)

export function fhorder(ask: Ask): AnswerOf<'ApiAgent/fhorder'> {
  const rows = teamOrders(memberOf(ask)).map(({ order: { id, ordernum, totalprice, createtime } }) => ({
    id,
    ordernum,
    totalprice,
    createtime,
    commission: (Number(totalprice) * 0.01).toFixed(2),
  }))
  return { status: 1, datalist: pageOf(rows, ask) }
}

export function orderYeji(ask: Ask) {
  const rows = teamOrders(memberOf(ask)).map(({ mate, order: { id, totalprice, createtime } }) => ({
    id,
    createtime,
    yeji: totalprice,
    remark: `${mate.member.nickname}的订单`,
  }))
  const yeji = rows.reduce((sum, row) => sum + Number(row.yeji), 0).toFixed(2)
  return { status: 1, yeji, datalist: pageOf(rows, ask) }
}

export function baodanfreezelog(ask: Ask) {
  memberOf(ask)
  const rows = [{ id: 1, remark: '报单待确认', createtime: monthsAgo(0), commission: '36.00' }]
  return { status: 1, commission: '36.00', datalist: pageOf(rows, ask) }
}

export function commissionranking(ask: Ask) {
  // The place in the whole team sets the amount, not any earnings: 1860.00, 930.00, 620.00.
  const rows = teamOf(ask).map(({ member: { id, nickname, headimg } }, place) => ({
    id,
    nickname,
    headimg,
    commission: (1860 / (place + 1)).toFixed(2),
  }))
  return { status: 1, datalist: pageOf(rows, ask) }
}

export const fenhongranking = commissionranking
