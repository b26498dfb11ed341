import { cashierLink, isSet, type OpenPage } from '@/app'
import type { Loose } from '@/records/loose'

/** Orders a top-up. The cashier takes the place of its page. */
export const orderTopUp = (page: OpenPage, order: object) =>
  page.act<{ payorderid?: Loose }>('ApiLivepay/createOrder', order, {
    quiet: true,
    then: ({ payorderid }) => isSet(payorderid) && page.goto(cashierLink(payorderid), 'redirect'),
  })
