import { App, isOn, same } from '@/app'
import type { ProductDetail } from '@/records/product'

/** What the platform says of a product that is to be chosen; nothing when it can't be bought here. */
export async function loadDetail(
  controller: string,
  proid: number | string,
): Promise<ProductDetail | undefined> {
  if (controller === 'ApiShop' && isOn(App.globalData.isdouyin)) return sendToDouyin(proid)
  // The purchase-order list takes the shop's own goods.
  const module = controller === 'ApiPurchaseOrder' ? 'ApiShop' : controller
  const answer = await App.post<ProductDetail>(`${module}/getproductdetail`, { id: proid })
  if (!answer) return undefined
  if (answer.product && !same(answer.status, 0)) return answer
  App.alert(answer.msg || '商品不存在')
  return undefined
}

/** Goods of a Douyin store are sold there, and this app has no way into it. */
async function sendToDouyin(proid: number | string) {
  const answer = await App.post('ApiShop/getDouyinProductId', { proid })
  if (answer) App.alert(isOn(answer.status) ? '请在抖音中购买此商品' : answer.msg)
  return undefined
}
