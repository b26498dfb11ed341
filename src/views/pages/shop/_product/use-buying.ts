/*
 * Gives the product page one function for each deed of its buttons, all working on the shared
 * product state. The dialog deeds leave the choice of a specification to the purchase dialog,
 * while the two "chosen" deeds use the one picked on the page and compare its number with the
 * stock first. What adds to the cart runs inside state.adding. Dialogs, contact and sharing read
 * state.answer unchecked, so the answer must be there before they are called.
 */
import { App, thisPage } from '@/app'
import { openBuydialog } from '@/components/goods/buydialog/open-buydialog'
import { intoCart } from '@/components/goods/cart/into-cart'
import { openContact } from '@/components/goods/contact-dialog/open-contact'
import { soldOut } from '@/components/goods/quantity-field/quantity'
import { inStock, stockOf } from '@/components/goods/selling-lines/buying'
import { openShareSheet } from '@/components/goods/share-sheet/open-share-sheet'
import type { BarDeed } from './bar-buttons'
import type { ProductState } from './use-product'

/** What the buttons of the bar and the row of specifications do. */
export function useBuying(state: ProductState) {
  const page = thisPage()
  const tellMissing = () => App.error('规格还没有加载成功，请稍后再试')

  function openDialog(btntype: number) {
    const { id: proid } = state.answer!.product
    const options = { proid, btntype, wholesale: [4, 6], contact: ask, chosen: state.choice }
    return state.adding(() => openBuydialog(page, options))
  }

  // Serves the bar and is also handed to the purchase dialog as its contact. A missing business or
  // sysset leaves its fields undefined.
  function ask() {
    const { product, business, sysset } = state.answer!
    openContact(page, {
      lx_name: sysset?.name,
      lx_bid: product.bid,
      lx_bname: business?.name,
      lx_tel: business?.tel,
    })
  }

  function addChosen() {
    if (!state.choice) return tellMissing()
    const { proid, ggid, num } = state.choice
    // A number equal to the stock passes: with 5 in stock, 5 goes on and 6 ends here.
    if (num > inStock(state.choice)) return App.error(soldOut)
    const options = { success: '1', quiet: true, ...intoCart('shop', proid, num) } as const
    return state.adding(async () => {
      // A falsy result ends in undefined, so state.adding gets a number just for an add that went
      // through.
      if (!(await page.act('ApiShop/addcart', { proid, ggid, num }, options))) return undefined
      App.success('添加成功')
      return { num }
    })
  }

  function buyChosen() {
    if (!state.choice) return tellMissing()
    const { proid, ggid, num } = state.choice
    if (num > stockOf(state.answer!.product, state.choice)) App.error(soldOut)
    else page.goto(`/pagesB/shop/buy?prodata=${proid},${ggid},${num}`)
  }

  const deeds: Record<BarDeed, () => unknown> = {
    add: () => openDialog(1),
    buy: () => openDialog(2),
    once: () => openDialog(3),
    addChosen,
    buyChosen,
    ask,
    share: () => openShareSheet(page, state.answer!.product),
  }
  return deeds
}
