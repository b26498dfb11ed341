/*
 * Types a list of bound codes with the sounds on offer, and a list of stores.
 */
import type { Loose } from '@/records/loose'
import type { StoreRecord } from '@/records/store'

export interface PaymentCodesAnswers {
  'ApiAdminIndex/bindqrcodevarlist': {
    data: BoundCode[] | ''
    /**
     * Of unknown type, so it can be tested for truth but needs narrowing for other uses.
     */
    canbindsound?: unknown
    sounds?: { id: Loose; name: string }[] | ''
  }
  'ApiQrcodevar/index': {
    mdlist?: StoreRecord[] | ''
  }
}

export interface BoundCode {
  id: Loose
  qrcode?: string
  code?: string
  bindtime?: string
  soundname?: string
}
