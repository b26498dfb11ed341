/*
 * Checks what a wholesale order costs and why it is refused, under both ways of counting: all
 * pieces together (`mixed`) or each specification by itself (`whole`).
 */
import { describe, expect, it } from 'vitest'
import type { ProductRecord, SpecRecord } from '@/records/product'
import { amountOf, refusalOfBatch } from './batch'

const tiers = JSON.stringify([
  { start_num: 10, end_num: 49, ratio: 90 },
  { start_num: '50', end_num: '', ratio: '80' },
])
const mixed = { id: 1, name: '', pic: '', sell_price: 0, jieti_discount_type: '0', limit_start: 10 }
const whole = { ...mixed, jieti_discount_type: '1' }
const spec: SpecRecord = { id: 1, name: '', sell_price: '20.00' }
const strict = { ...spec, limit_start: 12 }
const lines = (spec: SpecRecord, ...nums: number[]) => nums.map((num) => ({ spec, num }))

describe('the amount of a wholesale order', () => {
  // At 20.00 a piece, 30 and 25 make 55 together and reach the tier from 50: 55 × 16 = 880.
  // Counted apart, both stay in the tier from 10: 55 × 18 = 990.
  it.each<[string, ProductRecord, number[], number]>([
    ['nothing', mixed, [], 0],
    ['the total reaches the highest tier', mixed, [30, 25], 880],
    ['each specification reaches its own', whole, [30, 25], 990],
    ['below the first tier', whole, [6, 6], 240],
    ['without tiers', { ...mixed, jieti_discount_data: '' }, [30, 25], 1100],
  ])('%s', (_, product, nums, amount) => {
    // The product is spread last, so its own empty tiers replace the shared ones.
    expect(amountOf({ jieti_discount_data: tiers, ...product }, lines(spec, ...nums))).toBeCloseTo(amount)
  })
})

describe('a wholesale order is refused', () => {
  // In a mixed order the total is held against the specification's minimum too: 5 + 5 reach the
  // product's 10 but not 12. Counted by specification, only the product's minimum applies, so 12
  // and 10 pass.
  it.each<[string | undefined, ProductRecord, number[], SpecRecord]>([
    ['数量不能为0', mixed, [], spec],
    ['该商品10件起售', mixed, [4, 2], spec],
    ['该规格12件起售', mixed, [5, 5], strict],
    [undefined, mixed, [4, 3, 3], spec],
    ['该商品每种规格10件起售', whole, [12, 6], spec],
    [undefined, whole, [12, 10], strict],
  ])('%s', (refusal, product, nums, touched) => {
    expect(refusalOfBatch(product, lines(touched, ...nums))).toBe(refusal)
  })
})
