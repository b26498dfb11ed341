/*
 * Offers packages of school goods, prices what a parent has chosen and places the order. Checkout
 * and order both go through `read`, which checks the choice and adds it up in cents, so they come
 * to the same price. The checkout hands back the checked ids as xdproids, the field from which the
 * order reads them. The endpoints for placed orders come from lineOrders, together with `place`,
 * which stores a new one.
 */
import { defaultAddress } from '../addresses/addresses'
import { memberOf, oneOf, pageOf, refuse, type AnswerOf, type Ask } from '../ask'
import type { Good } from '../goods/goods'
import { goodWith } from '../goods/product'
import { lineOrders } from '../orders/line-orders'
import { itemReviews, packageItem } from '../orders/packages'
import { fromCents } from '../texts'
import { levelOf, noteParent } from './schools'
import { contactOf } from '../addresses/receivers'

/** What a school has put together; the compulsory goods come first. */
const packages = [
  {
    id: 1,
    bid: 3,
    title: '一年级新生文具包',
    yxq: '2026-12-01 至 2027-03-01',
    deliver_type: 1,
    deliver_type_name: '快递到家',
    freight: '6.00',
    desc: '彩铅和笔记本开学第一天就会用到，其他按家里已有的选。',
    goods: [37, 36, 39, 38, 35],
    compulsory: 2,
  },
  {
    id: 2,
    bid: 0,
    title: '住校生活包',
    yxq: '2026-12-01 至 2027-02-20',
    deliver_type: 0,
    deliver_type_name: '到校领取',
    freight: '0.00',
    desc: '报到当天在宿舍楼下领取，不用从家里带。',
    goods: [10, 1, 3, 2],
    compulsory: 1,
  },
]
type SchoolPackage = (typeof packages)[number]

const packageWith = (id: unknown) => oneOf(packages, id, '套餐不存在或已过期')

const itemRow = ({ id, name, pic, price }: Good) => ({
  id,
  name,
  pic: `/upload/${pic}`,
  sell_price: price.toFixed(2),
})

export const index = (ask: Ask) => ({ status: 1, datalist: pageOf(packages, ask) })

export function detail({ data }: Ask) {
  // The list of ids and the number of compulsory goods are kept out of the package here and show
  // in its rows instead: with `compulsory` at 2, the first package marks 37 and 36 with isbx 1.
  const { goods, compulsory, ...thali } = packageWith(data.id)
  const productlist = goods.map((id, place) => ({
    ...itemRow(goodWith(id)!),
    isbx: place < compulsory ? 1 : 0,
    checked: 1,
  }))
  return { status: 1, thali, productlist }
}

/** The chosen goods of a package and what they come to, in cents. */
function read(id: unknown, proids: unknown) {
  const thali = packageWith(id)
  const ids = String(proids ?? '').split(',').map(Number) // prettier-ignore
  const chosen = thali.goods.filter((id) => ids.includes(id))
  // A package's good is picked once at most, so the lengths differ when an id is repeated or
  // foreign: "37,36,36" picks two goods for three ids and is refused.
  if (chosen.length !== ids.length) refuse('请重新选择商品')
  // "37,39" passes the check before, but lacks 36 and is refused here.
  if (thali.goods.slice(0, thali.compulsory).some((id) => !ids.includes(id))) refuse('请选择全部必选商品')
  const goods = chosen.map((id) => goodWith(id)!)
  // Each price is rounded to whole cents before adding, since 19.99 * 100 is slightly less than
  // 1999 in floating point.
  const sum = goods.reduce((sum, { price }) => sum + Math.round(price * 100), 0)
  // Freight counts only if the package is delivered: "6.00" adds 600 cents. The goods keep the
  // order of the package, not that of the request.
  return { thali, goods, sum, total: sum + (thali.deliver_type ? Number(thali.freight) * 100 : 0) }
}

export function buy(ask: Ask) {
  const member = memberOf(ask)
  const { thali, goods, total } = read(ask.data.id, ask.data.xzproids)
  // Comes after `read`, so a refused choice doesn't mark the member as a parent.
  noteParent(member)
  return {
    status: 1,
    product: thali,
    productlist: goods.map(itemRow),
    totalprice: fromCents(total),
    address: defaultAddress(member, 0) ?? [],
    xdproids: goods.map(({ id }) => id).join(),
    havetongcheng: 0,
    ...contactOf(member),
  }
}

/**
 * Leaves out the prices, which samples and real orders add for themselves.
 */
const orderOf = ({ bid, title, deliver_type, deliver_type_name }: SchoolPackage, goods: Good[]) => ({
  bid,
  proname: title,
  prolist: goods.map((good) => packageItem(good)),
  freight_type: 0,
  freight_text: deliver_type_name,
  product_thali_deliver_type: deliver_type,
})

const { endpoints, place } = lineOrders({
  name: 'productthali',
  folder: '/pagesC/productthali',
  samples({ tel }) {
    const [, thali] = packages
    // One is handed out at school, one waits at a store.
    return [{ status: 2 }, { status: 1, freight_type: 1, freight_text: '到店自提', mdid: 1, buytype: 1 }].map(
      (state) => {
        // The first two goods include the compulsory one, so `read` lets them pass. This package
        // has no freight, which is why the sum serves as the total, too.
        const { goods, sum } = read(thali.id, thali.goods.slice(0, 2).join())
        return {
          ...orderOf(thali, goods),
          ...contactOf({ tel }),
          product_price: fromCents(sum),
          totalprice: fromCents(sum),
          area: '浙江省杭州市西湖区',
          address: '文三路 478 号 3 幢 501',
          product_thali_student_name: '林小树',
          product_thali_school: '西湖区,文三街小学,三年级,2 班',
          ...state,
        }
      },
    )
  },
  page: ({ prolist }) => ({ prolist }),
})
/**
 * The server finds an endpoint by the name of its export, so these names are part of the
 * interface.
 */
export const { orderlist, orderdetail, closeOrder, delOrder, orderCollect, refund } = endpoints
export const comment = itemReviews('productthali')

export function createOrder(ask: Ask) {
  const { proid, xdproids, addressid } = ask.data
  const member = memberOf(ask)
  const { thali, goods, sum, total } = read(proid, xdproids)
  const address = defaultAddress(member, 0)
  // The order is accepted only for the address that is the member's default now. Without a default
  // the id is undefined, which equals no number, so that is refused as well.
  if (address?.id !== Number(addressid)) return refuse('请重新选择收货地址')
  const { product_thali_student_name, product_thali_school } = address
  if (!product_thali_student_name || !product_thali_school) refuse('请在收货地址中填写学生姓名和学校')
  // Freight is what the total has beyond the goods: 600 cents become "6.00", and a package handed
  // out at school gets zero.
  const payorderid = place(member, {
    ...orderOf(thali, goods),
    product_price: fromCents(sum),
    totalprice: fromCents(total),
    freight_price: fromCents(total - sum),
    linkman: address.name,
    tel: address.tel,
    area: address.area,
    address: address.address,
    product_thali_student_name,
    product_thali_school,
  })
  return { status: 1, payorderid }
}

/**
 * Type 1 gives the areas, 2 the schools of the area named by `id`, 3 the grades and 4 the classes;
 * another type gives an empty list.
 */
export const getSchoolClassList = (ask: Ask): AnswerOf<'ApiProductThali/getSchoolClassList'> => ({
  status: 1,
  data: levelOf(ask),
})
