/*
 * Prepares the page on which a service is booked, and places the booking. Both endpoints read the
 * same `prodata` text and work out what is due in cents, so page and order agree on prices and
 * coupons; fromCents is applied only where amounts go out. createOrder checks the request, finds a
 * worker who is free at all the times, then takes coupon, points and times, and passes
 * placeBooking a way to return them. The small functions at the end work out where the service
 * takes place.
 */
import { defaultAddress, type Address } from '../addresses/addresses'
import { memberOf, pageOf, refuse, type AnswerOf, type Ask, type Fields } from '../ask'
import { reaching } from '../checkout/order-parts'
import { couponsOf } from '../coupons/coupons'
import { namesService } from '../coupons/reach'
import type { Member } from '../members'
import { merchants, sellerOf } from '../merchants/merchants'
import { fromCents } from '../texts'
import { defaultCar } from './cars'
import { placeBooking, type NewBooking } from './orders'
import { serviceRecord, serviceWith, specRecord } from './service-page'
import { helpers, helpersFor, type Service } from './services'
import { beginOf, days, isFree, takeTime } from './times'
import { chosenCoupon, paidByPoints, spend, worthOfCoupon, worthOfPoints } from '../checkout/spending'
import { contactOf } from '../addresses/receivers'

/** Where it is done: 1 at the shop, 2 at the customer's, 3 at a merchant of their choice. */
const modes = { home: { key: 2, name: '上门服务' }, shop: { key: 1, name: '到店服务' } }
/**
 * Keyed by service id; services not listed here offer both modes.
 */
const ways: Record<number, Fields[]> = { 4: [modes.home, { key: 3, name: '送到商家' }] }

/**
 * Keyed by service id. createOrder reads the answers by place, the first field's as `form0`, the
 * next as `form1`.
 */
const forms: Record<number, Fields[]> = {
  1: [{ key: 'textarea', val1: '备注', val2: '家里有宠物、老人或小孩可以写在这里', val3: 0 }],
  4: [{ key: 'radio', val1: '空调高度', val2: ['2 米以内', '2 米以上'], val3: 1 }],
}

/** Reads service, spec and quantity joined by ","; lists name the service alone. Amounts are cents. */
function read(prodata: unknown) {
  // A missing quantity counts as 1, but an empty one, as in "3,7,", is read as 0 and refused.
  // Without a spec id the service's first spec is taken.
  const [proid, ggid, count = 1] = String(prodata).split(',').map(Number)
  const service = serviceWith(proid)
  const spec = ggid ? service.specs.find(({ id }) => id === ggid) : service.specs[0]
  const num = Number.isInteger(count) && count > 0 ? count : refuse('数量不正确')
  if (!spec) return refuse('服务规格不存在')
  const sum = spec.price * 100 * num
  // The deposit is due once, whatever the quantity: two at 200 with a deposit of 50 give a sum of
  // 40000 and 5000 due, which leaves 35000 for later.
  return { service, spec, num, sum, due: service.deposit ? service.deposit * 100 : sum }
}

function couponsFor(member: Member, { id, bid }: Service, due: number): Fields[] {
  const fitting = couponsOf(member, bid).filter(({ type }) => [1, 5, 10].includes(type))
  // Coupons are measured against what is due now, so for a service with a deposit the deposit
  // counts, not the full price.
  return reaching(fitting, due, [{ isNamed: namesService(id), cents: due }])
}

export function buy(ask: Ask) {
  const { prodata, worker_id, yydates } = ask.data
  const member = memberOf(ask)
  const { service, spec, num, sum, due } = read(prodata)
  const { id, bid, withStaff, deposit, car } = service
  // An unknown worker is simply left out of the page; createOrder is where one is required.
  const worker = helpers.find((helper) => helper.id === Number(worker_id))
  const coupons = couponsFor(member, service, due)
  const vehicle = defaultCar(ask)
  const product = { ...serviceRecord(service), balance: deposit ? fromCents(sum - due) : 0 }
  const part = {
    bid,
    business: placeOf(bid),
    prodata: [{ product, guige: specRecord(spec), num }],
    prodatastr: [id, spec.id, num].join(),
    product_price: fromCents(sum),
    sell_price: fromCents(due),
    leveldk_money: 0,
    couponList: coupons,
    couponrid: 0,
    formdata: forms[id] ?? [],
    fwpeople: withStaff ? 1 : 0,
    fw: worker && { realname: worker.realname },
  }
  return {
    status: 1,
    address: defaultAddress(member, 1) ?? [],
    ...contactOf(member),
    userinfo: { canscoredk: 1, score: member.funds.score, discount: 10, ...worthOfPoints(member) },
    yyset: { iscoupon: 1, yuyue_success: '预约成功，服务前会有人联系您' },
    fwtypelist: ways[id] ?? Object.values(modes),
    protype: car ? 1 : 0,
    carinfor: vehicle && { id: vehicle.id, infor: `${vehicle.number} ${vehicle.color}${vehicle.typename}` },
    // The service's own page has asked for the time already.
    isdate: !yydates,
    datelist: days(),
    ...(worker && { fw: { id: worker.id } }),
    // What begins with 0 arrives as a list.
    allbuydata: bid ? { [bid]: part } : [part],
  }
}

