/*
 * Holds green points in batches for each member and lets their value be moved to the money
 * balance. A withdrawal lowers both the batches and the fund green_score, which are stored apart
 * and have to go down together. The log, the amount on offer and the withdrawal check value a
 * batch through the same worth function.
 */
import { memberOf, pageOf, refuse, type AnswerOf, type Ask } from '../ask'
import { earn, pay } from '../funds'
import { isAwaited, news, packetMoney } from '../member/member-news'
import { ofMember } from '../records'
import { logOf } from './withdrawals'

const price = 1.35

interface Batch {
  id: number
  value: number
  remain: number
  remark: string
  createtime: string
}

const batches = ofMember<Batch>(() => [
  { value: 12, remain: 12, remark: '消费赠送', createtime: '2026-12-02 10:21:08' },
  { value: 10, remain: 6.2, remark: '消费赠送', createtime: '2026-11-11 21:03:55' },
])
/**
 * Rounds each batch down to whole cents, so a sum never promises more than the batches hold: 12
 * and 6.2 points give 16.20 and 8.37, together 24.57.
 */
const worth = (remain: number) => Math.floor(remain * price * 100) / 100
const sumOf = (rows: Batch[]) => rows.reduce((sum, { remain }) => sum + worth(remain), 0)

export function greenscorelognew(ask: Ask): AnswerOf<'ApiGreenScore/greenscorelognew'> {
  const isDone = ask.data.is_withdraw === '1'
  // The comparison with 0 is made first, then set against isDone: open batches have something
  // left, finished ones have nothing.
  const rows = batches.of(ask).rows.filter(({ remain }) => remain > 0 !== isDone)
  const shown = rows.map((row) => ({
    ...row,
    green_score_value: worth(row.remain).toFixed(2),
    maximum_num: 100,
    is_withdraw: row.remain > 0 ? 0 : 1,
  }))
  return {
    status: 1,
    datalist: pageOf(shown, ask),
    show_top: 1,
    set: {
      max_green_score: 100000,
      green_score_total: 36210,
      plate_remain_green_score: 63790,
      green_score_price: price,
    },
    myscore: memberOf(ask).funds.green_score,
    green_score_hb: news.packet.has(memberOf(ask)) ? packetMoney : 0,
    greenscore_max: 1,
    withdraw_type: 1,
  }
}

/**
 * A log_id narrows the request to one batch; if it is missing, 0 or no number, all batches of the
 * member count.
 */
const asked = (ask: Ask) =>
  Number(ask.data.log_id) ? [batches.of(ask).find(ask.data.log_id)] : batches.of(ask).rows

export function pricelog(ask: Ask): AnswerOf<'ApiGreenScore/pricelog'> {
  const prices = [
    { id: 2, createtime: '2026-12-20', green_score_price: price },
    { id: 1, createtime: '2026-12-01', green_score_price: 1.28 },
  ]
  return {
    status: 1,
    data: pageOf(prices, ask),
    myscore: memberOf(ask).funds.green_score,
    canwithdraw_num: sumOf(asked(ask)).toFixed(2),
    withdraw_desc: '提取的金额立即转入余额。',
  }
}

/** The oldest batch gives first. */
export function scoreWithdraw(ask: Ask) {
  const member = memberOf(ask)
  const money = Number(ask.data.money)
  // The 0.001 makes room for tiny errors from adding decimals, so the full amount on offer can be
  // withdrawn.
  if (!(money > 0) || money > sumOf(asked(ask)) + 0.001) refuse('可提取金额不足')
  let left = money / price
  // Copied before reversing because reverse works in place and would turn the list itself round.
  // To withdraw 20, about 14.81 points are needed: the older batch gives its 6.2, and the newer
  // one falls from 12 to 3.39.
  for (const batch of [...asked(ask)].reverse()) {
    const taken = Math.min(batch.remain, left)
    left -= taken
    batch.remain = Math.round((batch.remain - taken) * 100) / 100
  }
  // Rounding to hundredths may go slightly above the balance, so the charge is capped at what the
  // fund holds.
  pay(
    member,
    'green_score',
    Math.min(member.funds.green_score, Math.round((money / price) * 100) / 100),
    '提取',
  )
  earn(member, 'money', money, '绿色积分提取')
  return { status: 1, msg: '提取成功' }
}

export const greenscorelog = logOf('green_score')

export function hongbao(ask: Ask): AnswerOf<'ApiGreenScore/hongbao'> {
  const member = memberOf(ask)
  const isTaken = ask.data.st === '1'
  // With st '1' the packet appears if the member already has it, otherwise only while it is still
  // awaited. Nothing is paid out here.
  const has = isTaken ? news.packet.has(member) : isAwaited('packet', member)
  const rows = has
    ? [{ id: 1, hbmoney: packetMoney, hbtext: '绿色积分增值红包', status: isTaken ? 1 : 0 }]
    : []
  return { status: 1, datalist: pageOf(rows, ask) }
}
