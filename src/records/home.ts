import type { PageBlock } from '@/records/page-block'
import type { Loose } from '@/records/loose'
import type { AdvertSettings } from '@/records/advert'

interface Point {
  latitude?: Loose
  longitude?: Loose
}

/** The merchant whose shop this is. */
interface HomeBusiness extends Point {
  id: Loose
  name?: string
  logo?: string
}

/** The store that the member buys from. */
interface HomeStore {
  id: Loose
  name?: string
  address?: string
  xqname?: string
  pic?: string
  headimg?: string
}

/** How the operator's shop is organised. */
export interface SiteSettings {
  /** 1: one merchant's shop; 2: the shop of an area; 3: of a store. */
  mode?: Loose
  /** 0: an area is a province and a city. */
  loc_range_type?: Loose
  agent_card?: Loose
  agent_card_info?: Point & { juli?: Loose }
}

export interface HomeAnswer {
  payorderid?: Loose
  pageinfo?: { title?: string; bgcolor?: string }
  pagecontent?: PageBlock[] | ''
  sysset?: SiteSettings
  business?: HomeBusiness
  mendian?: HomeStore
  show_mendian?: Loose
  mendian_upgrade?: Loose
  mendian_show_address?: Loose
  show_location?: Loose
  needlocation?: Loose
  show_indextip?: Loose
  guanggaopic?: string
  guanggaourl?: string
  guanggaotype?: Loose
  guanggaoparam?: AdvertSettings
  copyright?: string
  copyright_link?: string
}
