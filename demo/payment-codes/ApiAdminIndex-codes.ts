import { pageOf, type AnswerOf, type Ask } from '../ask'
import { codes, pictureOf, sounds } from './codes'

export function bindqrcodevarlist(ask: Ask): AnswerOf<'ApiAdminIndex/bindqrcodevarlist'> {
  const data = pageOf(codes.rows, ask).map((row) => ({
    ...row,
    qrcode: pictureOf(row),
    soundname: sounds.find(({ id }) => id === row.soundid)?.name ?? '',
  }))
  return { status: 1, data, canbindsound: 1, sounds }
}

export function qrcodevarbindsound({ data }: Ask) {
  codes.change(data.id, { soundid: Number(data.soundid) })
  return { status: 1, msg: '绑定成功' }
}
