import type { Ref } from 'vue'
import { App, isSet, thisPage, toList } from '@/app'
import { openBuydialog } from '@/components/goods/buydialog/open-buydialog'
import { useCartLines } from '@/components/goods/cart/use-cart-lines'
import type { ProductRecord } from '@/records/product'
import type { MiniCart, MiniCartLine } from '@/records/mini-cart'

/** The cart of a quick-order page, which comes with the page's `answer`. */
export function useMiniCart(answer: Ref<{ cartList?: MiniCart } | undefined>) {
  const page = thisPage()
  const cart = useCartLines<MiniCartLine>({
    answer: () => answer.value,
    lines: () => toList(answer.value?.cartList?.list),
    keyOf: ({ proid, ggid }) => `${proid},${ggid}`,
    send: ({ proid, ggid }, _, num) => App.send('ApiShop/addcart', { proid, ggid, num }),
    load: page.getdata,
  })

  return Object.assign(cart, {
    /** One more of a product; where there is a choice, the dialog asks for it and adds by itself. */
    async choose({ id: proid, ggid, name, pic, sell_price }: ProductRecord, wholesale?: number[]) {
      if (isSet(ggid)) cart.add({ proid, ggid, name, pic, sell_price, num: 0 }, 1)
      else if (await openBuydialog(page, { proid, btntype: 1, wholesale })) page.getdata()
    },

    clear: () =>
      cart.remove(cart.lines, () =>
        page.act(
          'ApiShop/cartclear',
          { bid: page.opt.bid ?? '' },
          { quiet: true, waiting: false, then: 'reload', lost: 'again' },
        ),
      ),

    checkout() {
      const prodata = cart.lines.map(({ proid, ggid, num }) => [proid, ggid, num].join()).join('-')
      page.goto('/pagesB/shop/buy?frompage=fastbuy&prodata=' + prodata)
    },
  })
}
