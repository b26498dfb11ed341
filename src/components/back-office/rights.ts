import type { Loose } from '@/records/loose'

/** What somebody may do in the back office, as its homes tell it in `auth_data`. */
export type StaffRights = Partial<
  Record<
    'member' | 'zixun' | 'finance' | 'order' | 'hexiao' | 'product' | 'coupon' | 'restaurant' | 'workorder',
    Loose | boolean
  >
>
