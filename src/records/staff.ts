import type { Loose } from '@/records/loose'

/** Who is at work in the back office. */
export interface StaffAccount {
  uinfo: {
    /** 0: the operator's, else the merchant's. */
    bid: Loose
    /** The one store at which they work. */
    mdid?: Loose
    /** The account's name. */
    un: string
  }
  set?: { name?: string; logo?: string; /** 0: the store takes no orders. */ is_open?: Loose }
}

/** What somebody may do in the back office, as its homes tell it in `auth_data`. */
export type StaffRights = Partial<
  Record<
    'member' | 'zixun' | 'finance' | 'order' | 'hexiao' | 'product' | 'coupon' | 'restaurant' | 'workorder',
    Loose | boolean
  >
>
