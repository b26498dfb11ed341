/*
 * Builds the member centre as a list of blocks: a header, menus of links and a row of popular
 * goods. `memberPage` works out once whether the member earns by recommending and hands that, with
 * `second`, to `headSettings` and `headRecords`, so that the switches of the header and the
 * figures behind them follow the same two flags. The link lists are fixed tables that `menuItems`
 * turns into entries. Guests get the same page with an empty header record and without the earning
 * menu.
 */
import type { PageBlock } from '@/records/page-block'
import type { Ask, Fields } from '../ask'
import { invitationOf, isDistributor } from '../members'
import { block, menuItems, pageOfBlocks } from '../pages/blocks'
import { ownCoupons } from '../coupons/coupons'
import { goods } from '../goods/goods'
import { productRow } from '../goods/product'
import { handedTo, hasReviews, shown } from '../orders/handed-over'
import { orders } from '../orders/orders'
import { levelNameOf } from './levels'
import { caps } from '../wallets/caps'

/**
 * The look that the menus share. It is spread first, so that each menu can add its own `margin_y`
 * and `num`.
 */
const card = { margin_x: 12, bgcolor: '#ffffff', borderradius: 8, padding_y: 10 }

/**
 * As in the tables below, each entry gives an icon, a label and a page by position, so the order
 * within an entry matters.
 */
const ways = [
  ['menu-coupon', '领券中心', '/pagesExt/coupon/couponlist'],
  ['menu-heart', '我的收藏', '/pagesB/my/shopfavorite'],
  ['menu-address', '收货地址', '/pagesB/address/address'],
  ['menu-sign', '每日签到', '/pagesExt/sign/index'],
  ['menu-score', '积分商城', '/activity/scoreshop/index'],
  ['menu-service', '联系客服', '/pagesB/kefu/index'],
  ['menu-all', '全部服务', '/pages/index/index?id=8'],
  ['menu-set', '个人设置', '/pagesExt/my/set'],
]

/** What was bought otherwise than in the shop; the rest stands beside its service. */
const otherOrders = [
  ['menu-seckill', '秒杀订单', '/activity/seckill/orderlist'],
  ['menu-group', '拼团订单', '/activity/collage/orderlist'],
  ['menu-earn', '砍价订单', '/activity/kanjia/orderlist'],
  ['menu-new', '团购订单', '/activity/tuangou/orderlist'],
  ['menu-score', '兑换订单', '/activity/scoreshop/orderlist'],
  ['menu-team', '预约订单', '/activity/yuyue/orderlist'],
  ['menu-dishes', '点餐记录', '/restaurant/shop/orderlist'],
  ['menu-takeaway', '外卖订单', '/restaurant/takeaway/orderlist'],
]

/** The same, from houses and tills. */
const paidElsewhere = [
  ['bed', '酒店订单', '/hotel/order/orderlist'],
  ['scan', '买单记录', '/pagesB/maidan/maidanlog'],
  ['clipboard', '收银订单', '/pagesA/cashier/orderlist'],
  ['gift', '抽奖记录', '/pagesA/dscj/myrecord'],
]

/**
 * Shown behind `ways` in the same menu, to guests as well.
 */
const waysOfMoney = [
  ['out', '余额提现', '/pagesExt/money/withdraw'],
  ['list', '余额明细', '/pagesExt/money/moneylog'],
  ['swap', '转账', '/pagesExt/money/rechargeToMember'],
  ['card', '银行卡', '/pagesA/banklist/bank'],
]

/**
 * Only members for whom `isDistributor` holds get this menu; for others the whole block is left
 * out.
 */
const waysToEarn = [
  ['menu-earn', '分销中心', '/activity/commission/index'],
  ['menu-team', '我的团队', '/activity/commission/myteam'],
  ['menu-new', '分享海报', '/activity/commission/poster'],
  ['menu-set', '小店订单', '/pagesB/wxchannels/downorder'],
  ['menu-coupon', '小店佣金', '/pagesB/wxchannels/sharerwithdraw'],
  ['menu-seckill', '团队业绩', '/pagesB/teamyejitongji/myteam'],
  ['menu-heart', '线下团队', '/pagesA/xianxia/myteam'],
  ['menu-score', '奖励发放', '/pagesA/xianxia/commissionlog'],
]

/** In the demo everybody may. */
const waysToWork = [
  ['menu-team', '服务接单', '/activity/yuyue/dating'],
  ['menu-parcel', '骑手接单', '/activity/peisong/dating'],
  ['menu-heart', '师傅申请', '/activity/yuyue/apply'],
  ['menu-store', '商家后台', '/admin/index/index'],
]

/** The member centre as the operator has arranged it; `second` shows the other header and further wallets. */
export function memberPage(ask: Ask, second: boolean): PageBlock[] {
  // The session may have no member, so everything here has to work for a guest.
  const { session } = ask
  const member = session.member
  // The `!!` makes this a plain boolean, false for guests, as the two header functions expect.
  const earns = !!member && isDistributor(member)
  // Exactly 4000 sales are not enough. The goods keep the order of `goods`, and their number isn't
  // limited.
  const favourites = goods.filter(({ sales }) => sales > 4000).map(productRow)

  // The blocks are listed from top to bottom. The menu of orders follows the header directly with
  // `margin_y` 0, but takes 8 when the earning menu stands between them. Spreading an empty list
  // is what drops that menu without leaving a gap in the list.
  return pageOfBlocks(
    block('userinfo', headSettings(earns, second), headRecords(ask, earns, second)),
    ...(earns ? [block('menu', { ...card, num: 4 }, menuItems(waysToEarn))] : []),
    block('menu', { ...card, margin_y: earns ? 8 : 0, num: 4 }, [
      ...menuItems(otherOrders),
      ...menuItems(paidElsewhere, 200),
    ]),
    block('menu', { ...card, margin_y: 8, num: 4 }, [...menuItems(ways), ...menuItems(waysOfMoney, 30)]),
    block('menu', { ...card, margin_y: 8, num: 4 }, menuItems(waysToWork)),
    block('title', { margin_x: 12, padding_y: 10, title: '大家都在买' }),
    block('product', { margin_x: 12, showstyle: 2, showsales: 1 }, favourites),
  )
}

