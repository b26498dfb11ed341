import { oneOf, pageOf, refuse, type Ask, type Endpoint, type Fields } from '../ask'
import { categoryRows } from '../goods/catalogue'
import { goodWith, productRow } from '../goods/product'
import { services } from '../booking/services'
import { coupons, stageOf, type Coupon } from '../coupons/coupons'
import { sellerOf } from '../merchants/merchants'
import { restaurantAt } from '../restaurant-floor/floor'
import { dishWith, dishRow } from '../restaurant/dish'
import { dishCategories } from '../restaurant/dishes'
import { isTheirs, staffOf } from '../staff/staff'
import { dayText } from '../texts'

const names: Record<number, string> = { 1: '代金券', 3: '计次券', 4: '运费券', 10: '折扣券', 11: '兑换券' }

/** What the staff make of the coupons of the shop, or of those of the restaurant. */
export function couponDesk(forMeals: boolean) {
  const couponsFor = (ask: Ask) => {
    const own = staffOf(ask, 'coupon')
    return coupons.rows.filter(
      (coupon) => !coupon.isGone && !!coupon.forMeals === forMeals && isTheirs(own, coupon),
    )
  }
  const couponIn = (ask: Ask, id = ask.data.id) => oneOf(couponsFor(ask), id, '优惠券不存在')

  /** The merchant whose coupons somebody makes. */
  const ownerFor = (ask: Ask) => (forMeals ? restaurantAt(ask) : staffOf(ask, 'coupon').bid)

  const edit: Endpoint = {
    get(ask) {
      const bid = ownerFor(ask)
      const fresh = { bid, status: 1, stock: 100, starttime: dayText(), endtime: dayText(30), yxqdays: 30 }
      return { status: 1, data: Number(ask.data.id) ? row(couponIn(ask)) : fresh }
    },
    post(ask) {
      const { id, type } = ask.data
      const entered = read(ask.data)
      if (Number(id)) Object.assign(couponIn(ask), entered)
      else {
        const bid = ownerFor(ask)
        const type_txt = names[type] ?? refuse('请选择类型')
        coupons.add({ ...entered, bid, type: Number(type), type_txt, getnum: 0, forMeals })
      }
      return { status: 1, msg: '保存成功' }
    },
  }

  return {
    index(ask: Ask) {
      const found = couponsFor(ask).filter(({ name }) => name.includes(ask.data.name ?? ''))
      const at = (stage: number) => found.filter((coupon) => stageOf(coupon) === stage)
      const [wks_num, jxz_num, yjs_num] = [1, 2, 3].map((stage) => at(stage).length)
      const list = pageOf(at(Number(ask.data.st) || 2), ask).map(row)
      return { status: 1, data: { list, wks_num, jxz_num, yjs_num } }
    },
    del(ask: Ask) {
      couponIn(ask, ask.data.ids).isGone = true
      return { status: 1, msg: '删除成功' }
    },
    setst(ask: Ask) {
      couponIn(ask).isOff = Number(ask.data.st) === 0
      return { status: 1, msg: '操作成功' }
    },
    edit,
  }
}

type Entered = Omit<Coupon, 'id' | 'bid' | 'type' | 'getnum'>

function read(data: Fields): Entered {
  const { name, starttime, endtime, products = [], services = [], categories = [] } = data
  if (!name) refuse('请输入名称')
  if (!starttime || !endtime || endtime < starttime) refuse('请选择领取时间')
  const named = (rows: Fields[]) =>
    rows.map(({ id, give_num }) => ({ id: Number(id), give_num: Number(give_num) || 1 }))
  const numbers = ['money', 'discount', 'limit_count', 'minprice', 'stock', 'perlimit', 'price', 'score']
  const entered = numbers.filter((field) => field in data).map((field) => [field, Number(data[field]) || 0])
  return {
    minprice: 0,
    perlimit: 0,
    stock: 0,
    score: 0,
    price: 0,
    ...Object.fromEntries(entered),
    name,
    starttime,
    endtime,
    yxqdays: Number(data.yxqdays) || 30,
    isOff: Number(data.status) === 0,
    products: named(products),
    services: named(services),
    categories: named(categories),
  }
}

/** A coupon as the staff see it, with what it is for by name. */
function row(coupon: Coupon): Fields {
  const { bid, forMeals, isOff, products = [], categories = [] } = coupon
  const good = (id: number) => goodWith(id) && productRow(goodWith(id)!)
  const dish = (id: number) => dishWith(id) && dishRow(dishWith(id)!)
  const known: Record<string, (id: number) => Fields | undefined> = {
    products: forMeals ? dish : good,
    services: (id) => services.find((service) => service.id === id),
    categories: (id) => (forMeals ? dishCategories : categoryRows(bid)).find((one) => one.id === id),
  }
  const named = (rows: NonNullable<Coupon['products']>, find: (id: number) => Fields | undefined) =>
    rows.map((one) => ({ ...one, name: find(one.id)?.name, pic: find(one.id)?.pic }))
  return {
    ...coupon,
    bname: bid ? sellerOf(bid).name : '',
    status: isOff ? 0 : 1,
    products: named(products, known.products),
    services: named(coupon.services ?? [], known.services),
    categories: named(categories, known.categories),
  }
}
