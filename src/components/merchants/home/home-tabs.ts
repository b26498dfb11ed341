/*
 * Picks the tabs of a merchant's home, and their labels, from the flags and texts in the server's
 * answer.
 */
import { isSet, toNumber } from '@/app'
import type { MerchantHomeAnswer } from '@/records/merchant-home'

/** -1 services, 0 goods, 1 reviews, 2 what the merchant tells of itself, 3 what customers get for nothing. */
export type HomeTab = -1 | 0 | 1 | 2 | 3

/**
 * The tabs keep the order of the table, whichever are left out. An empty text gives way to the
 * default label, and the count of reviews follows either.
 */
export function tabsOf({ showfw, bset, countcomment }: MerchantHomeAnswer): { st: HomeTab; label: string }[] {
  const its = bset || {}
  const tabs: [st: HomeTab, shown: unknown, label: string][] = [
    [-1, showfw, '本店服务'],
    [0, its.show_product, its.show_producttext || '本店商品'],
    [1, its.show_comment, (its.show_commenttext || '店铺评价') + `(${toNumber(countcomment)})`],
    [2, its.show_detail, its.show_detailtext || '商家详情'],
    [3, its.show_mianndan, '免单项目'],
  ]
  return tabs.filter(([, shown]) => isSet(shown)).map(([st, , label]) => ({ st, label }))
}
