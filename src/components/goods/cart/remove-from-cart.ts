import { App, type OpenPage } from '@/app'
import type { CartGroup, CartLineRecord } from '@/records/cart'
import { endpointOf } from '@/components/goods/selling-lines/lines'
import { lineOf, typeOf, type CartName } from './cart-rules'

/** Takes a line, or all of a merchant, out of the cart. The title of the question tells how much that is. */
export function removeFromCart(
  page: OpenPage,
  what: { id: CartLineRecord['id'] } | { bid: CartGroup['bid'] },
  cart: CartName,
  title?: string,
) {
  const question = `确定要从${cart === 'purchaseorder' ? '采购单' : '购物车'}移除吗?`
  return page.act(
    endpointOf(lineOf(cart), 'cartdelete'),
    { ...what, type: typeOf(cart) },
    {
      confirm: () => App.confirm(question, { title }),
      then: 'reload',
      lost: 'again',
      ...('bid' in what ? { message: '操作成功' } : { success: '1' }),
    },
  )
}
