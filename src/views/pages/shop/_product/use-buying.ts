import { App, thisPage, toNumber } from '@/app'
import { openBuydialog } from '@/components/goods/buydialog/open-buydialog'
import type { ChosenSpec } from '@/components/goods/buydialog/use-choice'
import { openContact } from '@/components/goods/contact-dialog/open-contact'
import { soldOut } from '@/components/goods/quantity-field/quantity'
import { stockOf } from '@/components/goods/selling-lines/buying'
import { openShareSheet } from '@/components/goods/share-sheet/open-share-sheet'
import type { BarDeed } from './bar-buttons'
import type { ProductState } from './use-product'

/** What the buttons of the bar and the row of specifications do. */
export function useBuying(state: ProductState) {
  const page = thisPage()
  let chosen: ChosenSpec | undefined
  const tellMissing = () => App.error('规格还没有加载成功，请稍后再试')

  async function openDialog(btntype: number) {
    const { id: proid } = state.answer!.product
    const record = await openBuydialog(page, {
      proid,
      btntype,
      wholesale: [4, 6],
      contact: ask,
      // What was chosen on the page itself, or in the dialog before.
      chosen: state.choice ?? chosen,
      // Who comes back from the checkout may go there again.
      bought: ({ ggid, num }) => (chosen = { ggid, num }),
    })
    if (!record) return
    // Another time it may be for somebody else: one of them.
    chosen = { ggid: record.ggid }
    state.cartnum += record.num
  }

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
    const { proid, ggid, num, stock } = state.choice
    if (num > toNumber(stock)) return App.error(soldOut)
    const then = () => {
      state.cartnum += num
      App.success('添加成功')
    }
    return page.act('ApiShop/addcart', { proid, ggid, num }, { success: '1', quiet: true, then })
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
