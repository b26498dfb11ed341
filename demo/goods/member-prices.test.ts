/*
 * Checks that what the checkout charges a member of level 2, the price less the level discount,
 * equals the `vip_price` on the product page, for both goods with member prices.
 */
import { expect, test } from 'vitest'
import { asking } from '../ask-for-test'
import { buy } from '../checkout/ApiShop-buy'
import { levelOf } from '../member/levels'
import { product } from './ApiShop-product'

test.each([17, 42])('who has reached the level pays what the page of good %i says', (id) => {
  const member = asking('13100000071')
  levelOf.of(member()).levelid = 2
  const { vip_price } = product(member({ id })).product
  const [shop] = Object.values(buy(member({ prodata: `${id},0,1` })).allbuydata)
  expect(Number(shop.product_price) - Number(shop.leveldk_money)).toBeCloseTo(Number(vip_price))
})
