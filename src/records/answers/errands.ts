/*
 * Types what an errand form needs: its settings, an address, the hours and minutes on offer, and
 * the price with its fees.
 */
import type { FoundAddress } from '@/records/address'
import type { Loose } from '@/records/loose'

export interface ErrandsAnswers {
  'ApiPaotui/count_price': ErrandPrice
  'ApiPaotui/get_address': FoundAddress
  'ApiPaotui/get_timelist': {
    data?: Times
  }
  'ApiPaotui/index': {
    data: Settings
  }
}

export interface Times {
  hourList?: string[]
  minuteList?: string[]
}

interface Settings {
  show_detail?: unknown
  show_weight?: unknown
  content?: string
  dayList?: string[]
  hourList?: string[]
  minuteList?: string[]
  pic?: string
}

/**
 * Every part is optional; adding an undefined fee to a number gives NaN, so default each before
 * any sum.
 */
export interface ErrandPrice {
  price?: Loose
  distance?: Loose
  distance_fee?: Loose
  weight_fee?: Loose
  time_fee?: Loose
  dt_fee?: Loose
  tip_fee?: Loose
}
