/*
 * Holds one table of selling lines and turns a line's name plus an action or a page into a server
 * endpoint or an app link. Both lookups go the same way: an entry in the line's own `endpoints` or
 * `pages` wins, otherwise the name is put behind `module` or `folder`. They differ at the end, for
 * `linkOf` asks `isPage` about the path and may answer "", while `endpointOf` hands out whatever
 * it has built. `roadOf` combines the two for orders.
 */
import { withQuery } from '@/app/links'
import { isPage } from '@/app/page-rows'

/** Pages that most lines have. */
type LinePage =
  | 'index'
  | 'classify'
  | 'prolist'
  | 'search'
  | 'product'
  | 'product2'
  | 'team'
  | 'join'
  | 'helplist'
  | 'buy'
  | 'cart'
  | 'orderlist'
  | 'orderdetail'
  | 'refund'
  | 'comment'
  | 'commentdp'
  | 'commentps'
  | 'commentlist'
  | 'logistics'

/** What most lines can be asked: for a page of that name, or to do something. */
type LineAction =
  | LinePage
  | 'getprolist'
  | 'getproductdetail'
  | 'addcart'
  | 'addcartmore'
  | 'cartChangenum'
  | 'cartdelete'
  | 'getcuxiaoinfo'
  | 'createOrder'
  | 'editOrder'
  | 'closeOrder'
  | 'quxiao'
  | 'delOrder'
  | 'orderCollect'
  | 'addfavorite'
  | 'getposter'
  | 'start'
  | 'help'

/**
 * `module` and `folder` suffice for a line that keeps to the naming rule. Exceptions for endpoints
 * and pages are separate, so moving a page leaves its endpoint alone: `hotel` has a path of its
 * own for `buy`, yet still asks `ApiHotel/buy`.
 */
interface SellingLine {
  /** Its endpoints are called `module/action`, but for those that `endpoints` names. */
  module: string
  /**
   * Each value is the whole `module/action`, so it can point into another module: `purchaseorder`
   * gets its product details from `ApiShop`.
   */
  endpoints?: Partial<Record<LineAction, string>>
  /** Its pages lie at `folder/page`, but for those that `pages` names. */
  folder: string
  /**
   * Whole paths with the leading slash, which `linkOf` cuts off before it looks the page up. They
   * may lie outside `folder`, as `/pagesB/shop/buy` does for `shop`.
   */
  pages?: Partial<Record<LinePage, string>>
}

/**
 * The ways in which the platform sells. A line's name is also the word by which the server knows it. How its
 * purchase dialog differs stands in `buying.ts`, what its cards say in `activity-offers.ts`.
 */
