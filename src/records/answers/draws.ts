import type { DrawPeriodAnswer, DrawPeriod } from '@/records/draw'
import type { InvitationOrder } from '@/records/invitation-order'
import type { Loose } from '@/records/loose'

export interface DrawsAnswers {
  'ApiDscj/index': {
    info: {
      title?: string
      pic?: string
      /** When the prizes are drawn. */
      drawtime?: string
      /** What it costs to take part. */
      totalprice?: Loose
      /** How many have joined. */
      count?: Loose
      guize?: string
      is_done?: Loose
    }
    prizes?: { id: Loose; jxmc: string; num?: Loose }[]
    /** 1: the member takes part. */
    isjoin?: Loose
  }
  'ApiDscj/myrecord': { data: DrawRecord[] | '' }
  'ApiHbtkActivity/orderdetail': {
    detail: InvitationOrder
  }
  'ApiHbtkActivity/orderlist': { datalist: InvitationOrder[] | '' }
  'ApiManrenChoujiang/details': DrawPeriodAnswer
  'ApiManrenChoujiang/list': { datalist: DrawPeriod[] | '' }
}

interface DrawRecord {
  id?: Loose
  /** The draw, and whose it is. */
  hid: Loose
  bid: Loose
  title?: string
  createtime?: string
  totalprice?: Loose
  /** Set once the prizes are drawn. */
  is_done?: Loose
  /** The prize; 0 is none. */
  jxid?: Loose
  jxmc?: string
}
