/*
 * Creates an order for a single product line, with the optional choices left blank or zero, and
 * then opens the pay page for it.
 */
import type { OpenPage } from '@/app'
import type { CartAddRecord, ProductRecord } from '@/records/product'

/** Orders one line without the checkout's choices and goes on to the cashier. */
export function orderAtOnce(page: OpenPage, { bid }: ProductRecord, { proid, ggid, num }: CartAddRecord) {
  // The line travels as comma-joined text: proid 12, ggid 34 and num 2 become "12,34,2".
  const line = {
    bid,
    prodata: [proid, ggid, num].join(),
    cuxiaoid: '',
    couponrid: '',
    freight_id: '',
    freight_time: '',
    storeid: 0,
    formdata: [],
    type11key: 0,
    moneydec_rate: 0,
    weightids: [],
  }
  const order = {
    frompage: '',
    buydata: [line],
    addressid: '',
    linkman: '',
    tel: '',
    checkmemid: '',
    usescore: '',
    latitude: '',
    longitude: '',
    worknum: '',
    discount_code_zc: '',
  }
  return page.act<{ payorderid?: number | string }>('ApiShop/createOrder', order, {
    quiet: true,
    // Without a payorderid the member stays on the page.
    then: ({ payorderid }) => payorderid && page.goto(`/pagesExt/pay/pay?id=${payorderid}`, 'redirect'),
  })
}
