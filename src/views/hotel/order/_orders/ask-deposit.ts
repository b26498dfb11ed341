import { App, isRefused, toNumber, type OpenPage } from '@/app'
import type { StayOrder, StayWords } from '@/records/hotel'
import DepositSheet from './deposit-sheet.vue'

/** The deposit of a stay on its way back: 0 not asked for, 1 under review, 2 refunded, -1 refused. */
export interface Deposit {
  refund_status?: number | string
  /** Unix seconds. */
  apply_time?: number | string
  refund_time?: string
  refund_reason?: string
}

const endpoint = 'ApiHotel/refundYajin'

/** Shows how the deposit of a stay stands, and asks it back. */
export async function askDeposit(page: OpenPage, { id: orderid }: StayOrder, { set }: StayWords) {
  const look = () => App.get<{ detail?: Deposit }>(endpoint, { orderid })
  const answer = await App.showLoading(look, '加载中')
  if (!answer) return
  if (isRefused(answer, '1') || !answer.detail) return App.error(answer.msg || '暂时查不到押金')
  const { detail: deposit } = answer
  if (!(await page.openDialog(DepositSheet, { deposit, notice: set?.yajin_desc }))) return

  /** After a lost answer the deposit itself tells whether it has been asked back. */
  async function arrived() {
    const detail = (await look())?.detail
    return detail && toNumber(detail.refund_status) > 0 && { msg: '申请已提交' }
  }
  await page.act(
    endpoint,
    { orderid },
    {
      confirm: '确定要申请退押金吗?',
      then: 'reload',
      lost: arrived,
    },
  )
}
