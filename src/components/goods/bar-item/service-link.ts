import { globalData } from '@/app/global-data'

/** The way to the customer service of a merchant: its own link, the operator's, or the chat. */
export function serviceLink(bid: number | string = 0, own?: string): string {
  return own || globalData.initdata.kfurl || `/pages/kefu/index?bid=${bid}`
}
