import type { OpenPage } from '@/app'
import type { CartGroup, CartLineRecord } from '@/records/cart'
import type { CartList } from './cart-rules'

/** Takes a line, or all of a merchant, out of the cart. */
export function removeFromCart(
  page: OpenPage,
  what: { id: CartLineRecord['id'] } | { bid: CartGroup['bid'] },
  type: CartList,
) {
  return page.act(
    'ApiShop/cartdelete',
    { ...what, type },
    {
      confirm: '确定要从购物车移除吗?',
      then: 'reload',
      lost: 'again',
      ...('bid' in what ? { message: '操作成功' } : { success: '1' }),
    },
  )
}
