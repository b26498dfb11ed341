/*
 * Lets staff work on orders for goods, bookings and hotel stays, from the list to the detail and
 * its forms. Orders are found by number, by the regular customer's phone or by goods, and the list
 * has to be narrowed before a card is tapped. Customers pay, and colleagues refund, through ask,
 * so the staff's page knows nothing of it. Refused answers must allow another try, and lost ones
 * must not send the same thing twice.
 */
import { expect, it } from 'vitest'
import { Customer } from './customer'

/**
 * The id opens an order's pages, payorderid is what gets paid, and the ids in prolist name the
 * lines of a refund as ogid.
 */
interface Row {
  id: number
  ordernum: string
  payorderid: number
  prolist: { id: number }[]
}

/** Orders of the demo's regular customer in a list of the staff: other walks work on those of their own. */
const openRegulars = (link: string) =>
  Customer.enter(`${link}${link.includes('?') ? '&' : '?'}keyword=13800000002`, { staff: 'admin' })

/** An order of the customer's that stands so. */
async function orderOf(customer: Customer, st: number, goods: string): Promise<Row> {
  const { datalist } = await customer.ask('ApiOrder/orderlist', { st: String(st), pagenum: 1 })
  // The whole row is searched as text, so goods may be a product's name or, as below, an order
  // number. If nothing on the first page fits, the result is undefined despite the type, and the
  // caller fails on taking it apart.
  return (datalist as Row[]).find((row) => JSON.stringify(row).includes(goods))!
}

it('change price and address of an order, send it and give a part of its money back, each once', async () => {
  const customer = await Customer.ready({ member: true })
  const { id, ordernum } = await orderOf(customer, 0, '马克杯')
  const staff = await Customer.enter('/admin/order/shoporder', { staff: 'admin' })
  await staff.sees(/应付:￥/)
  await staff.fill('输入关键字搜索', ordernum)
  await staff.pressEnter()
  // Until one card is left, 改价 could belong to another order.
  await expect.poll(() => staff.front.locator('.order-card').count()).toBe(1)
  await staff.tap('改价')
  await staff.fill('请输入价格', '66')
  await staff.confirm()
  await staff.sees(/￥66.00/)

  // Read after the new price is on screen, so what is paid is the order as it stands now.
  const { payorderid } = await orderOf(customer, 0, ordernum)
  await customer.ask('ApiPay/pay', { op: 'submit', orderid: payorderid, typeid: 1 })
  await staff.follow(`/admin/order/shoporderdetail?id=${id}`)
  await staff.tap('更多')
  await staff.tap('改地址')
  await staff.sees('浙江省 杭州市 西湖区')
  await staff.fill('请输入详细地址', '文三路 9 号')
  await staff.tap('保存')
  await staff.sees(/西湖区 文三路 9 号/)
  await staff.tap(/^发货$/)
  await staff.fill('请输入或扫描快递单号', 'QN778')
  await staff.next('ApiAdminOrder/sendExpress', 'lost after arrival')
  await staff.front.page().getByText('确定发货').dblclick()
  await staff.sees(/发货信息：青鸟速递 QN778/)
  expect(staff.countOf('ApiAdminOrder/sendExpress')).toBe(1)

  await staff.tap(/^退款$/)
  // One piece fewer leaves one to refund. At a price of 66 for the two that makes the 33.00
  // checked below.
  await staff.press('减少')
  await staff.next('ApiAdminOrder/refund', 'refused')
  await staff.tap('确定退款')
  await staff.confirm()
  await staff.sees('暂时不行')
  await staff.next('ApiAdminOrder/refund', 'lost after arrival')
  await staff.tap('确定退款')
  await staff.confirm()
  await staff.sees('已退款')
  await expect
    .poll(() => staff.sent('ApiAdminOrder/refund'))
    .toMatchObject({ money: '33.00', refundNum: [{ num: 1 }] })
  // The refused request and the one whose answer was lost: the latter isn't sent a third time.
  expect(staff.countOf('ApiAdminOrder/refund')).toBe(2)
  await customer.open(`/pagesExt/order/detail?id=${id}`)
  await customer.sees(/QN778/)
  await customer.sees('￥33.00')
})

