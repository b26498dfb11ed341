/*
 * Takes one skill of one master from its page through the checkout to a placed booking. `buy` and
 * `createOrder` both go through `readBooking`, so the total shown and the total ordered come from
 * the same calculation on catalogue prices. Amounts stay in cents until `fromCents` writes them
 * into an answer or a booking.
 */
import { defaultAddress } from '../addresses/addresses'
import { memberOf, oneOf, refuse, type AnswerOf, type Ask } from '../ask'
import { posterOf } from '../drawings/poster'
import { fromCents } from '../texts'
import { masters } from './masters'
import { placeBooking, type NewBooking } from './orders'
import { beginOf, days, slotsOf } from './times'
import { contactOf } from '../addresses/receivers'

/** In yuan; everybody lives equally far away. */
const pricePerKilometre = 2
/**
 * The way therefore costs 3.5 × 2 × 100 = 700 cents for any address.
 */
const kilometres = 3.5

/** One skill of one master; amounts are cents. */
function read(skillid: unknown, masterid: unknown) {
  const master = oneOf(masters, masterid, '师傅不存在')
  // The search covers just this master's skills, so the number of somebody else's skill is
  // refused.
  const skill = oneOf(master.skills, skillid, '技能不存在')
  // '80.00' becomes 8000. Rounding removes the fractions that floating point can leave after the
  // multiplication.
  return { master, skill, price: Math.round(Number(skill.price) * 100) }
}

export function product({ data }: Ask): AnswerOf<'ApiYuyue2/product'> {
  const { skill } = read(data.skillid, data.masterid)
  const { id, name, pic, price, unit } = skill
  return {
    status: 1,
    product: { id, bid: 0, name, pic, price, unit },
    sysset: { pic, detailpic: '/scene/wide/plant.svg', showgzts: 0 },
    datelist: days().map(({ id, weeks, date }) => ({ id, weeks, date })),
  }
}

export function isgetTime({ data }: Ask) {
  // The chosen master isn't passed on, so the slots are the same for all of them.
  return { status: 1, data: slotsOf(data.date) }
}

export function getposter(ask: Ask) {
  return { status: 1, poster: posterOf(ask, 'yuyue', Number(ask.data.proid)) }
}

function readBooking({ data }: Ask) {
  // The order is skill, master, quantity: '601,501,2' is two hours of skill 601 from master 501.
  const [skillid, masterid, num] = String(data.prodata).split(',').map(Number)
  // The negated range also refuses NaN and undefined, which `num < 1 || num > 10` would let
  // through.
  if (!(num >= 1 && num <= 10)) refuse('服务时长不正确')
  const found = read(skillid, masterid)
  // For '601,501,2' `sum` is 8000 × 2 = 16000 and `way` is 700, so the total comes to 16700 cents.
  return { ...found, num, sum: found.price * num, way: Math.round(kilometres * pricePerKilometre * 100) }
}

export function buy(ask: Ask): AnswerOf<'ApiYuyue2/buy'> {
  const { skill, master, num, sum, way } = readBooking(ask)
  const member = memberOf(ask)
  // This `price` is the skill's own text in yuan, not the cents that `readBooking` also returns.
  const { id: skillId, name, pic, price, unit } = skill
  // A member without an address still gets the checkout, with an empty list in its place.
  // `createOrder` is where an address becomes necessary.
  return {
    status: 1,
    sindex: 2,
    address: defaultAddress(member, 1) ?? [],
    ...contactOf(member),
    allbuydata: {
      skillId,
      name,
      pic,
      price,
      unit,
      num,
      serviceType: '上门服务',
      freight_price: fromCents(way),
    },
    master: { name: master.name, juli: kilometres },
    totalprice: fromCents(sum + way),
  }
}

export function createOrder(ask: Ask) {
  const { skill, master, num, price, sum, way } = readBooking(ask)
  const member = memberOf(ask)
  const { yydate, remark: message } = ask.data
  const address = defaultAddress(member, 1) ?? refuse('请选择地址')
  // `worker_id` is a master's number, which `helperFor` resolves through `masterAtWork` after
  // finding no such helper. If the address has no latitude, both coordinates are left out and
  // `jobFor` puts the visit at a fixed offset from the merchant.
  const booking: NewBooking = {
    bid: 0,
    proid: skill.id,
    proname: skill.name,
    propic: skill.pic,
    ggname: `${num}${skill.unit}`,
    num,
    sell_price: fromCents(price),
    product_price: fromCents(sum),
    paidan_money: fromCents(way),
    showpaidanfee: 1,
    totalprice: fromCents(sum + way),
    yy_time: yydate,
    yujitime: beginOf(String(yydate)),
    fwtype: 2,
    linkman: address.name,
    tel: address.tel,
    area: address.area,
    address: address.address,
    ...(address.latitude && { latitude: address.latitude, longitude: Number(address.longitude) }),
    message,
    worker_id: master.id,
    // The picture leads to no service of the first catalogue.
    paidan_type: 3,
  }
  return { status: 1, payorderid: placeBooking(member, booking) }
}
