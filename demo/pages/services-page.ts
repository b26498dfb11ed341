/*
 * Turns a table of named link groups into a page with a heading and a menu for each group; `index`
 * in ApiIndex.ts returns it for id 8. The key of a group is its heading, and each tuple holds
 * sign, text and link in the order in which `menuItems` reads them. A group's position in the
 * table decides its place on the page, its colour and its block ids. A group added at the end
 * therefore leaves the earlier ones as they were, while one put in the middle recolours and
 * renumbers all that follow.
 */
import type { PageBlock } from '@/records/page-block'
import { block, menuItems, pageOfBlocks } from './blocks'

/** Everything that the operator offers beside its shop: each group with its ways on. New pages get theirs here. */
const groups: Record<string, [sign: string, text: string, link: string][]> = {
  优惠购物: [
    ['bolt', '限时秒杀', '/activity/seckill/index'],
    ['scissors', '砍价', '/activity/kanjia/index'],
    ['people', '团购', '/activity/tuangou/prolist'],
    ['wheel', '幸运拼团', '/activity/luckycollage/index'],
    ['list', '幸运拼团订单', '/activity/luckycollage/orderlist'],
    ['cart', '快速购买', '/pages/shop/fastbuy'],
    ['clipboard', '采购单', '/pagesB/purchaseorder/index'],
    ['clock', '我的足迹', '/pagesExt/my/history'],
    ['heart', '全部收藏', '/pagesExt/my/favorite'],
  ],
  钱包: [
    ['wallet', '全部钱包', '/pages/my/usercenter?id=2'],
    ['list', '余额明细', '/pagesExt/money/moneylog'],
    ['out', '余额提现', '/pagesExt/money/withdraw'],
    ['swap', '转账', '/pagesExt/money/rechargeToMember'],
    ['gift', '积分转赠', '/pagesExt/my/scoreTransfer'],
    ['star', '积分提现', '/pagesExt/my/scoreWithdraw'],
    ['card', '银行卡', '/pagesA/banklist/bank'],
    ['packet', '每日红包', '/pagesA/hongbaoEveryday/index'],
    ['back', '我的返现', '/pagesA/cashback/index'],
    ['clock', '排队返现', '/pagesA/queueFree/index'],
    ['coin', '余额宝', '/activity/yuebao/yuebaolog'],
    ['coins', '奖金池', '/pagesC/bonuspoolgold/bonuspool'],
    ['chart', '我的业绩', '/pagesA/rechargeyj/index'],
    ['loop', '释放积分', '/pagesC/releasePoints/details'],
    ['leaf', '增值红包', '/pagesB/greenscore/hongbao'],
    ['medal', '线下奖励', '/pagesA/xianxia/membercommissionlog'],
  ],
  报名: [
    ['calendar', '报名活动', '/pagesB/huodongbaoming/prolist'],
    ['list', '报名订单', '/pagesB/huodongbaoming/orderlist'],
    ['pen', '报名表', '/pagesB/form/formlist'],
    ['clipboard', '提交记录', '/pagesA/form/formlog'],
  ],
  抽奖与兑换: [
    ['wheel', '大转盘', '/activity/xydzp/index'],
    ['ticket', '刮刮乐', '/activity/ggk/index'],
    ['people', '满人抽奖', '/pagesC/manrenchoujiang/list'],
    ['clock', '定时抽奖', '/pagesA/dscj/index?id=1'],
    ['ballot', '投票', '/activity/toupiao/index?id=1'],
    ['gift', '兑换中心', '/pagesExt/lipin/index'],
    ['list', '兑换记录', '/pagesExt/lipin/dhlog'],
    ['packet', '邀友有礼', '/pagesExt/hbtk/orderlist'],
  ],
  上门服务: [
    ['calendar', '预约服务', '/activity/yuyue/prolist'],
    ['person', '服务人员', '/activity/yuyue/peolist'],
    ['pin', '附近师傅', '/activity/yuyue/peolist2'],
    ['list', '我的预约', '/activity/yuyue/orderlist'],
    ['box', '寄快递', '/pagesB/express/index'],
    ['bike', '跑腿', '/pagesExt/paotui/index'],
  ],
  餐厅: [
    ['ticket', '排队取号', '/restaurant/queue/index?bid=4'],
    ['bowl', '预定餐桌', '/restaurant/booking/add?bid=4'],
    ['list', '我的预定', '/restaurant/booking/orderlist'],
    ['bottle', '寄存', '/restaurant/deposit/orderdetail?bid=4'],
  ],
  到店付款: [
    ['scan', '买单付款', '/pagesB/maidan/pay?bid=0'],
    ['list', '买单记录', '/pagesB/maidan/maidanlog'],
    ['clipboard', '收银订单', '/pagesA/cashier/orderlist'],
    ['ticket', '发票报销', '/pagesC/invoicebaoxiao/index'],
  ],
  门店: [
    ['pin', '附近门店', '/pagesA/mendian/list'],
    ['pen', '申请开店', '/pagesA/mendianup/apply'],
    ['store', '门店中心', '/pagesA/mendiancenter/my'],
    ['grid', '商家后台', '/admin/index/index'],
  ],
  周期购: [
    ['loop', '周期购商品', '/pagesExt/cycle/prolist'],
    ['list', '周期购订单', '/pagesExt/cycle/orderList'],
  ],
  用车与垂钓: [
    ['car', '租车 包车', '/carhailing/classify'],
    ['list', '用车订单', '/carhailing/orderlist'],
    ['fish', '鱼塘', '/pagesB/fishpond/list'],
    ['clipboard', '鱼塘订单', '/pagesB/fishpond/orderlist'],
  ],
  酒店: [
    ['bed', '订酒店', '/hotel/index/index'],
    ['list', '酒店订单', '/hotel/order/orderlist'],
  ],
  礼包与活动: [
    ['gift', '礼包活动', '/pagesA/giftbag/index'],
    ['list', '礼包活动订单', '/pagesA/giftbag/orderlist'],
    ['box', '礼包', '/pagesA/giftpack/list'],
    ['list', '礼包订单', '/pagesA/giftpack/orderlist'],
    ['tent', '出游活动', '/pagesA/tour/index'],
    ['list', '活动订单', '/pagesA/tour/orderlist'],
    ['ticket', '免单订单', '/pagesB/businessmiandan/orderlist'],
    ['code', '导游推广码', '/pagesA/tour/tuiguang'],
  ],
  套餐: [
    ['bowl', '组合套餐', '/pagesA/taocan/index'],
    ['list', '套餐订单', '/pagesA/taocan/orderlist'],
    ['cap', '学生套餐', '/pagesC/productthali/index'],
    ['list', '学生订单', '/pagesC/productthali/orderlist'],
  ],
  课程: [
    ['book', '全部课程', '/activity/kecheng/list'],
    ['grid', '课程分类', '/activity/kecheng/category3'],
    ['list', '我的课程', '/activity/kecheng/orderlist'],
    ['medal', '我的证书', '/pagesA/certificate/mylist'],
    ['search', '证书查询', '/pagesA/certificate/index'],
    ['people', '讲师列表', '/pagesB/kecheng/lecturerlist'],
    ['person', '讲师中心', '/pagesB/kecheng/lecturercenter'],
    ['calendar', '约课', '/pagesExt/yueke/prolist'],
    ['list', '约课订单', '/pagesExt/yueke/orderlist'],
  ],
  自助空间: [
    ['door', '智能开门', '/pagesZ/cerberuse/index'],
    ['list', '开门订单', '/pagesZ/cerberuse/orderlist'],
    ['ticket', '团购券兑换', '/pagesA/douyin_groupbuy/index'],
  ],
  短视频: [
    ['film', '看视频', '/activity/shortvideo/detail'],
    ['grid', '视频列表', '/activity/shortvideo/index'],
    ['person', '我的视频', '/activity/shortvideo/myupload'],
  ],
  我的档案: [
    ['eye', '视力档案', '/pagesExt/glass/index'],
    ['car', '车辆登记', '/pagesC/registervehicle/vehicleList'],
    ['scissors', '手工回寄', '/pagesA/handwork/list'],
    ['folder', '到店档案', '/pagesExt/archives/index'],
    ['clipboard', '我的项目', '/pagesExt/project/myrecord'],
    ['people', '我的好友', '/pagesA/friend/index'],
  ],
  生活助手: [
    ['chat', '论坛', '/activity/luntan/index'],
    ['pen', '我的发帖', '/activity/luntan/fatielog'],
    ['book', '文章', '/pagesExt/article/artlist'],
    ['calendar', '每日阅读', '/pagesB/daily/daily'],
    ['help', '帮助中心', '/pagesA/helpnew/lists'],
    ['clipboard', '发起工单', '/pagesB/workorder/index'],
    ['badge', '名片', '/pagesExt/mingpian/index?id=1'],
    ['pulse', '健康评测', '/pagesA/health/index'],
    ['scales', '律师费', '/pagesExt/counsel/index'],
    ['coin', '诉讼费', '/pagesExt/legal/index'],
  ],
  充值缴费: [
    ['phone', '话费充值', '/pagesA/livepay/mobile_recharge?type=1'],
    ['drop', '生活缴费', '/pagesA/livepay/ordinary_recharge?type=2'],
    ['list', '充值记录', '/pagesA/livepay/record_recharge'],
  ],
  工作: [
    ['house', '服务接单', '/activity/yuyue/dating'],
    ['bike', '配送接单', '/activity/peisong/dating'],
    ['person', '教练中心', '/pagesB/yueke/my'],
    ['pen', '教练申请', '/pagesB/yueke/apply'],
    ['door', '教练登录', '/pagesExt/yueke/workerlogin'],
    ['ticket', '餐厅取号', '/restaurant/admin/quhao?bid=4'],
    ['clipboard', '报销管理', '/pagesC/invoicebaoxiao/adminrecordlist'],
    ['code', '收款码', '/pagesC/qrcodevar/index'],
  ],
}

