import { Stop, type AnswerOf, type Endpoint } from '../ask'
import { stores } from '../merchants/stores'
import { timeText } from '../texts'
import { codes } from './codes'

/** Who scans a payment code comes to its till; one that has none yet is bound to the operator's. */
export const index: Endpoint = {
  get({ data }): AnswerOf<'ApiQrcodevar/index'> {
    const found = codes.rows.find(({ code }) => code === data.code)
    if (!found) return { status: 1, mdlist: stores.filter(({ bid }) => !bid) }
    const { bid, mdid, soundid } = found
    throw new Stop({ status: -3, url: `/pagesB/maidan/pay?bid=${bid}&mdid=${mdid}&soundid=${soundid}` })
  },
  post({ data }) {
    const { code, mdid } = data
    codes.add({ code, mdid: Number(mdid), bid: 0, soundid: 0, bindtime: timeText() })
    return { status: 1, msg: '绑定成功' }
  },
}
