/*
 * Prices a hotel stay, shows it before ordering and places the order. Amounts are reckoned in
 * cents and turned to yuan when they are handed out, while member balances, fees and deposits come
 * in yuan and are multiplied by 100. `createOrder` works everything out again from the request's
 * choices, and only after its checks does it spend the member's means and take the rooms.
 */
import { memberOf, refuse, type AnswerOf, type Ask } from '../ask'
import { amountCoupons } from '../coupons/coupons'
import { fromCents } from '../texts'
import { checkFree, freeRooms, hotelOf, nightsOf, priceOf, roomCard, roomOf, take } from './hotels'
import { place } from './stays'
import { chosenCoupon, paidByPoints, spend, worthOfCoupon, worthOfPoints } from '../checkout/spending'

export function buy(ask: Ask) {
  const member = memberOf(ask)
  const nights = nightsOf(ask.data)
  const room = roomOf(ask.data.id)
  if (!freeRooms(room, nights)) refuse('该房型在所选日期已订满')
  const hotel = hotelOf(room.hotelid)
  const prices = nights.map((night) => priceOf(room, night))
  return {
    status: 1,
    room: { ...room, ...roomCard(room, nights) },
    hotel,
    roomprices: prices.map((price) => ({ sell_price: fromCents(price), daymoney: 0 })),
    totalroomprice: fromCents(prices.reduce((sum, price) => sum + price, 0)),
    dikoutext: hotel.tiers.map((dikou_bl) => ({ dikou_bl })),
    userinfo: { money: member.funds.money, tel: member.tel, ...worthOfPoints(member) },
    couponList: amountCoupons(member),
    yjcount: 0,
    moneyunit: '元',
    text: {},
  }
}

export function getYajin(ask: Ask): AnswerOf<'ApiHotel/getYajin'> {
  const room = roomOf(ask.data.roomid)
  // The request has no length of the stay: the order checks whether all its nights are free.
  checkFree(room, nightsOf({ ...ask.data, dayCount: 1 }), Number(ask.data.num))
  return { status: 1, yjcount: 0, couponlist: amountCoupons(memberOf(ask)) }
}

export function createOrder(ask: Ask) {
  const { roomid, dayCount, num, startDate, endDate, formdata, moneydec, usescore, couponrid } = ask.data
  const member = memberOf(ask)
  const room = roomOf(roomid)
  const hotel = hotelOf(room.hotelid)
  // The nights follow from `dayCount`; `endDate` is only written on the order.
  const nights = nightsOf({ startDate, dayCount })
  checkFree(room, nights, num)
  // One name for each room; blanks and gaps become empty text and are refused below.
  const guests = Array.from({ length: num }, (_, place) => String(formdata?.names?.[place] ?? '').trim())
  if (!guests.every(Boolean)) refuse('请填写姓名')
  if (hotel.isqianzi && !ask.data.signatureurl) refuse(`请先签订${hotel.xyname}`)

  const coupon = chosenCoupon(amountCoupons(member), couponrid)

  const stay = nights.reduce((sum, night) => sum + priceOf(room, night), 0)
  // Each guest in turn gets the next percentage, and those beyond the last tier get the last one.
  // With tiers 50 and 30, three guests get 50, 30 and 30.
  const shares = guests.map((_, place) => hotel.tiers[Math.min(place, hotel.tiers.length - 1)] ?? 0)
  const share = shares.reduce((sum, percent) => sum + (stay * percent) / 100, 0)
  // With a stay of 30000 cents those shares come to 33000, but a balance of 200 yuan limits the
  // use to 20000.
  const use = moneydec ? Math.min(Math.round(share), Math.round(member.funds.money * 100)) : 0
  // Balance goes first, then points, then the coupon, each measured against what the one before
  // has left.
  const rest = stay * num - use
  const points = paidByPoints(member, rest, usescore)
  const reduction = worthOfCoupon(coupon, rest - points)
  const left = rest - points - reduction
  // For each room and night; no reduction applies to it or to the deposit.
  const fee = Math.round(Number(room.service_money ?? 0) * 100) * num * nights.length
  // A room with a deposit rule of its own overrides the hotel's.
  const rule = room.isyajin ? room : hotel
  // Rule 1 asks for a deposit for each room, rule 2 one for the whole order, and other values
  // none. At 200 yuan and three rooms that is 60000 or 20000 cents.
  const deposit = Math.max(0, [0, num, 1][rule.isyajin] ?? 0) * Number(rule.yajin_money ?? 0) * 100

  const giveBack = spend(member, { points, balance: use, coupons: [coupon] }, '房费抵扣')
  take(room, nights, num)
  const payorderid = place(member, {
    bid: 0,
    hotelid: hotel.id,
    hotel: { name: hotel.name, comment: 1, tel: hotel.tel, address: hotel.address },
    title: room.name,
    proname: `${hotel.name} ${room.name}`,
    pic: `/upload/${room.pic}.svg`,
    totalnum: num,
    in_date: startDate,
    leave_date: endDate,
    daycount: nights.length,
    linkman: guests.join('、'),
    tel: formdata.tel,
    sell_price: fromCents(stay * num),
    use_money: use / 100,
    leftmoney: fromCents(left),
    scoredk_money: fromCents(points),
    coupon_money: fromCents(reduction),
    yajin_money: fromCents(deposit),
    fuwu_money: fromCents(fee),
    totalprice: fromCents(left + fee + deposit),
    // Reverses both changes made before placing: the negative count returns the rooms, and
    // `giveBack` returns what was spent.
    undo() {
      take(room, nights, -num)
      giveBack()
    },
  })
  return { status: 1, payorderid }
}
