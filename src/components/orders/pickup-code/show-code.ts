import { App, isRefused, type OpenPage } from '@/app'
import type { CountedUnits } from '@/components/orders/shop-order/coded-units'
import CountChooser from './count-chooser.vue'
import PickupCode from './pickup-code.vue'

interface ShownCode {
  code: string
  remaining?: number | string
  /** Offers the password entry for this order. */
  orderid?: number | string
}

/** Shows a code that a store scans; when it is closed the page tells what has become of the order. */
export async function showCode(page: OpenPage, shown: ShownCode) {
  await page.openDialog(PickupCode, shown)
  if (!page.closed) await page.getdata()
}

export const mostOfASheet = 6

/** How many of the units left are to be verified now. Where there are many, the choice may be asked about first. */
export async function chooseCount(
  page: OpenPage,
  { total, used, tip }: CountedUnits,
  asks?: (count: number) => Promise<boolean>,
) {
  const most = total - used
  if (most <= 0) {
    await App.alert('没有剩余核销数量了')
    return undefined
  }
  if (most > mostOfASheet) return page.openDialog<number>(CountChooser, { most, tip, asks })
  const counts = Array.from({ length: most }, (_, place) => String(place + 1))
  const choice = await App.chooseItem(counts, '请选择核销数量')
  return choice === undefined ? undefined : choice + 1
}

/** The code of one order line for a number of its units. */
export async function showLineCode(page: OpenPage, hxogid: number | string, units: CountedUnits) {
  const count = await chooseCount(page, units)
  if (!count) return
  await showAskedCode(page, 'ApiOrder/getproducthxqr', { hxogid, hxnum: String(count) })
}

/** A code that the server makes when it is asked for. */
export async function showAskedCode(page: OpenPage, endpoint: string, sent: object) {
  const answer = await App.showLoading(() => App.post<{ hexiao_qr?: string }>(endpoint, sent))
  if (!answer) return
  if (isRefused(answer)) await App.alert(answer.msg)
  else await showCode(page, { code: answer.hexiao_qr ?? '' })
}
