import type { Loose } from '@/records/loose'

/** Who a bank card belongs to, as the payment service wants to know it. Other fields go back as they came. */
export interface Identity {
  realname?: string
  usercard?: string
  usercard_begin_date?: Loose
  usercard_end_date?: Loose
  /** What is ticked: 1 for a card that is valid for good. */
  usercard_date_type?: Loose[] | Loose
  bankname?: string
  bank_province?: string
  bank_city?: string
  bank_province_code?: string
  bank_city_code?: string
  bankaddress?: string
  bankcardnum?: string
  tel?: string
  /** The member's account with the service: nothing can be changed any more. */
  huifu_id?: Loose
}
