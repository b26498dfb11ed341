/*
 * Lays out the front page as four blocks, in the order search, banner, menu and notice. `block`
 * gives each its id and turns numeric settings into text, so numbers can be written plainly here.
 * Pictures get the caller's `root` in front, while the page paths in `hrefurl` are passed on as
 * written.
 */
import type { Fields } from '../ask'
import { block } from './blocks'

/** The front page of the operator's own shop. */
export function homePage(root: string): Fields[] {
  // The slash after `root` is added here, so `root` has to come without one at its end.
  const upload = (file: string) => `${root}/upload/${file}`
  // The blocks are made anew on each call and `block` keeps counting, so a second call gives the
  // same content under other ids. Menu entries are triples taken apart by position: icon name
  // without ".svg", text, then path.
  return [
    block('search', {
      bgcolor: '#ff683b',
      padding_x: 12,
      padding_y: 6,
      placeholder: '搜一搜，马克杯、帐篷、新茶',
      showscan: 1,
    }),
    block('banner', { margin_x: 12, margin_y: 8, height: 136, borderradius: 8 }, [
      { imgurl: upload('banner-home.svg'), text: '小满好生活', hrefurl: '/pages/shop/prolist' },
      { imgurl: upload('banner-tea.svg'), text: '新茶到了', hrefurl: '/pages/shop/product?id=17' },
      { imgurl: upload('banner-camp.svg'), text: '周末去山里', hrefurl: '/pages/shop/prolist?cid=4' },
      { imgurl: upload('banner-desk.svg'), text: '书桌换新', hrefurl: '/pages/shop/prolist?cid=5' },
    ]),
    block(
      'menu',
      { margin_x: 12, padding_y: 10, bgcolor: '#ffffff', borderradius: 8 },
      [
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
      ].map(([icon, text, hrefurl]) => ({ imgurl: upload(`${icon}.svg`), text, hrefurl })),
    ),
    block('notice', { margin_x: 12, margin_y: 8, padding_x: 10, bgcolor: '#ffffff', borderradius: 8 }, [
      { title: '全场满 199 减 30，与会员折扣同享，结算时自动抵扣', hrefurl: '/pagesExt/coupon/couponlist' },
      { title: '溪口茶食铺的明前龙井已经开采，每天限量两百罐' },
      { title: '偏远地区快递恢复发货' },
    ]),
  ]
}
