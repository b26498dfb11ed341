/*
 * Gathers the rules behind the order detail that work on plain data: the amounts, links in a text,
 * stores by distance and lines by parcel. The functions come from several modules and share
 * nothing but this place.
 */
import { expect, it } from 'vitest'
import { parcelsOf } from '@/components/orders/shop-order/parcels'
import type { OrderRecord } from '@/records/order'
import { amountRows } from './amounts'
import { sortByDistance } from '@/components/orders/order-parts/sort-by-distance'
import { textWithLinks } from '@/components/orders/order-parts/text-with-links'

// The zero in `scoredk_money` gets no row, and the service fee joins the goods amount instead of
// getting a row of its own. What was paid by balance and by Alipay adds up to the total: 20 + 65 =
// 85.
it('lists the amounts that there are, with their signs', () => {
  const order = {
    id: 7,
    status: 2,
    paytypeid: 3,
    freight_type: 2,
    freight_text: '同城配送',
    freight_price: '5.00',
    product_price: '90.00',
    service_fee: 2,
    coupon_money: '10.00',
    scoredk_money: '0.00',
    totalprice: '85.00',
    combine_money: '20.00',
    combine_alipay: '65.00',
    refundedMoneyTotal: 3,
  }
  const rows = amountRows(order as never).map(({ label, value }) => `${label} ${value}`)
  expect(rows).toEqual([
    '商品金额 ￥90.00 +2服务费',
    '配送方式 同城配送',
    '配送费 +￥5.00',
    '优惠券抵扣 -￥10.00',
    '实付款 ￥85.00',
    '余额已付 -￥20.00',
    '支付宝已付 -￥65.00',
    '订单状态 已发货',
    '已退款 ￥3',
  ])
})

it('finds the web addresses in a text', () => {
  expect(textWithLinks('码 A1，见 https://a.cn/x?y=1 或 WWW.b.cn\n谢谢')).toEqual([
    { text: '码 A1，见 ' },
    { text: 'https://a.cn/x?y=1', link: 'https://a.cn/x?y=1' },
    { text: ' 或 ' },
    { text: 'WWW.b.cn', link: 'http://WWW.b.cn' },
    { text: '\n谢谢' },
  ])
})

// All lie on one meridian, so the latitude decides: 0.1 degrees away comes before 1 degree.
it('puts the nearest store first and those without a place last', () => {
  const stores = [
    { name: '远', latitude: 31, longitude: 120 },
    { name: '无' },
    { name: '近', latitude: 30.1, longitude: 120 },
  ]
  expect(sortByDistance(stores, { latitude: 30, longitude: 120 }).map(({ name }) => name)).toEqual([
    '近',
    '远',
    '无',
  ])
})

it('knows which lines travel in which parcel', () => {
  // The parcels come as JSON text, an object with one entry for each; `express_ogids` joins the
  // ids of the order lines by ",".
  const express_content =
    '{"a":{"express_com":"X","express_no":"1","express_ogids":"3,4"},"b":{"express_com":"Y","express_no":"2"}}'
  const order = { express_content, prolist: [{ id: 3 }, { id: 5 }] } as unknown as OrderRecord
  // Id 4 matches no line of the order, so the first parcel holds one; the second names no ids and
  // holds none.
  expect(parcelsOf(order).map(({ express_no, lines }) => [express_no, lines.length])).toEqual([['1', 1], ['2', 0]]) // prettier-ignore
  expect(parcelsOf({ prolist: [] } as unknown as OrderRecord)).toEqual([])
})
