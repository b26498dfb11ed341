import type { Loose } from '@/records/loose'
import type { MerchantRecord } from '@/records/merchant'
import type { PageBlock } from '@/records/page-block'
import type { ShortVideo } from '@/records/short-video'
import type { StoreRecord } from '@/records/store'
import type { AdvertSettings } from '@/records/advert'

/** What a merchant shows of itself, and under which names. */
interface HomeSettings {
  show_link?: Loose
  show_linktext?: string
  show_product?: Loose
  show_producttext?: string
  show_comment?: Loose
  show_commenttext?: string
  show_detail?: Loose
  show_detailtext?: string
  /** What customers get for nothing. */
  show_mianndan?: Loose
}

export interface MerchantHomeAnswer {
  /** 1: a notice, `msg`, in place of the page. */
  isfirstbuy?: Loose
  business?: MerchantRecord & { /** 1: its short videos are shown. */ show_shortvideo?: Loose }

  /** 1: the merchant has arranged its page in the designer. */
  isdiy?: Loose
  pageinfo?: { bgcolor?: string }
  pagecontent?: PageBlock[] | ''
  guanggaopic?: string
  guanggaourl?: string
  guanggaotype?: Loose
  guanggaoparam?: AdvertSettings

  pics?: string[] | ''
  /** It can be shared as a poster. */
  showShare?: Loose
  bset?: HomeSettings | ''
  /** 1: it has services that can be booked. */
  showfw?: Loose
  yuyue_clist?: { id: Loose; name: string }[] | ''
  countcomment?: Loose
  couponcount?: Loose

  /** 1: the member can choose one of its stores. */
  show_mendian?: Loose
  /** The chosen one; without an id all of them count. */
  mendian?: Partial<StoreRecord> | ''
  mendianlist?: StoreRecord[] | ''

  shortvideos?: ShortVideo[] | ''
  /** 1: one under the other. */
  shortvideo_type?: Loose
}
