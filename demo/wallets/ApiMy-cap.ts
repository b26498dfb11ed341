/*
 * Turns part of a member's commission cap into points.
 */
import { memberOf, refuse, type AnswerOf, type Endpoint } from '../ask'
import { earn } from '../funds'
import { caps } from './caps'

const score_rate = 2

export const commissionmaxtoscore: Endpoint = {
  get: (ask): AnswerOf<'ApiMy/commissionmaxtoscore'> => ({
    status: 1,
    remain_commission_max: caps.of(ask).remain.toFixed(2),
    score_rate,
  }),
  post(ask) {
    const money = Number(ask.data.money)
    const cap = caps.of(ask)
    // The negation refuses NaN too, which would otherwise spoil the stored cap.
    if (!(money > 0) || money > cap.remain) refuse('可兑换的奖励金上限不足')
    cap.remain -= money
    // Points are whole: 2.3 gives 4, yet the cap falls by the full 2.3.
    earn(memberOf(ask), 'score', Math.floor(money * score_rate), '奖励金上限兑换')
    return { status: 1, msg: '兑换成功' }
  },
}
