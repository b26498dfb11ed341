import type { Fields } from '../ask'
import { block, menuItems, pageOfBlocks } from './blocks'

/** Everything that the operator offers beside its shop: each group with its ways on. New pages get theirs here. */
const groups: Record<string, [icon: string, text: string, link: string][]> = {
  优惠购物: [
    ['menu-seckill', '限时秒杀', '/activity/seckill/index'],
    ['menu-earn', '砍价', '/activity/kanjia/index'],
    ['menu-new', '团购', '/activity/tuangou/prolist'],
    ['menu-team', '幸运拼团', '/activity/luckycollage/index'],
    ['menu-set', '幸运拼团订单', '/activity/luckycollage/orderlist'],
    ['bowls', '快速购买', '/pages/shop/fastbuy'],
    ['basket', '采购单', '/pagesB/purchaseorder/index'],
    ['menu-class', '我的足迹', '/pagesExt/my/history'],
    ['menu-heart', '全部收藏', '/pagesExt/my/favorite'],
  ],
  钱包: [
    ['menu-earn', '全部钱包', '/pages/my/usercenter?id=2'],
    ['menu-set', '余额明细', '/pagesExt/money/moneylog'],
    ['menu-takeaway', '余额提现', '/pagesExt/money/withdraw'],
    ['menu-team', '转账', '/pagesExt/money/rechargeToMember'],
    ['menu-score', '积分转赠', '/pagesExt/my/scoreTransfer'],
    ['menu-all', '积分提现', '/pagesExt/my/scoreWithdraw'],
    ['menu-class', '银行卡', '/pagesA/banklist/bank'],
    ['menu-coupon', '每日红包', '/pagesA/hongbaoEveryday/index'],
    ['menu-new', '我的返现', '/pagesA/cashback/index'],
    ['clock', '排队返现', '/pagesA/queueFree/index'],
    ['menu-heart', '余额宝', '/activity/yuebao/yuebaolog'],
    ['menu-sign', '奖金池', '/pagesC/bonuspoolgold/bonuspool'],
    ['menu-seckill', '我的业绩', '/pagesA/rechargeyj/index'],
    ['menu-service', '释放积分', '/pagesC/releasePoints/details'],
    ['cake', '增值红包', '/pagesB/greenscore/hongbao'],
    ['menu-group', '线下奖励', '/pagesA/xianxia/membercommissionlog'],
  ],
  报名: [
    ['tent', '报名活动', '/pagesB/huodongbaoming/prolist'],
    ['menu-set', '报名订单', '/pagesB/huodongbaoming/orderlist'],
    ['pencils', '报名表', '/pagesB/form/formlist'],
    ['menu-class', '提交记录', '/pagesA/form/formlog'],
  ],
  抽奖与兑换: [
    ['menu-sign', '大转盘', '/activity/xydzp/index'],
    ['menu-coupon', '刮刮乐', '/activity/ggk/index'],
    ['menu-team', '满人抽奖', '/pagesC/manrenchoujiang/list'],
    ['clock', '定时抽奖', '/pagesA/dscj/index?id=1'],
    ['menu-heart', '投票', '/activity/toupiao/index?id=1'],
    ['cake', '兑换中心', '/pagesExt/lipin/index'],
    ['menu-set', '兑换记录', '/pagesExt/lipin/dhlog'],
    ['menu-group', '邀友有礼', '/pagesExt/hbtk/orderlist'],
  ],
  上门服务: [
    ['menu-all', '预约服务', '/activity/yuyue/prolist'],
    ['menu-team', '服务人员', '/activity/yuyue/peolist'],
    ['menu-address', '附近师傅', '/activity/yuyue/peolist2'],
    ['menu-set', '我的预约', '/activity/yuyue/orderlist'],
    ['menu-parcel', '寄快递', '/pagesB/express/index'],
    ['menu-seckill', '跑腿', '/pagesExt/paotui/index'],
  ],
  餐厅: [
    ['clock', '排队取号', '/restaurant/queue/index?bid=4'],
    ['menu-dishes', '预定餐桌', '/restaurant/booking/add?bid=4'],
    ['menu-set', '我的预定', '/restaurant/booking/orderlist'],
    ['bottle', '寄存', '/restaurant/deposit/orderdetail?bid=4'],
  ],
  到店付款: [
    ['menu-store', '买单付款', '/pagesB/maidan/pay?bid=0'],
    ['menu-set', '买单记录', '/pagesB/maidan/maidanlog'],
    ['menu-all', '收银订单', '/pagesA/cashier/orderlist'],
    ['menu-coupon', '发票报销', '/pagesC/invoicebaoxiao/index'],
  ],
  门店: [
    ['menu-address', '附近门店', '/pagesA/mendian/list'],
    ['menu-team', '申请开店', '/pagesA/mendianup/apply'],
    ['menu-store', '门店中心', '/pagesA/mendiancenter/my'],
  ],
  周期购: [
    ['eggs', '周期购商品', '/pagesExt/cycle/prolist'],
    ['menu-set', '周期购订单', '/pagesExt/cycle/orderList'],
  ],
  用车与垂钓: [
    ['car', '租车 包车', '/carhailing/classify'],
    ['menu-set', '用车订单', '/carhailing/orderlist'],
    ['fish', '鱼塘', '/pagesB/fishpond/list'],
    ['menu-set', '鱼塘订单', '/pagesB/fishpond/orderlist'],
  ],
  酒店: [
    ['menu-store', '订酒店', '/hotel/index/index'],
    ['menu-set', '酒店订单', '/hotel/order/orderlist'],
  ],
  礼包与活动: [
    ['cake', '礼包活动', '/pagesA/giftbag/index'],
    ['menu-set', '礼包活动订单', '/pagesA/giftbag/orderlist'],
    ['mug', '礼包', '/pagesA/giftpack/list'],
    ['menu-set', '礼包订单', '/pagesA/giftpack/orderlist'],
    ['tent', '出游活动', '/pagesA/tour/index'],
    ['menu-set', '活动订单', '/pagesA/tour/orderlist'],
    ['menu-coupon', '免单订单', '/pagesB/businessmiandan/orderlist'],
    ['menu-team', '导游推广码', '/pagesA/tour/tuiguang'],
  ],
  套餐: [
    ['bowls', '组合套餐', '/pagesA/taocan/index'],
    ['menu-set', '套餐订单', '/pagesA/taocan/orderlist'],
    ['pencils', '学生套餐', '/pagesC/productthali/index'],
    ['menu-parcel', '学生订单', '/pagesC/productthali/orderlist'],
  ],
  课程: [
    ['menu-class', '全部课程', '/activity/kecheng/list'],
    ['menu-all', '课程分类', '/activity/kecheng/category3'],
    ['menu-set', '我的课程', '/activity/kecheng/orderlist'],
    ['menu-score', '我的证书', '/pagesA/certificate/mylist'],
    ['menu-service', '证书查询', '/pagesA/certificate/index'],
    ['menu-team', '讲师列表', '/pagesB/kecheng/lecturerlist'],
    ['pen', '讲师中心', '/pagesB/kecheng/lecturercenter'],
    ['towel', '约课', '/pagesExt/yueke/prolist'],
    ['menu-set', '约课订单', '/pagesExt/yueke/orderlist'],
  ],
  自助空间: [
    ['menu-store', '智能开门', '/pagesZ/cerberuse/index'],
    ['menu-set', '开门订单', '/pagesZ/cerberuse/orderlist'],
    ['menu-coupon', '团购券兑换', '/pagesA/douyin_groupbuy/index'],
  ],
  短视频: [
    ['menu-new', '看视频', '/activity/shortvideo/detail'],
    ['menu-all', '视频列表', '/activity/shortvideo/index'],
    ['menu-set', '我的视频', '/activity/shortvideo/myupload'],
  ],
  我的档案: [
    ['glasses', '视力档案', '/pagesExt/glass/index'],
    ['bike', '车辆登记', '/pagesC/registervehicle/vehicleList'],
    ['towel', '手工回寄', '/pagesA/handwork/list'],
    ['menu-set', '到店档案', '/pagesExt/archives/index'],
    ['pencils', '我的项目', '/pagesExt/project/myrecord'],
    ['menu-group', '我的好友', '/pagesA/friend/index'],
  ],
  生活助手: [
    ['menu-group', '论坛', '/activity/luntan/index'],
    ['menu-set', '我的发帖', '/activity/luntan/fatielog'],
    ['menu-class', '文章', '/pagesExt/article/artlist'],
    ['menu-new', '每日阅读', '/pagesB/daily/daily'],
    ['menu-service', '帮助中心', '/pagesA/helpnew/lists'],
    ['pencils', '发起工单', '/pagesB/workorder/index'],
    ['menu-team', '名片', '/pagesExt/mingpian/index?id=1'],
    ['menu-heart', '健康评测', '/pagesA/health/index'],
    ['menu-earn', '律师费', '/pagesExt/counsel/index'],
    ['menu-score', '诉讼费', '/pagesExt/legal/index'],
  ],
  充值缴费: [
    ['menu-earn', '话费充值', '/pagesA/livepay/mobile_recharge?type=1'],
    ['menu-store', '生活缴费', '/pagesA/livepay/ordinary_recharge?type=2'],
    ['menu-set', '充值记录', '/pagesA/livepay/record_recharge'],
  ],
  工作: [
    ['menu-service', '服务接单', '/activity/yuyue/dating'],
    ['menu-store', '配送接单', '/activity/peisong/dating'],
    ['menu-class', '教练中心', '/pagesB/yueke/my'],
    ['menu-heart', '教练申请', '/pagesB/yueke/apply'],
    ['menu-team', '教练登录', '/pagesExt/yueke/workerlogin'],
    ['menu-dishes', '餐厅取号', '/restaurant/admin/quhao?bid=4'],
    ['menu-score', '报销管理', '/pagesC/invoicebaoxiao/adminrecordlist'],
    ['menu-set', '收款码', '/pagesC/qrcodevar/index'],
  ],
}

const card = { margin_x: 12, bgcolor: '#ffffff', borderradius: 8, padding_y: 10, num: 4 }

export function servicesPage(): Fields[] {
  return pageOfBlocks(
    ...Object.entries(groups).flatMap(([title, ways]) => [
      block('title', { margin_x: 12, padding_y: 10, title }),
      block('menu', card, menuItems(ways)),
    ]),
  )
}
