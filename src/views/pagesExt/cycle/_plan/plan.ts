import { linkOf } from '@/components/goods/selling-lines/lines'
import type { Loose } from '@/records/loose'

/** What the member plans: how many deliveries, how often, and from which day on. */
export interface Plan {
  qsnum: number
  /** By the number under which the product offers it. */
  pspl: Loose
  start_date: string
}

/** The plan as links and orders carry it. */
const planText = ({ qsnum, pspl, start_date }: Plan) => [qsnum, pspl, start_date].join()

/** The way to the checkout; `num` pieces come each time. */
export const checkoutLink = (plan: Plan, bought: { proid: Loose; ggid: Loose; num: number }) =>
  linkOf('cycle', 'buy', {
    prodata: [bought.proid, bought.ggid, bought.num].join(),
    qsdata: planText(plan),
    num: bought.num,
  })
