import { App, isRefused } from '@/app'
import { endpointOf, type LineName } from '@/components/goods/selling-lines/lines'
import type { ProductDetail } from '@/records/product'

/** What the platform says of a product that is to be chosen; nothing when it can't be bought here. */
export async function loadDetail(line: LineName, proid: number | string): Promise<ProductDetail | undefined> {
  const answer = await App.post<ProductDetail>(endpointOf(line, 'getproductdetail'), { id: proid })
  if (!answer) return undefined
  if (answer.product && !isRefused(answer)) return answer
  App.alert(answer.msg || '商品不存在')
  return undefined
}