/**
 * Settings shared by the menu of each group. `block` builds a new settings object from them, so
 * handing over the same constant repeatedly is fine as long as nothing here changes it. Being a
 * number, `num` goes out as the text '4'. Nothing in this module shortens a group to that number:
 * 钱包 sends all of its sixteen ways.
 */
const card = { margin_x: 12, bgcolor: '#ffffff', borderradius: 8, padding_y: 10, num: 4 }

/**
 * Each group yields a pair of blocks, which `flatMap` flattens into one list before `pageOfBlocks`
 * numbers it. The group at index p therefore gets the ids M(2p + 1) for its title and M(2p + 2)
 * for its menu: 报名, at index 2, has M5 and M6. A third block per group would shift the ids of
 * nearly the whole page. `Object.entries` keeps the order of writing only for keys that don't look
 * like whole numbers; a group named '2025' would jump to the front.
 */
export function servicesPage(): PageBlock[] {
  // The hue is a step of 137 degrees around the colour circle, brought back below 360: the first
  // groups get 0, 137 and 274, the fourth 411 - 360 = 51. As 137 and 360 share no divisor, a hue
  // comes back only after 360 groups. The first hue is 0, which still counts as a hue because
  // `menuItems` compares with undefined: `bolt` becomes /sign/0/bolt.svg, not /upload/bolt.svg.
  // The first entry of each tuple must therefore be the name of a drawn sign, not of a picture
  // file.
  return pageOfBlocks(
    ...Object.entries(groups).flatMap(([title, ways], place) => [
      block('title', { margin_x: 12, padding_y: 10, title }),
      // Neighbours differ in colour, the signs of one group don't.
      block('menu', card, menuItems(ways, (place * 137) % 360)),
    ]),
  )
}
