import type { LineProductAnswer } from '@/components/goods/line-product.vue'
import type { BookingDay, ChosenSlot, RunDay } from '@/records/booking-time'
import type { MerchantRecord } from '@/records/merchant'

type Value = number | string

interface ChosenSpec {
  ggid: Value
  ggname: string
  num: Value
}

interface ChosenWorker {
  id: Value
  realname: string
}

/** What the page of a service receives. */
export interface ServiceAnswer extends LineProductAnswer {
  product: LineProductAnswer['product'] & {
    /** 1: it can be booked; otherwise `noopentip` says why not. */
    is_open?: Value
    noopentip?: string
    /** 1: somebody must be chosen for it. */
    fwpeople?: Value
    /** 1: its times stand one under the other. */
    showdatetype?: Value
    /** How many slots in a row are the least. */
    datetype1_modelselnum?: Value
  }
  business?: Partial<MerchantRecord> & { kfurl?: string }
  set?: {
    ad_status?: Value
    ad_pic?: string
    ad_link?: string
    video_status?: Value
    video_title?: string
  }
  shopset?: { comment?: Value; showjd?: Value }
  fuwulist2?: { name: string; desc?: string }[] | ''
  datelist?: BookingDay[] | ''
  /** The member may choose who comes. */
  showselectpeople?: Value | boolean
  /** It is booked by slots in a row, out of `datetimes`. */
  selmoretime?: Value | boolean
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
