/*
 * Places an order for one chosen specification of a product straight through the shop's order
 * placing, so the checkout page is skipped. The product gives only its `bid`; product id,
 * specification and quantity come from the cart line, and `place` gets a function that builds the
 * order when it is called.
 */
import { useOrderPlacing } from '@/components/checkout/order-placing'
import { roadOf } from '@/components/goods/selling-lines/lines'
import type { CartAddRecord, ProductRecord } from '@/records/product'

/** Orders one line without the checkout's choices and goes on to the cashier. */
export function useOrderAtOnce(product: ProductRecord) {
  const place = useOrderPlacing({ ...roadOf('shop'), free: undefined })
  return (line: CartAddRecord) => place(async () => orderOf(product, line))
}

function orderOf({ bid }: ProductRecord, { proid, ggid, num }: CartAddRecord) {
  // Three pieces of specification 501 of product 5 make the `prodata` "5,501,3".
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
  return {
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
}
