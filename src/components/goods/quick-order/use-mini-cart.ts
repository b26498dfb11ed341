import { App, isRefused, isSet, tellLost, thisPage } from '@/app'
import { openBuydialog } from '@/components/goods/buydialog/open-buydialog'
import type { ProductRecord } from '@/records/product'
import { prodataOf, type MiniCart, type MiniCartLine } from './mini-cart'

/** Every change goes to the server, and the page loads anew with what has become of it. */
export function useMiniCart() {
  const page = thisPage()
  let waiting = 0
  let last: Promise<void> = Promise.resolve()

  /** `num` more pieces; a negative number takes some out. Quick taps wait for one another, and all count. */
  function add({ proid, ggid }: Pick<MiniCartLine, 'proid' | 'ggid'>, num: number) {
    waiting++
    page.loading = true
    last = last.then(async () => {
      await send({ proid, ggid, num })
      if (--waiting === 0) await page.getdata()
    })
  }

  async function send(line: object) {
    // What became of the last one has to be seen first.
    if (page.inDoubt) return
    const { answer, isLost } = await App.send('ApiShop/addcart', line)
    if (isLost) await tellLost(page)
    else if (answer && isRefused(answer, '1')) App.error(answer.msg)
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
