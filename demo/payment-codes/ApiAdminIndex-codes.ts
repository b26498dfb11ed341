/*
 * Lists the payment codes within reach of the asking finance staff and binds a sound to one of
 * them. Both requests go through `codesFor`, so a code that isn't listed for someone can't be
 * changed by them either.
 */
import { oneOf, pageOf, type AnswerOf, type Ask } from '../ask'
import { isTheirs, staffOf } from '../staff/staff'
import { codes, pictureOf, sounds } from './codes'

function codesFor(ask: Ask) {
  const own = staffOf(ask, 'finance')
  return codes.rows.filter((code) => isTheirs(own, code))
}

export function bindqrcodevarlist(ask: Ask): AnswerOf<'ApiAdminIndex/bindqrcodevarlist'> {
  const data = pageOf(codesFor(ask), ask).map((row) => ({
    ...row,
    qrcode: pictureOf(row),
    soundname: sounds.find(({ id }) => id === row.soundid)?.name ?? '',
  }))
  return { status: 1, data, canbindsound: 1, sounds }
}

export function qrcodevarbindsound(ask: Ask) {
  // `filter` keeps the row objects themselves, so this changes the shared code and the next list
  // shows the new sound.
  oneOf(codesFor(ask), ask.data.id).soundid = Number(ask.data.soundid)
  return { status: 1, msg: '绑定成功' }
}
