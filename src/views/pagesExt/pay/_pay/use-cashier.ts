import { ref, shallowRef } from 'vue'
import {
  App,
  filled,
  isRefused,
  isSet,
  refuseLoad,
  thisPage,
  toList,
  useChoice,
  useLoad,
  type Answer,
} from '@/app'
import { isUnderWay } from '@/app/open-attempt'
import { lookAgain } from '@/app/outcome'
import { ownLink } from '@/components/account/return-link'
import type { CashierRecord } from '@/records/pay-order'
import { defaultChoice, isPossible, tap, type Choice } from './choice'

/** The pay order as the server has it, and the ways that the member has chosen for it. */
export function useCashier() {
  const page = thisPage()
  const record = shallowRef<Answer<CashierRecord>>()
  const chosen = useChoice<Choice>(
    () => (record.value ? defaultChoice(record.value) : []),
    (choice) => isPossible(choice, record.value!),
  )
  const hasTapped = ref(false)
  /** A payment was sent, maybe before the page was loaded anew, and nobody knows yet whether it went through. */
  const isUnsure = ref(false)
  /** There is nothing to pay any more, whoever has paid or closed it. */
  const isOver = ref(false)
  const attempt = `pay_${page.opt.id}`
  let wasSentOn = false

  useLoad(async () => {
    const answer = await App.post('ApiPay/pay', {
      orderid: page.opt.id,
      is_maidan: page.opt.is_maidan ?? 0,
      thisurl: '',
      tourl: record.value?.tourl ?? ownLink(page.opt.tourl, ''),
      scene: App.globalData.scene,
    })
    if (!answer) return
    if (isRefused(answer)) {
      isOver.value = true
      // Whoever comes back from where a refusal has led would be sent there for ever.
      if (wasSentOn) return page.goback()
      wasSentOn = !!answer.url
      return refuseLoad(page, answer, 'back')
    }
    // What is to be paid, and by whom, is not guessed.
    const { payorder, userinfo } = answer
    if (!payorder || !userinfo || !(filled`${payorder.money}` || isSet(payorder.score))) return
    wasSentOn = false
    isUnsure.value = isUnderWay(attempt)
    if (isUnsure.value) page.after(lookAgain, page.getdata)
    // Those two come once, and stay until there are others.
    const { invite_free, adlist } = record.value ?? {}
    record.value = {
      ...answer,
      invite_free: answer.invite_free || invite_free,
      adlist: toList(answer.adlist).length ? answer.adlist : adlist,
    }
    await page.loaded()
  })

  function choose(typeid: string) {
    chosen.value = tap(chosen.value, typeid, record.value!)
    hasTapped.value = true
  }

  return { record, chosen, hasTapped, isUnsure, isOver, attempt, choose }
}

export type Cashier = ReturnType<typeof useCashier>
