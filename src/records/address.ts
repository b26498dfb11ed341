import type { Loose } from '@/records/loose'

/** A delivery address. Kind 0 is chosen by region, kind 1 as a point on the map (same-city delivery). */
export interface AddressRecord {
  id: number | string
  name: string
  tel: string
  company?: string
  /** Province, city and district, or the address of the point. */
  area: string
  address: string
  province?: string
  city?: string
  district?: string
  latitude?: number | string
  longitude?: number | string
  isdefault?: number | string | boolean
  /** For packages that are sold to pupils: area, school, grade and class, joined by commas. */
  product_thali_school?: string
  product_thali_student_name?: string
}

/** What the server answers about a point of the map. */
export interface FoundAddress {
  data?: {
    /** Region and street. */
    address: string
    formatted_addresses: string
    latitude: Loose
    longitude: Loose
  }
}
