import { qrPicture } from '../drawings/qr'
import { ofAll } from '../records'
import { timeText } from '../texts'

interface PaymentCode {
  id: number
  code: string
  bindtime: string
  bid: number
  mdid: number
  soundid: number
}

const bound = { bid: 0, soundid: 0, bindtime: timeText() }

/** Printed codes that lead to a till. */
export const codes = ofAll<PaymentCode>([
  { ...bound, code: 'K7M2Q9', mdid: 1, soundid: 1 },
  { ...bound, code: 'P3X8D1', mdid: 2 },
])

/** What tells aloud at the till what has been paid. */
export const sounds = [
  { id: 1, name: '湖滨店 收银台' },
  { id: 2, name: '运河店 收银台' },
  { id: 3, name: '钱江店 咖啡吧' },
]

export const pictureOf = ({ code }: PaymentCode) => qrPicture(`/pagesC/qrcodevar/index?code=${code}`)
