import { watch } from 'vue'
import { isOn, isSet, keepEntry, same, thisPage, toNumber } from '@/app'
import BillingTip from './billing-tip.vue'
import HeadcountDialog from './headcount-dialog.vue'
import { isTipDue } from './tip-due'
import type { Menu } from './use-menu'
import { headcountOf, keepHeadcount } from './visit'

/** Who sits down at a table is asked how many they are, then told what the table costs. */
export function useGreeting({ family, answer, visit, sayHeadcount }: Menu) {
  const page = thisPage()
  let isTalking = false
  // Nobody is asked again between two courses, when the phone has ended the app meanwhile.
  keepEntry('visit', visit)
  watch(
    () => visit.renshu,
    (renshu) => keepHeadcount(visit.tableId, renshu),
  )

  const isUncounted = () =>
    family.atTable &&
    isOn(answer.value?.sysset?.change_people_number) &&
    toNumber(visit.tableId) > 0 &&
    !isSet(visit.renshu) &&
    !isSet(headcountOf(visit.tableId))

  watch(answer, async (found) => {
    if (isTalking) return
    isTalking = true
    const { table } = found!
    if (isUncounted()) {
      // Somebody at the table may have said it already.
      sayHeadcount(0)
      const renshu = await page.openDialog<number>(HeadcountDialog, { name: table?.name ?? '', visit })
      // The back key leads out.
      if (!renshu) return page.goback()
      if (!same(visit.renshu, renshu)) sayHeadcount(renshu)
      visit.renshu = renshu
    }
    if (isTipDue(table)) await page.openDialog(BillingTip, { table })
    isTalking = false
  })
}
