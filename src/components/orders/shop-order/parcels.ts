import { toList } from '@/app'
import { parseJSON } from '@/app/checks'
import type { OrderLineRecord, OrderRecord } from '@/records/order'

export interface OrderParcel {
  express_com: string
  express_no: string
  /** The lines that travel in it. */
  lines: OrderLineRecord[]
}

type SentParcel = Omit<OrderParcel, 'lines'> & { express_ogids?: string | number }

/** The parcels of an order that was sent in several; none when one waybill tells it all. */
export function parcelsOf({
  express_content,
  prolist = [],
}: Pick<OrderRecord, 'express_content' | 'prolist'>): OrderParcel[] {
  const sent = toList(parseJSON<SentParcel[] | Record<string, SentParcel>>(express_content))
  return sent.map(({ express_com, express_no, express_ogids = '' }) => {
    const ids = String(express_ogids).split(',')
    return { express_com, express_no, lines: prolist.filter(({ id }) => ids.includes(String(id))) }
  })
}
