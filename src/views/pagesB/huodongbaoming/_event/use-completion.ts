import { thisPage } from '@/app'
import { endpointOf } from '@/components/goods/selling-lines/lines'
import type { SignupOrder } from '@/records/event'

/** The member says that an event has taken place. */
export function useCompletion() {
  const page = thisPage()
  return ({ id }: SignupOrder) =>
    page.act(
      endpointOf('huodongbaoming', 'orderCollect'),
      { orderid: id },
      { confirm: '确定已完成吗?', then: 'reload', lost: 'again' },
    )
}
