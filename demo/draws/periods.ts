/*
 * Runs draws that finish when enough places are taken, each paid piece of a product being one
 * place. `periods` holds the state for all members, newest first. An open period stores just its
 * neighbours, and placesOf adds the buyers from the orders on each read. periodsNow settles the
 * periods that are full and begins their successors, so it has to run before periodRow or
 * periodPage shows anything current.
 */
import type { DrawPeriod } from '@/records/draw'
import type { Fields, Own } from '../ask'
import { giveCoupon } from '../coupons/coupons'
import { earn } from '../funds'
import { goodWith, productRow } from '../goods/product'
import { faceOf, members, type Member } from '../members'
import { orders } from '../orders/orders'
import { timeText } from '../texts'

/** A place in a period; neighbours of the demo have no member. */
interface Place {
  nickname: string
  headimg: string
  member?: Member
}

interface Period {
  hid: number
  cycles: number
  /** Only orders that are paid later bring a place. */
  since: string
  /**
   * Only the neighbours while the period is open; periodsNow replaces it with the full list at the
   * draw.
   */
  places: Place[]
  /**
   * Its presence is what marks a period as drawn.
   */
  winner?: Place
}

/** What each draw is for, and how many places a period has. */
const draws: Record<number, { proid: number; size: number; text: string }> = {
  1: { proid: 11, size: 5, text: '满5人开奖，下单就有机会免单' },
  2: {
    proid: 29,
    size: 20,
    text: '每买一件占一个名额，买得越多机会越大，开奖结果由平台公布，中奖者可得双份礼物',
  },
}

/**
 * Text for the page only. periodsNow does the paying with its own values, so the two have to be
 * changed together.
 */
const award = [
  { name: '100积分', pic: '' },
  { name: '新朋友见面礼优惠券', pic: '/upload/menu-coupon.svg' },
]

/**
 * neighbours() slices this list, so it can give seven at most.
 */
const names = ['小满', '阿青', '山里的风', '爱喝茶的老周与他家那只总在睡觉的橘猫', '林', '早起的鸟', '七月']
const neighbours = (count: number): Place[] =>
  names.slice(0, count).map((nickname, place) => ({
    nickname,
    headimg: place === 2 ? '' : faceOf(place),
  }))

const periods: Period[] = []

/**
 * Puts the period in front, which keeps the list newest first.
 */
function begin(hid: number, cycles: number, places: Place[]): Period {
  const period = { hid, cycles, since: timeText(), places }
  periods.unshift(period)
  return period
}

// Full from the start, and given its winner here, so periodsNow passes over it and pays nothing.
begin(1, 1, neighbours(5)).winner = neighbours(5)[3]
// Four of five places are taken, so one paid piece of product 11 fills it.
begin(1, 2, neighbours(4))
begin(2, 1, neighbours(7))

/** Who has paid for the product since the period began has a place for each piece. */
function placesOf({ hid, since, places }: Period): Place[] {
  // Goes from members to orders to product lines to pieces: a line with `num` 3 gives three
  // places. Times are compared as text, and an order without `paytime` becomes an empty string,
  // which sorts before `since` and drops out.
  const bought = members.flatMap((member) =>
    orders
      .of(member)
      .rows.filter(({ status, paytime }) => status > 0 && status !== 4 && String(paytime ?? '') >= since)
      .flatMap(({ prolist }) => prolist)
      .filter(({ proid }) => proid === draws[hid].proid)
      .flatMap(({ num }) => Array.from({ length: num }, () => ({ ...member, member }))),
  )
  // Caps the list at the size: 18 places and 4 new pieces still give 20.
  return [...places, ...bought].slice(0, draws[hid].size)
}

/** The newest first; full ones are drawn on the way. */
export function periodsNow(): Period[] {
  // `filter` makes a copy, so the periods that `begin` puts in front during the loop neither shift
  // it nor get visited in this call.
  for (const period of periods.filter(({ winner }) => !winner)) {
    const places = placesOf(period)
    if (places.length < draws[period.hid].size) continue
    // Stored before the winner is picked, so that later orders can't change the places of a drawn
    // period.
    period.places = places
    // Every place has the same chance, so somebody with three places has three chances.
    period.winner = places[Math.floor(Math.random() * places.length)]
    const { member } = period.winner
    // A neighbour can win too, and then nothing is paid out.
    if (member) {
      earn(member, 'score', 100, `满人抽奖第${period.cycles}期`)
      giveCoupon(member, 1)
    }
    begin(period.hid, period.cycles + 1, neighbours(2))
  }
  return periods
}

export function periodRow(period: Period): Own<DrawPeriod> {
  const { proid, size, text } = draws[period.hid]
  const product = productRow(goodWith(proid)!)
  const { hid, cycles } = period
  // Four places of five give 80; the cap in placesOf keeps it from passing 100.
  const percent = Math.round((placesOf(period).length / size) * 100)
  return { hid, cycles, product, custom_text: text, percent, proid, pic: product.pic }
}

export function periodPage(period: Period): Fields {
  const { proid, size, text } = draws[period.hid]
  // A drawn period shows its stored places, an open one is counted afresh.
  const places = period.winner ? period.places : placesOf(period)
  // Includes the period itself once it has been drawn.
  const before = periods.filter(({ hid, winner }) => hid === period.hid && winner)
  return {
    data: {
      product: [productRow(goodWith(proid)!)],
      custom_text: text,
      cycles: period.cycles,
      surplus: size - places.length,
      guize: `1. 每买一件占一个名额。\n2. 名额满 ${size} 个后自动开奖&nbsp;&nbsp;&amp;&nbsp;&nbsp;公布。\n3. 奖品直接发到中奖者的账户。`,
      member: period.winner && { headimg: period.winner.headimg, nickname: period.winner.nickname },
      award: period.winner && award,
    },
    userlist: places.map(({ headimg }) => ({ headimg })),
    bobaolist: before.map(({ hid, cycles, winner }) => ({
      cycles,
      nickname: winner!.nickname,
      tourl: `/pagesC/manrenchoujiang/details?bid=0&hid=${hid}&cycles=${cycles}&st=1`,
    })),
  }
}
