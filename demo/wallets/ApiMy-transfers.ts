/*
 * Looks up the recipient of a transfer, handing back only id, nickname and picture, and sets up
 * the transfer of points without a fee.
 */
import { memberOf, refuse, type AnswerOf, type Ask } from '../ask'
import { recipientOf, transferOf } from './transfers'

export function getMemberBase(ask: Ask): AnswerOf<'ApiMy/getMemberBase'> {
  memberOf(ask)
  const { id, nickname, headimg } = recipientOf(ask) ?? refuse('未查询到此会员')
  return { status: 1, data: { id, nickname, headimg } }
}

export const scoreTransfer = transferOf('score', 'integral', (ask) => ({
  myscore: memberOf(ask).funds.score,
  set: { score_transfer_sxf_ratio: 0 },
  transfer_sxf: 0,
}))
