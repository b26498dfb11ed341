import { App } from '@/app'
import type { Loose } from '@/records/loose'

/** What the pages say that buy gold and give it back. */
export interface GoldAnswer {
  set: {
    gold_price?: string
    /** Percent. */
    bonuspool_gold_rate?: Loose
    cash_fee?: Loose
    desc?: string
    withdraw_desc?: string
  }
  member: { gold: Loose }
  wallet_arr: { type: string; name: string; remain?: string }[]
}

export const goldLog = '/pagesC/bonuspoolgold/goldlog'

/** Who may not trade gold starts anew in the member centre. */
export const leaveGold = () => App.goto('/pages/my/usercenter', 'reLaunch')
