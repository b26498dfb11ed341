import { ref, shallowRef, watch } from 'vue'
import { App, isRefused, newestOnly, onShow, type Answer } from '@/app'
import type { ErrandPrice } from '@/records/answers/errands'

/**
 * What an errand costs, counted by the server whenever `keys` change. `take` sees each price first.
 */
export function useErrandPrice(keys: () => object | undefined, take: (price: ErrandPrice) => void) {
  const price = shallowRef<ErrandPrice>()
  /** The price shown is that of before. */
  const isLate = ref(false)
  let counting = Promise.resolve()

  const ask = newestOnly<Answer<ErrandPrice> | undefined>((answer) => {
    isLate.value = false
    const isRight = !!answer && !isRefused(answer, '1')
    if (isRight) take(answer)
    else if (answer) App.alert(answer.msg)
    price.value = isRight ? answer : undefined
  })

  function count() {
    const sent = keys()
    isLate.value = !!sent
    if (!sent) price.value = undefined
    counting = ask(sent && (() => App.post('ApiPaotui/count_price', sent)))
  }

  watch(() => JSON.stringify(keys()), count)
  // It may cost more by now.
  onShow(count)

  /** Whether the customer sees what it costs as it stands; waits for a price that is on its way. */
  async function isKnown(): Promise<boolean> {
    if (!isLate.value && !price.value) count()
    if (isLate.value) await App.showLoading(settled, '正在计价')
    return !!price.value
  }

  async function settled() {
    while (isLate.value) await counting
  }

  return { price, isLate, isKnown }
}
