import type { Loose } from '@/records/loose'
import type { AddressRecord } from '@/records/address'
import type { HandRecord } from '@/records/hand-work'
import type { OrderLineRecord } from '@/records/order'

export interface HandWorkAnswers {
  'ApiOrder/hand': {
    prolist: OrderLineRecord[]
    /** How many are still at the member's. */
    num?: Loose
    /** Where it is sent. */
    address?: AddressRecord
  }
  'ApiOrder/handDetail': {
    detail: HandRecord
  }
  /** With the sums that are still to come, and have come. */
  'ApiOrder/handList': { datalist: HandRecord[] | ''; inmoney?: Loose; endmoney?: Loose }
}
