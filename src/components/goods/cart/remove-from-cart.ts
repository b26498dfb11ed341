import type { OpenPage } from '@/app'
import type { CartGroup, CartLineRecord } from '@/records/cart'
import { endpointOf } from '@/components/goods/selling-lines/lines'
import { lineOf, typeOf, type CartName } from './cart-rules'

/** Takes a line, or all of a merchant, out of the cart. */
export function removeFromCart(
  page: OpenPage,
  what: { id: CartLineRecord['id'] } | { bid: CartGroup['bid'] },
  cart: CartName,
) {
  return page.act(
    endpointOf(lineOf(cart), 'cartdelete'),
    { ...what, type: typeOf(cart) },
    {
      confirm: `确定要从${cart === 'purchaseorder' ? '采购单' : '购物车'}移除吗?`,
      then: 'reload',
      lost: 'again',
      ...('bid' in what ? { message: '操作成功' } : { success: '1' }),
    },
  )
}
