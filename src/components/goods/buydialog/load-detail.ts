import { App, same } from '@/app'
import type { ProductDetail } from '@/records/product'

/** What the platform says of a product that is to be chosen; nothing when it can't be bought here. */
export async function loadDetail(
  controller: string,
  proid: number | string,
): Promise<ProductDetail | undefined> {
  // The purchase-order list takes the shop's own goods.
  const module = controller === 'ApiPurchaseOrder' ? 'ApiShop' : controller
  const answer = await App.post<ProductDetail>(`${module}/getproductdetail`, { id: proid })
  if (!answer) return undefined
  if (answer.product && !same(answer.status, 0)) return answer
  App.alert(answer.msg || '商品不存在')
  return undefined
}
