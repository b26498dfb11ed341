import { computed, type WritableComputedRef } from 'vue'
import { cents, useChoice } from '@/app'

/**
 * The amount that is asked for: all that the chosen goods have cost. What the member types in its place counts for these
 * goods alone.
 */
export function refundMoney(most: () => string, goods: () => unknown): WritableComputedRef<string> {
  const chosen = () => JSON.stringify(goods())
  const typed = useChoice(
    () => ({ money: most(), goods: chosen() }),
    ({ money, goods }) => goods === chosen() && cents(money) <= cents(most()),
  )
  return computed({
    get: () => typed.value.money,
    set: (money) => (typed.value = { money, goods: chosen() }),
  })
}
