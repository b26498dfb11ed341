/*
 * Types parcel replies: the list, one parcel with its trace, a trace alone, and the addresses for
 * sending.
 */
import type { AddressRecord } from '@/records/address'
import type { ParcelRecord } from '@/records/parcel'
import type { TraceEntry } from '@/records/trace'

export interface ParcelsAnswers {
  'ApiExpress/index': {
    /**
     * Mixes two kinds of row, so tell Query from ParcelRecord before reading a field that only one
     * has.
     */
    datalist: (Query | ParcelRecord)[] | ''
    expressdata?: string[]
  }
  'ApiExpress/kddetail': {
    data: ParcelRecord & { cancancel?: number }
    datalist?: TraceEntry[]
  }
  'ApiExpress/logistics': {
    datalist: TraceEntry[]
  }
  'ApiExpress/mail': {
    send?: AddressRecord
    receive?: AddressRecord
    expressdata: string[]
  }
}

export interface Query {
  company: string
  num: string
  text: string
}
