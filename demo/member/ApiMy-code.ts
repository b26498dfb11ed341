/*
 * Gives the member's card, whose QR code holds the id as text: member 7 gets 'member:7'.
 */
import { memberOf, type AnswerOf, type Ask } from '../ask'
import { qrPicture } from '../drawings/qr'

export function memberCode(ask: Ask): AnswerOf<'ApiMy/memberCode'> {
  const { id, nickname, headimg } = memberOf(ask)
  return { status: 1, userinfo: { id, nickname, headimg }, qrcode: qrPicture(`member:${id}`) }
}