function placeOf(bid: number): Fields {
  const seller = sellerOf(bid)
  // An address that lacks one of the four parts doesn't match at all, and then all the defaults
  // apply together.
  const [, province = '浙江省', city = '杭州市', district = '上城区', address = '小满巷 8 号'] =
    /^(.+省)(.+市)(.+区)(.+)$/.exec(seller.address ?? '') ?? []
  return { name: seller.name, province, city, district, address }
}

export const selectbusiness = (ask: Ask): AnswerOf<'ApiYuyue/selectbusiness'> => ({
  status: 1,
  datalist: pageOf(merchants, ask),
})

export function createOrder(ask: Ask) {
  const { buydata, yydate, yydates, fwtype, fwbid, cardata, linkman, tel, usescore } = ask.data
  const member = memberOf(ask)
  // One service is booked at a time, as buy offers a single part.
  const [{ prodata, couponrid, formdata }]: Fields[] = buydata
  const { service, spec, num, sum, due } = read(prodata)
  const address = defaultAddress(member, 1)
  const { id: proid, bid, name, pic, withStaff, slots = 0, car } = service
  if (!yydate) refuse('请选择预约时间')
  if (Number(fwtype) === 3 && !Number(fwbid)) refuse('请选择要去的商家')
  // For a car the staff go to where it is parked, so the member's address isn't needed even with
  // `fwtype` 2.
  const atHome = Number(fwtype) === 2 && !car
  if (atHome && !address) refuse('请选择地址')
  // The negated comparison also refuses when no list of slots was sent, as undefined >= 2 is
  // false.
  if (slots > 1 && !(yydates?.length >= slots)) refuse(`请到服务页选择连续${slots}个时间段`)

  // Chosen slots become texts and a single time stays as it came, so the steps below deal with one
  // list either way.
  const times = yydates?.length
    ? yydates.map((slot: Fields) => `${slot.year}${slot.date} ${slot.time}`)
    : [yydate]
  const isThere = (id: number) => times.every((time: string) => isFree(time, id))
  const wanted = Number(ask.data.worker_id)
  if (withStaff && !wanted) refuse('请选择服务人员')
  // A wanted worker is the only candidate, even if others are free; without a wish the first who
  // is free at every one of the times is taken.
  const worker = helpersFor(service).find(({ id }) => (!wanted || id === wanted) && isThere(id))
  if (!worker) return refuse('这个时间已经约满，请换一个时间')
  // Chosen from the same list that buy offers, worked out anew for this request.
  const coupon = chosenCoupon(couponsFor(member, service, due), couponrid)

  const off = worthOfCoupon(coupon, due)
  // Points come after the coupon and are reckoned on the rest: with 5000 due and a coupon worth
  // 1000 that is 4000, and if points pay 500 of it, 3500 remain as the total.
  const points = paidByPoints(member, due - off, usescore)
  // Each call takes something right away and returns the function that gives it back. It must stay
  // below the refusals above, since they would leave these taken, and whatever else an order takes
  // belongs in this list, or undo() won't return it.
  const giveBack = [
    spend(member, { points, coupons: [coupon] }, '预约抵扣'),
    ...times.map((time: string) => takeTime(time, worker.id)),
  ]

  const booking: NewBooking = {
    bid,
    proid,
    proname: name,
    propic: pic,
    ggname: spec.name,
    num,
    sell_price: spec.price.toFixed(2),
    product_price: fromCents(sum),
    balance_price: fromCents(sum - due),
    balance_pay_status: 0,
    coupon_money: fromCents(off),
    scoredk_money: fromCents(points),
    totalprice: fromCents(due - off - points),
    yy_time: yydate,
    yujitime: beginOf(times[0]),
    fwtype: Number(fwtype),
    fwbid: Number(fwbid) || 0,
    worker_id: worker.id,
    // Whoever lives at the address opens the door.
    linkman: (!atHome && linkman) || address?.name,
    tel: (!atHome && tel) || address?.tel,
    ...(car ? parked(cardata) : atHome ? visited(address) : shopOf(Number(fwbid) || bid)),
    formdata: (forms[proid] ?? []).map(({ key, val1 }, place) => [
      val1,
      formdata?.[`form${place}`] ?? '',
      key,
    ]),
    undo() {
      for (const giveOne of giveBack) giveOne()
    },
  }
  return { status: 1, payorderid: placeBooking(member, booking) }
}

/** Where the customer goes. */
function shopOf(seller: number) {
  // Gets the merchant chosen in the request, or the service's own seller when none was chosen.
  const { name, province, city, district, address } = placeOf(seller)
  return { area: province + city + district, address: `${address} ${name}` }
}

/** Where the staff goes: to the customer's address, or to their car. */
const visited = ({ area, address, latitude, longitude }: Partial<Address> = {}) => ({
  area,
  address,
  ...(latitude && { latitude: Number(latitude), longitude: Number(longitude) }),
})

/**
 * The name of the place may be missing, and trim then removes the space left in front. Coordinates
 * are added only when there is a latitude.
 */
const parked = (car: Fields) => ({
  address: `${car.carlocat_name ?? ''} ${car.carlocat_stop}`.trim(),
  ...(car.carlocat_latitude && { latitude: car.carlocat_latitude, longitude: car.carlocat_longitude }),
})
