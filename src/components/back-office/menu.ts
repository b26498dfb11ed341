/*
 * Holds the ways on from the back office's home as plain data: groups in a fixed order, each with
 * the right it needs and its links. The table only names `right` and `operators`; whoever draws it
 * has to compare them with the staff's rights. Texts that contain a term from `t` are functions,
 * so the term is looked up when the text is drawn and not when the module loads.
 */
import { t } from '@/app'
import type { StaffRights } from '@/records/staff'

/**
 * A reader has to call the text when it is a function; a new entry that uses `t` should be one
 * too, or its term is fixed at import.
 */
export type Ways = [text: string | (() => string), link: string][]

/** The ways on from the back office's home: what belongs together, and the right that it needs. */
export const menu: {
  /**
   * Tells the groups apart, which `right` can't: two of them need 'product'. Unlike the texts in
   * `ways` it is a plain string, so a term from `t` can't be looked up late here.
   */
  title: string
  /**
   * Being a key of `StaffRights`, a misspelt right fails the type check instead of hiding a group
   * unnoticed.
   */
  right: keyof StaffRights
  /** Not for the staff of a merchant. */
  operators?: boolean
  /**
   * Links are absolute and may bring a query of their own, such as `?type=dkorder`, so a further
   * key has to be joined with `&` there.
   */
  ways: Ways
}[] = [
  {
    title: '订单',
    right: 'order',
    ways: [
      ['商城订单', '/admin/order/shoporder'],
      ['退款订单', '/admin/order/shopRefundOrder'],
      ['拼团订单', '/admin/order/collageorder'],
      ['秒杀订单', '/admin/order/seckillorder'],
      ['团购订单', '/admin/order/tuangouorder'],
      ['砍价订单', '/admin/order/kanjiaorder'],
      ['幸运拼团', '/admin/order/luckycollageorder'],
      [() => `${t('积分')}兑换`, '/admin/order/scoreshoporder'],
      ['周期购订单', '/admin/order/cycleorder'],
      ['预约订单', '/admin/order/yuyueorder'],
      ['约课记录', '/admin/order/yuekeorder'],
      ['酒店订单', '/adminExt/hotel/orderlist'],
      ['活动报名', '/adminExt/huodongbaoming/order'],
      ['代客下单', '/admin/member/index?type=dkorder'],
      ['录入库存', '/adminExt/shop/shopstock'],
    ],
  },
  {
    title: '餐厅',
    right: 'restaurant',
    ways: [
      ['餐桌', '/admin/restaurant/tableWaiter'],
      ['点餐订单', '/admin/restaurant/shoporder'],
      ['外卖订单', '/admin/restaurant/takeawayorder'],
      ['预定订单', '/admin/restaurant/bookingorder'],
      ['寄存订单', '/admin/restaurant/depositorder'],
      ['排队叫号', '/admin/restaurant/queue'],
      ['菜品管理', '/admin/restaurant/product/index'],
      ['菜品分类', '/admin/restaurant/category/index'],
      ['餐桌管理', '/admin/restaurant/table'],
      ['餐桌分类', '/admin/restaurant/tableCategory'],
      ['排队设置', '/admin/restaurant/queueCategory'],
    ],
  },
  {
    title: '商品与营销',
    right: 'product',
    ways: [
      ['商品分类', '/admin/product/category2/index'],
      ['兑换商品', '/admin/scoreproduct/index'],
      ['短视频', '/admin/shortvideo/myupload'],
      ['排队记录', '/admin/yingxiao/queueFree'],
    ],
  },
  {
    title: '商家',
    right: 'product',
    operators: true,
    ways: [['商家额度', '/admin/business/index']],
  },
  {
    title: '优惠券',
    right: 'coupon',
    ways: [
      [() => t('优惠券'), '/adminExt/coupon/index'],
      [() => `餐饮${t('优惠券')}`, '/adminExt/coupon/restaurantList'],
    ],
  },
  {
    title: '收银与账目',
    right: 'finance',
    ways: [
      ['买单记录', '/adminExt/order/maidanlog'],
      ['买单统计', '/adminExt/order/maidanindex'],
      ['支出记录', '/pagesB/admin/expend'],
      ['补货记录', '/pagesB/admin/pickupdeviceaddstocklog'],
      ['报销管理', '/pagesC/invoicebaoxiao/adminrecordlist'],
      ['付款码', '/pagesC/qrcodevar/bindlog'],
    ],
  },
  {
    title: '工单',
    right: 'workorder',
    ways: [
      ['处理工单', '/admin/workorder/record'],
      ['商户工单', '/admin/workorder/formlog'],
    ],
  },
]