export const lines = {
  shop: {
    module: 'ApiShop',
    endpoints: {
      orderlist: 'ApiOrder/orderlist',
      orderdetail: 'ApiOrder/detail',
      closeOrder: 'ApiOrder/closeOrder',
      delOrder: 'ApiOrder/delOrder',
      orderCollect: 'ApiOrder/orderCollect',
      refund: 'ApiOrder/refund',
      comment: 'ApiOrder/comment',
      commentdp: 'ApiOrder/commentdp',
      commentps: 'ApiOrder/commentps',
      logistics: 'ApiOrder/logistics',
    },
    folder: '/pages/shop',
    pages: {
      buy: '/pagesB/shop/buy',
      orderlist: '/pagesExt/order/orderlist',
      orderdetail: '/pagesExt/order/detail',
      refund: '/pagesExt/order/refundSelect',
      comment: '/pagesExt/order/comment',
      commentdp: '/pagesExt/order/commentdp',
      commentps: '/pagesExt/order/commentps',
      logistics: '/pagesExt/order/logistics',
      commentlist: '/pagesB/shop/commentlist',
    },
  },
  seckill: { module: 'ApiSeckill', folder: '/activity/seckill' },
  collage: {
    module: 'ApiCollage',
    endpoints: { getprolist: 'ApiCollage/prolist' },
    folder: '/activity/collage',
    pages: { classify: '/pagesB/collage/classify', prolist: '/pagesB/collage/prolist' },
  },
  luckycollage: { module: 'ApiLuckyCollage', folder: '/activity/luckycollage' },
  kanjia: {
    module: 'ApiKanjia',
    folder: '/activity/kanjia',
    pages: { prolist: '/activity/kanjia/index' },
  },
  tuangou: { module: 'ApiTuangou', folder: '/activity/tuangou' },
  scoreshop: {
    module: 'ApiScoreshop',
    endpoints: { classify: 'ApiScoreshop/classify2', getproductdetail: 'ApiScoreshop/product' },
    folder: '/activity/scoreshop',
    pages: { classify: '/pagesB/scoreshop/classify2' },
  },
  yuyue: { module: 'ApiYuyue', folder: '/activity/yuyue' },
  kecheng: {
    module: 'ApiKecheng',
    endpoints: { prolist: 'ApiKecheng/list', getprolist: 'ApiKecheng/getlist' },
    folder: '/activity/kecheng',
    pages: { prolist: '/activity/kecheng/list', classify: '/pagesB/kecheng/classify' },
  },
  cycle: {
    module: 'ApiCycle',
    folder: '/pagesExt/cycle',
    pages: { orderlist: '/pagesExt/cycle/orderList', orderdetail: '/pagesExt/cycle/orderDetail' },
  },
  huodongbaoming: { module: 'ApiHuodongBaoming', folder: '/pagesB/huodongbaoming' },
  carhailing: {
    module: 'ApiCarHailing',
    endpoints: { classify: 'ApiCarHailing/classify2' },
    folder: '/carhailing',
  },
  hotel: {
    module: 'ApiHotel',
    endpoints: { prolist: 'ApiHotel/hotellist', product: 'ApiHotel/hoteldetails' },
    folder: '/hotel/order',
    pages: {
      index: '/hotel/index/index',
      prolist: '/hotel/index/hotellist',
      product: '/hotel/index/hoteldetails',
      buy: '/hotel/index/buy',
    },
  },
  tour: { module: 'ApiTour', folder: '/pagesA/tour' },
  giftbag: {
    module: 'ApiGiftBag',
    endpoints: { product: 'ApiGiftBag/detail' },
    folder: '/pagesA/giftbag',
    pages: { product: '/pagesA/giftbag/detail' },
  },
  giftpack: {
    module: 'ApiGiftPack',
    endpoints: { product: 'ApiGiftPack/detail', createOrder: 'ApiGiftPack/createorder' },
    folder: '/pagesA/giftpack',
    pages: { product: '/pagesA/giftpack/detail' },
  },
  taocan: { module: 'ApiTaocan', folder: '/pagesA/taocan' },
  productthali: {
    module: 'ApiProductThali',
    endpoints: { product: 'ApiProductThali/detail' },
    folder: '/pagesC/productthali',
    pages: { product: '/pagesC/productthali/detail' },
  },
  fishpond: {
    module: 'ApiFishPond',
    endpoints: { product: 'ApiFishPond/detail' },
    folder: '/pagesB/fishpond',
    pages: { product: '/pagesB/fishpond/detail' },
  },
  cerberuse: {
    module: 'ApiCerberuse',
    endpoints: { product: 'ApiCerberuse/detail' },
    folder: '/pagesZ/cerberuse',
    pages: { product: '/pagesZ/cerberuse/detail' },
  },
  businessmiandan: { module: 'ApiBusinessMiandan', folder: '/pagesB/businessmiandan' },
  yueke: { module: 'ApiYueke', folder: '/pagesExt/yueke', pages: { refund: '/pagesB/yueke/refund' } },
  /** The same classes as their coach sees them. */
  yuekeworker: {
    module: 'ApiYueke',
    endpoints: { orderlist: 'ApiYueke/workerorderlist', orderdetail: 'ApiYueke/workerorderdetail' },
    folder: '/pagesB/yueke',
    pages: {
      orderlist: '/pagesExt/yueke/workerorderlist',
      orderdetail: '/pagesExt/yueke/workerorderdetail',
    },
  },
  paotui: {
    module: 'ApiPaotui',
    endpoints: { createOrder: 'ApiPaotui/create' },
    folder: '/pagesExt/paotui',
  },
  restaurant_shop: { module: 'ApiRestaurantShop', folder: '/restaurant/shop' },
  restaurant_takeaway: { module: 'ApiRestaurantTakeaway', folder: '/restaurant/takeaway' },
  /** The member's list of the shop's goods to order later. */
  purchaseorder: {
    module: 'ApiPurchaseOrder',
    endpoints: { getproductdetail: 'ApiShop/getproductdetail' },
    folder: '/pagesB/purchaseorder',
    pages: { product: '/pages/shop/product', buy: '/pagesB/shop/buy' },
  },
} satisfies Record<string, SellingLine>

/**
 * Taken from the table itself, so a new entry there is a valid name at once. This works because
 * `satisfies` checks the entries yet keeps their keys; a `Record<string, SellingLine>` annotation
 * would widen the name to any string.
 */
export type LineName = keyof typeof lines

/** The activities that sell one product an order. */
export type ActivityLine = Extract<LineName, 'collage' | 'luckycollage' | 'kanjia' | 'seckill' | 'tuangou'>

/**
 * Doesn't check the result, so an action that the server spells differently needs an entry:
 * 'createOrder' gives `ApiGiftPack/createorder` for `giftpack`, but `ApiTour/createOrder` for
 * `tour`.
 */
export function endpointOf(line: LineName, action: LineAction): string {
  // The annotation is needed: lines without exceptions have no `endpoints` key in their own type,
  // and it can be read from all of them just as a `SellingLine`.
  const { module, endpoints }: SellingLine = lines[line]
  return endpoints?.[action] ?? `${module}/${action}`
}

/** The way to a page of the line, without what isn't known; "" when it has none. */
export function linkOf(
  line: LineName,
  page: LinePage,
  query: Record<string, number | string | undefined> = {},
): string {
  const { folder, pages }: SellingLine = lines[line]
  // An exception replaces the folder too: `cycle` with 'orderlist' becomes
  // `/pagesExt/cycle/orderList`, whose capital L the rule wouldn't give.
  const path = pages?.[page] ?? `${folder}/${page}`
  // Callers have to reckon with "": `kanjia` with 'comment' makes `/activity/kanjia/comment`,
  // which is no page. The query is added later because `isPage` is asked for the bare path.
  if (!isPage(path.slice(1))) return ''
  // Drops `undefined` alone. A 0 or "" stays, which `roadOf` relies on for `st=0`.
  const known = Object.entries(query).filter(([, value]) => value !== undefined)
  return known.reduce((link, pair) => withQuery(link, pair.join('=')), path)
}

/** Where orders of the line are created and listed, for `useOrderPlacing`. */
export function roadOf(line: LineName) {
  // `page` and `free` differ just in `st`, so both are "" when the line has no page for its
  // orders. `create` and `list` may belong to different modules, as with `ApiShop` and `ApiOrder`
  // for `shop`.
  return {
    create: endpointOf(line, 'createOrder'),
    list: endpointOf(line, 'orderlist'),
    page: linkOf(line, 'orderlist', { st: 0 }),
    free: linkOf(line, 'orderlist'),
  }
}
