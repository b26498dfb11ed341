import { App } from '@/app'
import type { Way } from './withdraw/payout-ways'

/** What the pages say that buy gold and give it back. */
export interface GoldAnswer {
  set: {
    gold_price?: string
    /** Percent. */
    bonuspool_gold_rate?: number | string
    cash_fee?: number | string
    desc?: string
    withdraw_desc?: string
  }
  member: { gold: number | string }
  wallet_arr: { type: string; name: string; remain?: string }[]
}

export const goldLog = '/pagesC/bonuspoolgold/goldlog'

/** Who may not trade gold starts anew in the member centre. */
export const leaveGold = () => App.goto('/pages/my/usercenter', 'reLaunch')

/** The balance first; what was chosen stays chosen. */
export function firstWallet(ways: Way[], before?: Way): Way | undefined {
  return ways.find(({ value }) => value === (before?.value ?? 'money'))
}
