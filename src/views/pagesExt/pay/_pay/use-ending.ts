import { App, isOn, thisPage } from '@/app'
import { topPage } from '@/app/page-stack'
import { extrasOf, type Extra } from './roads'
import FreeInvitation from './free-invitation.vue'
import GiftCoupons from './gift-coupons.vue'
import InviteCashback from './invite-cashback.vue'
import type { Cashier } from './use-cashier'

const timeToRead = 1000

/** What follows a payment: what the member gets for it, then the page that the pay order leads to. */
export function useEnding({ record, isOver }: Cashier) {
  const page = thisPage()

  async function finish(extras: Extra[], target?: string) {
    isOver.value = true
    await new Promise((resolve) => setTimeout(resolve, timeToRead))
    const shown = record.value!
    for (const extra of extrasOf(extras, shown)) {
      if (page.closed) return
      App.error(false)
      if (extra === 'invitation') await page.openDialog(FreeInvitation, { invitation: shown.invite_free })
      if (extra === 'cashback') await page.openDialog(InviteCashback, { payorder: shown.payorder })
      if (extra === 'gifts') await page.openDialog(GiftCoupons, { coupons: shown.give_coupon_list })
    }
    await leave(target)
  }

  async function leave(target = record.value!.tourl) {
    isOver.value = true
    const link = (await evaluation()) || target
    if (topPage() !== page) return
    await App.goto(link, 'reLaunch')
    // A link that opens nothing would leave the member in front of a paid order.
    if (topPage() === page) App.goto(App.globalData.indexurl, 'reLaunch')
  }

  /** An evaluation is paid for on the way to it. */
  async function evaluation(): Promise<string | undefined> {
    const { is_pingce, payorder } = record.value!
    if (!isOn(is_pingce)) return undefined
    const answer = await App.get('ApiOrder/detail', {
      id: payorder.orderid,
    })
    const back = App.parseJSON<{ response?: { gbaurl?: string } }>(answer?.detail?.pingce_return)
    return back?.response?.gbaurl
  }

  return { finish, leave }
}
