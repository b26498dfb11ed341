import { cents, isOn, same, toList, toNumber } from '@/app'
import { pointsPrice } from '@/components/checkout/points'
import type { PointsOffer } from '@/records/checkout'
import type { CouponRecord } from '@/records/coupon'
import type { HotelRecord, HotelWords, RoomRecord } from '@/records/hotel'
import type { Loose } from '@/records/loose'

export interface StayAnswer {
  room: RoomRecord
  hotel: HotelRecord
  /** What one room costs, night by night; `daymoney` is what the night uses of a balance in the hotel's own unit. */
  roomprices?: { sell_price: Loose; daymoney?: Loose }[] | ''
  totalroomprice?: Loose
  /** How much of a night the balance pays, in percent: of the first room, the second ... */
  dikoutext?: { dikou_bl: Loose }[] | ''
  userinfo?: PointsOffer & { money?: Loose; tel?: string }
  couponList?: CouponRecord[] | ''
  /** A deposit is charged only while it is 0. */
  yjcount?: Loose
  moneyunit?: string
  text?: HotelWords
}

export interface PriceChoice {
  rooms: number
  nights: number
  coupon?: CouponRecord
  /** The balance and the points pay their parts. */
  moneydec: boolean
  usescore: boolean
}

/** What a stay comes to, in cents, until the server has worked it out. */
export function stayPrices(answer: StayAnswer, { rooms, nights, coupon, moneydec, usescore }: PriceChoice) {
  const { room, userinfo = {} } = answer
  const stay = cents(answer.totalroomprice) * rooms
  const balance = balanceShare(answer, rooms, nights)
  const byBalance = moneydec ? Math.min(balance.worth, stay) : 0
  const due = stay - byBalance

  const points = usescore ? pointsPrice(due, 0, userinfo) : 0
  const worth = coupon && !same(coupon.type, 4) ? cents(coupon.money) : 0
  const reduction = Math.min(worth, due - points)
  const left = due - points - reduction

  const service = isOn(room.isservice_money) ? cents(room.service_money) * rooms * nights : 0
  const deposit = depositOf(answer, rooms)
  return {
    stay,
    /** What the balance could pay, and in the balance's own unit what that uses. */
    balance,
    byBalance,
    /** The balance pays all: neither points nor a coupon can be used. */
    isCovered: due <= 0,
    points,
    coupon: reduction,
    /** What is left of the room's price. */
    left,
    service,
    deposit,
    total: left + service + deposit,
  }
}

/**
 * Each room by the tier of its own, the last one for all further rooms, as far as the balance goes. Reckoned in hundredths of
 * a cent, so that a balance that is just enough is enough.
 */
function balanceShare({ hotel, userinfo, ...answer }: StayAnswer, rooms: number, nights: number) {
  const tiers = toList(answer.dikoutext).map(({ dikou_bl }) => toNumber(dikou_bl))
  const prices = toList(answer.roomprices).slice(0, nights)
  const shares = tiers.length
    ? Array.from({ length: rooms }, (_, room) => tiers[Math.min(room, tiers.length - 1)])
    : []
  const isByUnit = same(hotel.money_dikou_type, 1)

  if (!isByUnit) {
    const wanted = shares.flatMap((share) => prices.map((night) => cents(night.sell_price) * share))
    const worth = Math.min(Math.round(sumOf(wanted) / 100), Math.max(0, cents(userinfo?.money)))
    return { worth, used: worth / 100 }
  }
  let [worth, used] = [0, 0]
  for (const share of shares) {
    for (const { sell_price, daymoney } of prices) {
      const more = cents(daymoney) * share
      // A night that the balance can't pay ends this room; the next one begins with its own first night.
      if (used + more > cents(userinfo?.money) * 100) break
      used += more
      worth += cents(sell_price) * share
    }
  }
  return { worth: Math.round(worth / 100), used: Math.round(used / 10_000) }
}

const sumOf = (amounts: number[]) => amounts.reduce((sum, amount) => sum + amount, 0)

function depositOf({ room, hotel, yjcount }: StayAnswer, rooms: number): number {
  if (toNumber(yjcount) || same(room.isyajin, -1)) return 0
  const rule = [1, 2].some((kind) => same(room.isyajin, kind)) ? room : hotel
  if (same(rule.isyajin, 1)) return cents(rule.yajin_money) * rooms
  return same(rule.isyajin, 2) ? cents(rule.yajin_money) : 0
}
