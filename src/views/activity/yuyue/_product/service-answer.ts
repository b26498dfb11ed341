import type { BookingDay, ChosenSlot, RunDay } from '@/records/booking-time'
import type { MerchantRecord } from '@/records/merchant'
import type { Loose } from '@/records/loose'
import type { LineProductAnswer } from '@/records/line-product'

interface ChosenSpec {
  ggid: Loose
  ggname: string
  num: Loose
  /** What it costs, where the member has seen that. */
  ggprice?: Loose
}

interface ChosenWorker {
  id: Loose
  realname: string
}

/** What the page of a service receives. */
export interface ServiceAnswer extends LineProductAnswer {
  product: LineProductAnswer['product'] & {
    /** 1: it can be booked; otherwise `noopentip` says why not. */
    is_open?: Loose
    noopentip?: string
    /** 1: somebody must be chosen for it. */
    fwpeople?: Loose
    /** 1: its times stand one under the other. */
    showdatetype?: Loose
    /** How many slots in a row are the least. */
    datetype1_modelselnum?: Loose
  }
  business?: Partial<MerchantRecord> & { kfurl?: string }
  set?: {
    ad_status?: Loose
    ad_pic?: string
    ad_link?: string
    video_status?: Loose
    video_title?: string
  }
  shopset?: { comment?: Loose; showjd?: Loose }
  fuwulist2?: { name: string; desc?: string }[] | ''
  datelist?: BookingDay[] | ''
  /** The member may choose who comes. */
  showselectpeople?: Loose | boolean
  /** It is booked by slots in a row, out of `datetimes`. */
  selmoretime?: Loose | boolean
  datetimes?: RunDay[] | ''
  /** What an earlier step has settled. */
  worker?: ChosenWorker | ''
  ggarr?: ChosenSpec | ''
}

/** What the member has chosen for a booking. */
export interface ServiceChoice {
  spec?: ChosenSpec
  /** Its id is 0 until somebody is chosen. */
  worker: ChosenWorker
  /** The text of the time, and the slots of which a run consists. */
  yydate: string
  yydates: ChosenSlot[]
}
