/*
 * Answers whoever memberOf lets through with the same picture and promotional text, and stores
 * nothing.
 */
import { memberOf, type AnswerOf, type Ask } from '../ask'

export function index(ask: Ask): AnswerOf<'ApiInviteFree/index'> {
  memberOf(ask)
  return {
    status: 1,
    pic: '/upload/banner-member.svg',
    content:
      '<h3>邀请三位好友，本单全额返还</h3><p>好友通过您的分享下单并确认收货后，订单金额将退回到您的余额。</p>',
  }
}
