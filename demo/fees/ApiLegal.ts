import type { Ask } from '../ask'
import { byTiers } from './tiers'

const type_list = [
  { id: 1, name: '财产案件' },
  { id: 2, name: '离婚案件' },
  { id: 4, name: '知识产权案件' },
]

const filing: [number, number][] = [
  [10_000, 0],
  [100_000, 2.5],
  [200_000, 2],
  [500_000, 1.5],
  [1_000_000, 1],
  [Infinity, 0.5],
]
const enforcing: [number, number][] = [
  [10_000, 0],
  [500_000, 1.5],
  [Infinity, 1],
]

export function index({ data }: Ask) {
  const money = Math.max(0, Number(data.money) || 0)
  return {
    status: 1,
    ...{ type_list, type_id: Number(data.type_id) || 1, law_name: '诉讼费用交纳办法' },
    price: (money ? 50 + byTiers(money, filing) : 0).toFixed(2),
    bq_price: (money ? Math.min(5000, 30 + Math.max(0, money - 1000) * 0.01) : 0).toFixed(2),
    zx_price: (money ? 50 + byTiers(money, enforcing) : 0).toFixed(2),
  }
}

export const detail = () => ({
  status: 1,
  data: { name: '诉讼费用交纳办法', content: '<p>演示标准：受理费、保全费和执行费都按标的额分段累计。</p>' },
})
