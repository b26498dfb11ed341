import type { CheckoutAnswers } from './checkout'
import type { OrdersAnswers } from './orders'
import type { PaymentAnswers } from './payment'
import type { WalletsAnswers } from './wallets'

/**
 * What endpoints answer, once for the page that asks and the demo that answers. Each subject has a file, named as its
 * folder in the demo.
 */
export interface Answers extends CheckoutAnswers, OrdersAnswers, PaymentAnswers, WalletsAnswers {}

/** A row of a list, wherever the list stands in its answer. */
export type RowOf<T> =
  Exclude<T extends { datalist?: infer Rows } ? Rows : DataOf<T>, '' | undefined> extends (infer Row extends
    object)[]
    ? Row
    : object
type DataOf<T> = T extends { data?: { list?: infer Rows } } | { data?: infer Rows } ? Rows : never
