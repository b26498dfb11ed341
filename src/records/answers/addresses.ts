import type { Loose } from '@/records/loose'
import type { AddressRecord } from '@/records/address'

export interface AddressesAnswers {
  'ApiAddress/address': {
    data?: AddressRecord[]
  }
  'ApiAddress/addressadd': {
    /** 1 of `product_thali`: the member orders for a child at school. */
    data: AddressRecord & { product_thali?: Loose }
  }
  'ApiAddress/addressToZuobiao': {
    latitude?: Loose
    longitude?: Loose
  }
  'ApiAddress/getAreaByLocation': {
    province?: string
    city?: string
    district?: string
  }
}