/** The switches of the wallets that only the second centre shows. */
const furtherWallets = [
  ...['bscoreshow', 'digital_rightsshow', 'servicefeeshow', 'xiaofeishow', 'freezecreditshow'],
  ...['bonuspoolshow', 'overdraftmoneyshow', 'commissionwithdrawscoreshow', 'fhcopiesshow', 'tongzhengshow'],
  ...['greenscoreshow', 'activecoinshow', 'scoreweightshow', 'showsilvermoney', 'showgoldmoney'],
  'showinviteredpacket',
]

/**
 * Decides what the header shows, while `headRecords` supplies the values; a wallet switched on
 * here needs its amount there. Where `second` is false, the spreads of `false` add no keys, so the
 * further wallets are absent rather than 0. Where it is true, each name in `furtherWallets`
 * becomes a key with the value 1.
 */
function headSettings(earns: boolean, second: boolean): Fields {
  return {
    style: second ? 1 : 2,
    padding_x: 12,
    padding_y: 8,
    levelshow: 1,
    midshow: 1,
    realnameVerifyShow: second ? 1 : 0,
    moneyshow: 1,
    scoreshow: 1,
    couponshow: 1,
    commissionshow: earns ? 1 : 0,
    ...(second && Object.fromEntries(furtherWallets.map((name) => [name, 1]))),
    ...(second && { formshow: 1, formtext: '报名记录' }),
    seticonsize: 22,
    membercodeshow: 1,
    seticonshow: 1,
    ordershow: 1,
    showtype: 0,
    scoreshopordershow: second ? 1 : 0,
    scoreshowrefund: 1,
  }
}

/**
 * Collects the figures for the header. `sysset` goes to guests and members alike. The count of
 * orders handed on, `count5`, is there only for those who earn or have reviews, and takes in just
 * the ones whose `check_status` is still unset or 0.
 */
function headRecords(ask: Ask, earns: boolean, second: boolean): Fields {
  const { session } = ask
  const member = session.member
  const sysset = {
    name: '小满生活',
    logo: '/upload/logo-home.svg',
    tel: '0571-00000100',
    reg_invite_code: '1',
    reg_invite_code_type: 1,
  }
  // Guests leave here with zeros, so the code below can rely on a member.
  if (!member) return { userinfo: { id: 0, money: 0, score: 0, couponcount: 0 }, userlevel: {}, sysset }

  const { id, nickname, headimg, funds, inviter } = member
  // Counts the member's orders in any of the given states. With orders in the states 0, 1, 8 and
  // 8, `count(0)` is 1 and `count(1, 8)` is 3.
  const count = (...wanted: number[]) =>
    orders.of(member).rows.filter(({ status }) => wanted.includes(status)).length
  // The raw `funds` are spread first, so that the formatted amounts after them win: money of 12.5
  // is sent as "12.50". Sums are made from `funds`, not from the formatted text; a `green_score`
  // of 10 gives a price of "12.00". For `parent`, earning goes before having an inviter: an earner
  // gets the fixed contact even if somebody has brought them, another member gets the inviter, and
  // one without an inviter gets an empty string.
  return {
    userinfo: {
      ...(second && funds),
      id,
      nickname,
      headimg,
      score: funds.score,
      money: funds.money.toFixed(2),
      couponcount: ownCoupons(member, { st: 0 }).length,
      commission: funds.commission.toFixed(2),
      yqcode: invitationOf(member),
      realname_status: 0,
      show_commission_max: earns ? 1 : 0,
      remain_commission_max: caps.of(member).remain.toFixed(2),
      commission_to_score: 1,
      ...(second && {
        othermoney_status: 1,
        money2: funds.money2.toFixed(2),
        green_score: funds.green_score.toFixed(2),
        green_score_price: (funds.green_score * 1.2).toFixed(2),
        show_green_score: 1,
        show_cashback: 1,
        cashback_price: '120.00',
        last_cashback_price: '3.20',
      }),
    },
    userlevel: earns ? { name: '金牌推广员', can_agent: 1 } : { name: levelNameOf(member), can_agent: 0 },
    userlevelList: earns ? [{ id: 7, name: '湖滨店店长' }] : [],
    sysset,
    parent_show: earns || second || inviter ? 1 : 0,
    parent: earns
      ? { nickname: '阿青', headimg: '/upload/avatar-2.svg', weixin: 'aqing-tea', tel: '13800000001' }
      : inviter
        ? { nickname: inviter.nickname, headimg: inviter.headimg, tel: inviter.tel }
        : '',
    orderinfo: {
      count0: count(0),
      count1: count(1, 8),
      count2: count(2),
      count3: 0,
      count4: 0,
      ...((earns || hasReviews(member)) && {
        transfer_order_parent_check: 1,
        count5: handedTo(member)
          .map(shown)
          .filter(({ check_status }) => !check_status).length,
      }),
    },
    scoreshoporder: { count0: 0, count1: 1, count2: 0, count3: 0, count4: 0 },
  }
}
