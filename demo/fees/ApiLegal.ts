/*
 * Works out three court fees from one sum in dispute, each as a starting amount plus byTiers over
 * its own table. Only the first fee depends on the type of case.
 */
import type { Ask } from '../ask'
import { byTiers, type Tier } from './tiers'

const type_list = [
  { id: 1, name: '财产案件' },
  { id: 2, name: '离婚案件' },
  { id: 4, name: '知识产权案件' },
]

/** What courts ask, as the law has it: a sum to begin with, and a share of each part of the claim. */
const filing: Tier[] = [
  [10_000, 0],
  [100_000, 2.5],
  [200_000, 2],
  [500_000, 1.5],
  [1_000_000, 1],
  [2_000_000, 0.9],
  [5_000_000, 0.8],
  [10_000_000, 0.7],
  [20_000_000, 0.6],
  [Infinity, 0.5],
]
/**
 * The first 200000 add nothing, so a divorce over 300000 costs 300 + 500 = 800.
 */
const divorce: Tier[] = [
  [200_000, 0],
  [Infinity, 0.5],
]
const securing: Tier[] = [
  [1000, 0],
  [100_000, 1],
  [Infinity, 0.5],
]
const enforcing: Tier[] = [
  [10_000, 0],
  [500_000, 1.5],
  [5_000_000, 1],
  [10_000_000, 0.5],
  [Infinity, 0.1],
]

export function index({ data }: Ask) {
  // Negative or unreadable sums count as 0.
  const money = Math.max(0, Number(data.money) || 0)
  const type_id = Number(data.type_id) || 1
  // Without a sum the fee is 0, not the starting amount. For filing, 200000 gives 50 + 2250 + 2000
  // = 4300.
  const fee = (start: number, tiers: Tier[]) => (money ? start + byTiers(money, tiers) : 0)
  return {
    status: 1,
    type_list,
    type_id,
    law_name: '诉讼费用交纳办法',
    price: (type_id === 2 ? fee(300, divorce) : fee(50, filing)).toFixed(2),
    bq_price: Math.min(5000, fee(30, securing)).toFixed(2),
    zx_price: fee(50, enforcing).toFixed(2),
  }
}

export const detail = () => ({
  status: 1,
  data: { name: '诉讼费用交纳办法', content: '<p>受理费、保全费和执行费都按标的额分段累计。</p>' },
})
