import { isRegular, memberWith, regular, type Member } from '../members'
import { orderNumber } from '../orders/order'
import { ofMember } from '../records'
import { timeText } from '../texts'

/** An order whose money comes back once those before it at the same merchant have theirs. */
export interface Place {
  id: number
  bid: number
  title: string
  ordernum: string
  /** What was paid, and what has come back. */
  money: number
  given: number
  /** 0 waits, 1 has all of it back, 2 has left for a red packet. */
  status: 0 | 1 | 2
  /** Who has the lower one is first; those without one stand by their ids. */
  rank?: number
  createtime: string
}

const queued = (bid: number, title: string, money: number, given = 0): Omit<Place, 'id'> => ({
  bid,
  title: `${title}订单返现`,
  ordernum: orderNumber(),
  money,
  given,
  status: given === money ? 1 : 0,
  createtime: timeText(),
})

export const places = ofMember<Place>((member) => [
  queued(0, '手作陶杯', 36),
  queued(2, '露营灯', 80, 16),
  ...(isRegular(member) ? [queued(1, '明前龙井', 120, 12), queued(1, '坚果礼盒', 58)] : []),
  queued(1, '高山绿茶', 64, 64),
])

/** With whoever has joined it, also where nobody has opened the demo's app yet. */
export function allPlaces(): [Member, Place][] {
  places.of(memberWith(regular))
  return places.entries.flatMap(([member, { rows }]) => rows.map((place): [Member, Place] => [member, place]))
}

const rankOf = ({ id, rank = id }: Place) => rank

/** Who waits at a merchant, the first one first. */
export const lineAt = (bid: number): Place[] =>
  allPlaces()
    .map(([, place]) => place)
    .filter((place) => place.bid === bid && place.status === 0)
    .sort((a, b) => rankOf(a) - rankOf(b))

/** How many are served by then; 0 for who doesn't wait. */
export const numberOf = (place: Place) => lineAt(place.bid).indexOf(place) + 1

/** Nobody shares a number, and none is left out. */
export function moveTo(place: Place, number: number) {
  const line = lineAt(place.bid)
  const ranks = line.map(rankOf)
  line.splice(line.indexOf(place), 1)
  line.splice(number - 1, 0, place)
  line.forEach((one, at) => (one.rank = ranks[at]))
}
