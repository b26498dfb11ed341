import type { OpenPage } from '@/app'
import type { Loose } from '@/records/loose'

/** Prints orders on the shop's cloud printer. */
export const printOrders = (page: OpenPage, ids: Loose[]) =>
  page.act('ApiAdminOrder/wifiprint', { ids }, { success: '1', message: '打印成功', waiting: '正在打印' })
