/** A physical store of the operator or of a merchant. */
export interface StoreRecord {
  id: number | string
  bid?: number | string
  name: string
  subname?: string
  pic?: string
  /** Of a store that serves one community, whose name follows. */
  headimg?: string
  xqname?: string
  tel?: string
  province?: string
  city?: string
  district?: string
  address?: string
  area?: string
  /** The distance as the server words it. */
  distance?: string
  latitude?: number | string
  longitude?: number | string
  /** Rich text. */
  content?: string
}
