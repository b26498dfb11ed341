import { same } from '@/app/values'
import { t } from '@/app/text'
import type { OrderDetail } from '@/components/orders/shop-order/order-detail'

const titles: Record<string, string> = {
  0: '等待买家付款',
  2: '订单已发货',
  3: '订单已完成',
  4: '订单已取消',
  8: '订单已到达代收点',
}

export function bannerTitle({ status, paytypeid, paytype = '' }: OrderDetail): string {
  if (same(status, 1)) return same(paytypeid, 4) ? `已选择${paytype}` : '已成功付款'
  return titles[String(status)] ?? ''
}

/** What happens next. The time left to pay is the page's own. */
export function bannerText({ status, freight_type, express_com = '', express_no = '' }: OrderDetail): string {
  if (same(status, 1)) return same(freight_type, 1) ? '请尽快前往自提地点取货' : '我们会尽快为您发货'
  // Several parcels are told by their own list.
  const parcel = `${express_com} ${express_no}`.trim()
  return same(status, 2) && !same(freight_type, 3) && parcel ? `发货信息：${parcel}` : ''
}

/** How the voucher of an unpaid bank transfer stands. */
export function transferText({ status, paytypeid, transfer_check }: OrderDetail): string {
  if (!same(status, 0) || !same(paytypeid, 5)) return ''
  const states: Record<string, string> = { 1: '后请上传付款凭证', 0: '待审核', '-1': '已驳回' }
  return t('转账汇款') + (states[String(transfer_check)] ?? '')
}
