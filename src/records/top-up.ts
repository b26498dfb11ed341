export interface FixedAmount {
  money: string | number
  /** 0: there is none left. */
  money_stock?: string | number
  kid: string | number
}

/** What a city offers for a kind. */
export interface Offer {
  icon?: string
  type_name?: string
  /** How much of an amount is paid, in percent. */
  discount_ratio?: string | number
  min_amount?: string | number
  /** 1: any other amount may be typed. */
  is_other_amount?: string | number
  fixed_amount?: FixedAmount[] | ''
  pay_des?: string
  pay_agreement?: string
}
