import type { AdvertSettings } from '@/components/frame/dp-guanggao/advert'
import type { PageBlock } from '@/records/page-block'

type Value = number | string

interface Point {
  latitude?: Value
  longitude?: Value
}

/** The merchant whose shop this is. */
interface HomeBusiness extends Point {
  id: Value
  name?: string
  logo?: string
}

/** The store that the member buys from. */
interface HomeStore {
  id: Value
  name?: string
  address?: string
  xqname?: string
  pic?: string
  headimg?: string
}

/** How the operator's shop is organised. */
export interface SiteSettings {
  /** 1: one merchant's shop; 2: the shop of an area; 3: of a store. */
  mode?: Value
  /** 0: an area is a province and a city. */
  loc_range_type?: Value
  agent_card?: Value
  agent_card_info?: Point & { juli?: Value }
}

export interface HomeAnswer {
  payorderid?: Value
  pageinfo?: { title?: string; bgcolor?: string }
  pagecontent?: PageBlock[] | ''
  sysset?: SiteSettings
  business?: HomeBusiness
  mendian?: HomeStore
  show_mendian?: Value
  mendian_upgrade?: Value
  mendian_show_address?: Value
  show_location?: Value
  needlocation?: Value
  show_indextip?: Value
  guanggaopic?: string
  guanggaourl?: string
  guanggaotype?: Value
  guanggaoparam?: AdvertSettings
  copyright?: string
  copyright_link?: string
}
