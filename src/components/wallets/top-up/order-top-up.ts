import { cashierLink, isSet, type OpenPage } from '@/app'

/** Orders a top-up. The cashier takes the place of its page. */
export const orderTopUp = (page: OpenPage, order: object) =>
  page.act('ApiLivepay/createOrder', order, {
    quiet: true,
    // What nobody pays costs nothing.
    lost: 'again',
    then: ({ payorderid }) => isSet(payorderid) && page.goto(cashierLink(payorderid), 'redirect'),
  })
