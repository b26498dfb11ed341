import type { TableRecord } from './dish'
import type { Loose } from './loose'
import type { MealRecord } from './meal'

/** A table with those who sit at it, as their waiter sees it. */
export interface TableGuests {
  table: TableRecord & {
    bid?: Loose
    renshu?: Loose
    /** When they sat down. */
    opentime?: Loose
  }
  orders?: MealRecord[] | ''
  /** What they still have to pay. */
  totalprice?: Loose
}
