import { isSet, type OpenPage } from '@/app'
import type { Loose } from '@/records/loose'
import type { Held } from './change-order'

/** Lists say whether there is a cloud printer for their orders. */
interface PrintAnswer {
  wifiprintAuth?: unknown
}

export const canPrint = ({ wifiprintAuth }: PrintAnswer) => isSet(wifiprintAuth)

export const printOrders = (page: OpenPage, ids: Loose[]) =>
  page.act(
    'ApiAdminOrder/wifiprint',
    { ids },
    { success: '1', message: '打印成功', waiting: '正在打印', proof: '打印机' },
  )

/** The deed of an order in such a list. */
export const printDeed = (answer: PrintAnswer) =>
  canPrint(answer) && {
    text: '打印',
    listed: true,
    run: ({ page, order }: Held) => printOrders(page, [order.id]),
  }
