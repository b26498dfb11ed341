import { App, isSet, thisPage } from '@/app'
import { openBuydialog } from '@/components/goods/buydialog/open-buydialog'
import type { ProductRecord } from '@/records/product'
import { prodataOf, type MiniCart, type MiniCartLine } from './mini-cart'
import { useCartChanges } from './use-cart-changes'

/** Every change goes to the server, and the page loads anew with what has become of it. */
export function useMiniCart() {
  const page = thisPage()
  const changes = useCartChanges('ApiShop/addcart', page.getdata)

  /** `num` more pieces; a negative number takes some out. */
  function add({ proid, ggid }: Pick<MiniCartLine, 'proid' | 'ggid'>, num: number) {
    page.loading = true
    changes.add({ proid, ggid, num })
  }

  return {
    add,

    /** One more of a product; where there is a choice, the dialog asks for it and adds by itself. */
    async choose({ id, ggid }: ProductRecord, wholesale?: number[]) {
      if (isSet(ggid)) add({ proid: id, ggid }, 1)
      else if (await openBuydialog(page, { proid: id, btntype: 1, wholesale })) page.getdata()
    },

    clear: () =>
      page.act(
        'ApiShop/cartclear',
        { bid: page.opt.bid ?? '' },
        { quiet: true, waiting: false, then: 'reload', refused: 'reload', lost: 'again' },
      ),

    checkout(cart: MiniCart | undefined) {
      const prodata = prodataOf(cart)
      if (!prodata) return App.alert('请先添加商品到购物车')
      page.goto('/pagesB/shop/buy?frompage=fastbuy&prodata=' + prodata)
    },
  }
}
