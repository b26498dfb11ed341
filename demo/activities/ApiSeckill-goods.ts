/*
 * Answers the catalogue and product pages of the flash sales. Prices and specifications come from
 * the shared activity goods, the times and state of each sale from the flash-sales module. Both
 * pages pass their product through `withSales`, so the two agree on the number sold.
 */
import { pageOf, type Ask } from '../ask'
import { activityGoods } from './activity-goods'
import { dollarRate, goodInDollars } from './dollars'
import { flashSales, saleOf, withSales } from './flash-sales'
import { offeredGood } from './offers'
import { now } from '../texts'

const goods = activityGoods('seckill')

export { addfavorite } from '../goods/ApiShop-product'
export const { getposter } = goods

export function index(ask: Ask) {
  const bid = Number(ask.data.bid)
  const rows = flashSales().filter((row) => !bid || row.bid === bid)
  return { status: 1, datalist: pageOf(rows, ask), nowtime: now() }
}

export function product(ask: Ask) {
  const good = offeredGood('seckill', ask.data.id)
  // The product is taken out of the detail so that it can gain its dollar price and have its sales
  // set to 0 before the sale begins.
  const { product, ...detail } = goods.detail(good)
  const inDollars = good.id === goodInDollars
  // The activity price is in yuan: 71.00 divided by 7.1 gives "10.00". Other goods get an empty
  // text here and 0 in showprice_dollar.
  const usd_sellprice = inDollars ? (product.sell_price / dollarRate).toFixed(2) : ''
  return {
    status: 1,
    product: withSales({ ...product, usd_sellprice }),
    ...detail,
    showprice_dollar: inDollars ? 1 : 0,
    ...goods.around(good, ask),
    ...saleOf(good),
    seckillset: { showcommission: 1, comment: 1, showjd: 1 },
    cuxiaolist: good.bid ? [] : [{ tip: '满减', name: '全场满 199 元减 30 元' }],
  }
}

export function getproductdetail({ data }: Ask) {
  const { product, guigedata, guigelist } = goods.detail(offeredGood('seckill', data.id))
  return { status: 1, product, guigedata, guigelist }
}