it('what a colleague gives back meanwhile is seen before anything is sent, from the list and from a form', async () => {
  const customer = await Customer.ready({ member: true })
  const { id, ordernum, prolist } = await orderOf(customer, 1, '靠垫')
  const staff = await Customer.enter(`/admin/order/shoporder?keyword=${ordernum}`, { staff: 'admin' })
  await staff.sees('靠垫')
  // Plays the colleague: one piece of the given line is refunded past the open page, which isn't
  // told. Places 0 and 1 are used, so the order needs two lines.
  const giveBack = (place: number) =>
    staff.ask('ApiAdminOrder/refund', {
      orderid: id,
      refundNum: [{ ogid: prolist[place].id, num: 1 }],
      money: 1,
    })
  await giveBack(0)
  await staff.tap(/^发货$/)
  await staff.sees('订单的退款已更新，请核对后再提交')
  await staff.sees('已退：1件')
  await staff.tap(/^发货$/)
  await staff.fill('请输入或扫描快递单号', 'QN779')
  // This time the form is open already, and the change has to be noticed when it is sent.
  await giveBack(1)
  await staff.tap('确定发货')
  await staff.sees('订单的退款已更新，请核对后再提交')
  await staff.seesNo('确定发货')
  await staff.tap(/^发货$/)
  await staff.fill('请输入或扫描快递单号', 'QN779')
  await staff.tap('确定发货')
  await staff.sees('发货成功')
  // Both outdated attempts were stopped before sending, so the one that succeeded is the only one.
  expect(staff.countOf('ApiAdminOrder/sendExpress')).toBe(1)
})

it('have a rider bring an order once, also when they look elsewhere meanwhile', async () => {
  // The link has a question mark already, so the keyword is joined to it as
  // ?st=1&keyword=13800000002.
  const staff = await openRegulars('/admin/order/shoporder?st=1')
  const card = staff.front.locator('.order-card').filter({ hasText: '龟背竹' }).first()
  await card.getByText('发货', { exact: true }).tap()
  await staff.tap('配送员配送')
  await staff.tap(/欧阳师傅/)
  const answer = await staff.hold('ApiAdminOrder/peisong')
  await staff.tap('确定派单')
  // The request has to be out before the page is left. Its answer then arrives while another list
  // is in front.
  await expect.poll(() => staff.countOf('ApiAdminOrder/peisong')).toBe(1)
  await staff.follow('/admin/order/yuyueorder')
  await answer()
  await staff.back()
  // The first list has to take in the answer it got while out of sight, or the order could be sent
  // out again.
  await staff.seesNo('龟背竹')
  expect(staff.countOf('ApiAdminOrder/peisong')).toBe(1)
  expect(staff.sent('ApiAdminOrder/peisong')).toMatchObject({ type: 'shop_order', psid: 2 })
})

it('send somebody to a booking, and ask for more than was paid', async () => {
  const staff = await openRegulars('/admin/order/yuyueorder')
  const card = staff.front.locator('.order-card').filter({ hasText: '空调清洗加氟' }).first()
  await card.getByText('派单', { exact: true }).tap()
  await staff.tap('陈师傅')
  await staff.next('ApiAdminOrder/yuyuepeisong', 'lost after arrival')
  await staff.tap('确定指派陈师傅')
  await staff.arrives(/^\/admin\/order\/yuyueorder/)
  expect(staff.countOf('ApiAdminOrder/yuyuepeisong')).toBe(1)
  // A locator looks anew at each use, so this finds the card in the list as it is after the
  // return.
  await card.getByText('已接单').waitFor()
  // Somebody else is at their customer's already.
  await staff.tap('上门茶席布置')
  await staff.tap('修改差价')
  await staff.fill('请输入补余款金额', '30')
  await staff.next('ApiAdminOrder/addyuyuemoney', 'refused')
  await staff.tap('确定')
  await staff.sees('暂时不行')
  // Sent again without typing: after a refusal the form has to stay open with its 30.
  await staff.tap('确定')
  await staff.sees('￥30.00 待支付')
})

it('take a guest from the booking to the day they have left', async () => {
  const staff = await openRegulars('/adminExt/hotel/orderlist?st=1')
  await staff.tap('确认订单')
  await staff.confirm()
  await staff.seesNo('确认订单')
  await staff.tap('待入住')
  await staff.tap('确认到店')
  await staff.next('ApiAdminHotelOrder/qrdaodian', 'refused')
  await staff.confirm()
  await staff.sees('暂时不行')
  await staff.tap('已到店')
  await staff.tap('确认离店')
  await staff.tap('确定')
  await staff.seesNo('确认离店')
  // No date is typed in this walk, so the form has to supply one itself, written like 2031-04-09.
  expect(staff.sent('ApiAdminHotelOrder/confirmleave')!.real_leavedate).toMatch(/^\d{4}-\d\d-\d\d$/)
})
