import type { Loose } from '@/records/loose'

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
  distance?: Loose
  latitude?: number | string
  longitude?: number | string
  /** Rich text. */
  content?: string
}

/** The application as the server keeps it. */
export interface KeptStore extends Partial<StoreRecord> {
  /** Joined by ",". */
  pics?: string
  /** The kinds of service. */
  cids?: Loose[] | string
  un?: string
  /** 0 and 1 wait for their review, 2 was rejected for this reason. */
  status?: Loose
  reason?: string
}

export interface MapMarker {
  latitude: number | string
  longitude: number | string
  pic?: string
  /** Always shown above the marker. */
  label?: string
}
