import type { DeliveryChoice } from '@/components/checkout/delivery'
import type { GlassRecord } from '@/records/order'
import type { InvoiceRequest } from './invoice'
import type { Promotion } from '@/records/checkout'
import type { Loose } from '@/records/loose'
import type { FoundMember } from '@/records/found-member'

/**
 * What the member has chosen for one shop's goods, by ids, so that it outlives a new answer. What is missing
 * is as the server proposes.
 */
export interface ShopChoice extends DeliveryChoice {
  /** The names of the logistics companies, each by the id of its option. */
  companies?: Record<string, string>
  coupons?: Loose[]
  promotions?: Promotion[]
  /** Of single lines, by their place. */
  packagings: Record<number, Loose>
  glasses: Record<number, GlassRecord | undefined>
  prices: Record<number, string>
  invoice?: InvoiceRequest
  usescore: boolean
  usemoney: boolean
}

/** The rest of the order: its deductions, and who buys. */
export interface OrderChoice {
  shops: Record<string, ShopChoice>
  usescore: boolean
  usetongzheng: boolean
  usededamount: boolean
  /** The type of the chosen entry. */
  goldsilver?: Loose
  /** One for the whole order, in whichever shop's field it is typed. */
  code: DiscountCode
  buyer: Buyer
}

export interface DiscountCode {
  text: string
  isValid: boolean
  /** Why not. */
  refusal?: string
}

export interface Buyer {
  linkman: string
  tel: string
  worknum: string
  usercard: string
  /** An order for somebody else. */
  checkmem?: FoundMember
  teamMember?: FoundMember
  /** Pays in instalments. */
  fenqi: boolean
  /** Agreements: the one on handwork, and the products' own. */
  isagree: boolean
  isagree_pro: boolean
  evaluation: Evaluation
}

/** Who is to be evaluated. */
export interface Evaluation {
  pcemail: string
  age: string
  gender: string
  school: string
  major: string
  education: string
  enrol: string
  class_name: string
}

export function newShopChoice(): ShopChoice {
  return {
    packagings: {},
    glasses: {},
    prices: {},
    usescore: false,
    usemoney: false,
  }
}

export function newOrderChoice(): OrderChoice {
  const evaluation = {
    pcemail: '',
    age: '',
    gender: '',
    school: '',
    major: '',
    education: '',
    enrol: '',
    class_name: '',
  }
  const buyer = {
    linkman: '',
    tel: '',
    worknum: '',
    usercard: '',
    fenqi: false,
    isagree: false,
    isagree_pro: false,
    evaluation,
  }
  return {
    shops: {},
    usescore: false,
    usetongzheng: false,
    usededamount: false,
    code: { text: '', isValid: false },
    buyer,
  }
}
