/*
 * Builds the front page as one fixed sequence of blocks. The menus and notices are constant
 * tables, while flash sales, coupons, merchants and goods are read on each call, so the answer
 * shows their state at the time of asking. `index` in ApiIndex.ts returns the page when no id is
 * given and may then lay the fields of another mode over it.
 */
import type { PageBlock } from '@/records/page-block'
import { endOfFlashSale, flashSales } from '../activities/flash-sales'
import { block, menuItems, pageOfBlocks } from './blocks'
import { couponsOnOffer } from '../coupons/coupons'
import { goods } from '../goods/goods'
import { merchantRows } from '../merchants/merchant-rows'
import { productRow } from '../goods/product'

/**
 * Leaves out the vertical padding, which the blocks using it set for themselves where they need
 * it. `block` copies the settings into a new object, so sharing this one doesn't tie the blocks
 * together.
 */
const card = { margin_x: 12, bgcolor: '#ffffff', borderradius: 8 }

/**
 * Each entry is icon, text and link, in the order in which `menuItems` takes them apart. No hue is
 * passed for this table, so `menu-new` becomes /upload/menu-new.svg.
 */
const ways = [
  ['menu-new', '新品上架', '/pages/shop/prolist'],
  ['menu-seckill', '限时秒杀', '/activity/seckill/index'],
  ['menu-group', '多人拼团', '/activity/collage/index'],
  ['menu-coupon', '领券中心', '/pagesExt/coupon/couponlist'],
  ['menu-score', '积分商城', '/activity/scoreshop/index'],
  ['menu-sign', '每日签到', '/pagesExt/sign/index'],
  ['menu-store', '附近门店', '/pagesA/mendian/list'],
  ['menu-class', '商品分类', '/pages/shop/classify'],
  ['menu-service', '联系客服', '/pagesB/kefu/index'],
  ['menu-all', '全部商家', '/pagesExt/business/clist'],
]

/**
 * Same order as above. The last link carries id=8, which `index` in ApiIndex.ts answers with
 * `servicesPage`.
 */
const services = [
  ['menu-dishes', '堂食点餐', '/restaurant/shop/index?tableId=2'],
  ['menu-takeaway', '叫外卖', '/restaurant/takeaway/blist'],
  ['menu-team', '上门服务', '/activity/yuyue/prolist'],
  ['menu-all', '全部服务', '/pages/index/index?id=8'],
]

/**
 * `hrefurl` is optional: the last notice has none and is only a message.
 */
const news = [
  {
    title: '全场满 199 减 30，与会员折扣同享，结算时在“促销活动”里选用',
    hrefurl: '/pagesExt/coupon/couponlist',
  },
  { title: '明前龙井已经开采，每天限量两百罐', hrefurl: '/pages/shop/product?id=17' },
  { title: '阳台小花园摄影大赛开始投票，来选您最喜欢的一张', hrefurl: '/activity/toupiao/index?id=1' },
  { title: '小满转盘天天有礼', hrefurl: '/activity/xydzp/index' },
  { title: '刮一刮，喝好茶', hrefurl: '/activity/ggk/index' },
  { title: '满人抽奖只差一位就开奖', hrefurl: '/pagesC/manrenchoujiang/list' },
  { title: '喊上好友来砍价，最低五折带回家', hrefurl: '/activity/kanjia/index' },
  { title: '团购进行中：买的人越多，大家付得越少', hrefurl: '/activity/tuangou/prolist' },
  { title: '收到礼品卡？在这里输入兑换码', hrefurl: '/pagesExt/lipin/index' },
  { title: '偏远地区快递恢复发货' },
]

/** The front page of the operator's own shop. */
export function homePage(): PageBlock[] {
  // Keeps the catalogue's order whatever the order of `bids`. Bid 0 stands for the operator's own
  // goods, which the recommendations use; the list at the end takes bids 1, 2 and 3.
  const rowsOf = (bids: number[]) => goods.filter(({ bid }) => bids.includes(bid)).map(productRow)
  // `name` is only the middle of the file name: `tea` gives /upload/banner-tea.svg.
  const banner = (name: string, text: string, hrefurl: string) => ({
    imgurl: `/upload/banner-${name}.svg`,
    text,
    hrefurl,
  })

  // The order here is the order on the page and also sets the ids, M1 for the search.
  // `endOfFlashSale` is the one from activities/flash-sales, not its namesake in
  // activity-goods.ts, so the end time and the goods come from the same module. With no sale of
  // status 1 the block is still sent, with an empty list. The two hotspot areas touch without
  // overlapping: the first covers 0 to 175, the second starts at 175 and ends at 317. In the last
  // block each good gets at most one coupon, taken from its own merchant's offers.
  return pageOfBlocks(
    block('search', {
      bgcolor: '#ff683b',
      padding_x: 12,
      padding_y: 6,
      placeholder: '马克杯、帐篷、新茶',
      showscan: 1,
    }),
    block('banner', { margin_x: 12, margin_y: 8, height: 140, borderradius: 8 }, [
      banner('home', '小满好生活', '/pages/shop/prolist'),
      banner('tea', '新茶到了', '/pages/shop/product?id=17'),
      banner('camp', '周末去山里', '/pages/shop/prolist?cid=4'),
      banner('desk', '书桌换新', '/pages/shop/prolist?cid=5'),
    ]),
    block('menu', { ...card, padding_y: 10 }, menuItems(ways)),
    block('notice', { ...card, margin_y: 8, padding_x: 10 }, news),
    block(
      'seckill',
      {
        ...card,
        padding_x: 10,
        padding_y: 8,
        title: '限时秒杀',
        hrefurl: '/activity/seckill/index',
        endtime: endOfFlashSale(),
      },
      flashSales().filter(({ seckill_status }) => seckill_status === 1),
    ),
    block('coupon', { ...card, margin_y: 8, padding_x: 10, padding_y: 10 }, couponsOnOffer(0)),
    block('hotspot', { margin_x: 12, imgurl: '/upload/banner-member.svg', borderradius: 8 }, [
      { id: 1, left: 0, top: 0, width: 175, height: 136, hrefurl: '/pagesExt/sign/index' },
      { id: 2, left: 175, top: 0, width: 142, height: 136, hrefurl: '/pagesExt/coupon/couponlist' },
    ]),
    block('title', { margin_x: 12, padding_y: 10, title: '本地生活' }),
    block('menu', { ...card, padding_y: 10 }, menuItems(services)),
    block('title', {
      margin_x: 12,
      padding_y: 10,
      title: '店主推荐',
      subtitle: '自家选品，坏了包退',
      hrefurl: '/pages/shop/prolist',
    }),
    block('product', { margin_x: 12, showstyle: 2, showsales: 1 }, rowsOf([0]).slice(0, 8)),
    block('title', {
      margin_x: 12,
      padding_y: 10,
      title: '好店来逛',
      hrefurl: '/pagesExt/business/clist',
    }),
    block('business', { margin_x: 12 }, merchantRows()),
    block('title', { margin_x: 12, padding_y: 10, title: '猜你喜欢' }),
    block(
      'product',
      { margin_x: 12, showstyle: 'waterfall', showsales: 1, showcoupon: 1 },
      rowsOf([1, 2, 3]).map((row) => ({ ...row, couponlist: couponsOnOffer(Number(row.bid)).slice(0, 1) })),
    ),
  )
}
