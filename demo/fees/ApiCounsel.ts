/*
 * Estimates a lawyer's fee from the sum in dispute, part by part through byTiers, with 2500 as the
 * least. The type of case and the province are only passed back and don't change the price.
 */
import type { Ask } from '../ask'
import { byTiers, type Tier } from './tiers'

const type_list = [
  { id: 1, name: '民事案件' },
  { id: 2, name: '行政案件' },
  { id: 3, name: '刑事案件' },
]
const province_list = ['浙江省', '江苏省', '上海市']

/** A share of each part of the claim, and the least that is asked. */
const tiers: Tier[] = [
  [100_000, 6],
  [500_000, 5],
  [1_000_000, 4],
  [Infinity, 3],
]

export function index({ data }: Ask) {
  const type_id = Number(data.type_id) || 1
  const province_name = data.province_name || province_list[0]
  // A missing sum becomes NaN, fails the test for more than 0 and gives an empty price.
  const money = Number(data.money)
  // A claim of 200000 costs 6000 for the first 100000 and 5000 for the rest, so 11000.00; one of
  // 30000 comes to 1800 and is raised to 2500.00.
  return {
    status: 1,
    type_list,
    province_list,
    type_id,
    province_name,
    yj_name: `${province_name}律师服务收费标准`,
    price: money > 0 ? Math.max(2500, byTiers(money, tiers)).toFixed(2) : '',
    xs_list: [
      { stage: '侦查阶段', start_price: 1500, end_price: 8000 },
      { stage: '审查起诉阶段', start_price: 1500, end_price: 10000 },
      { stage: '审判阶段', start_price: 2500, end_price: 25000 },
    ],
  }
}

export function detail({ data }: Ask) {
  const name = `${data.province_name || province_list[0]}律师服务收费标准`
  return {
    status: 1,
    data: { name, content: '<p>演示标准：按争议标的额分段累计，不足 2500 元的按 2500 元收取。</p>' },
  }
}
