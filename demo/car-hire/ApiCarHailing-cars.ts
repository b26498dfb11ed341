/*
 * Answers the car-hire pages that only read: the categories, the filtered list and a single car,
 * with its favourite mark and poster. List and page both build on carRow, so a car looks alike in
 * the two. They read the shared array, hence seats and guests show what paid and refunded orders
 * have left there.
 */
import { pageOf, type Ask } from '../ask'
import { posterOf } from '../drawings/poster'
import { favouriteMark, isFavourite } from '../goods/favourites'
import { textPage } from '../pages/blocks'
import { carRow, cars, carWith, categories } from './cars'

export const classify2 = () => ({ status: 1, data: categories })

export function getprolist(ask: Ask) {
  const { keyword = '' } = ask.data
  // A missing or unreadable bid becomes 0, which the filter below takes as every merchant.
  const bid = Number(ask.data.bid) || 0
  // cid2 wins over cid. One number is compared with both kind and category, which works because
  // kinds are 1 to 3 and categories start at 11.
  const category = Number(ask.data.cid2 || ask.data.cid)
  const found = cars
    .filter((car) => !bid || car.bid === bid)
    .filter((car) => !category || car.kind === category || car.category === category)
    .filter(({ name }) => name.includes(keyword))
  return { status: 1, data: pageOf(found.map(carRow), ask) }
}

const notes = {
  1: [
    '请带好身份证和驾驶证，驾龄需满一年。',
    '取车时和店员一起检查车况并拍照。',
    '超时四小时以上按一天计费。',
  ],
  2: ['请提前十分钟到上车点，过时不候。', '每人可带一件 24 寸以内的行李。'],
  3: ['司机每天服务十小时、两百公里以内。', '出发前一天会电话确认行程。'],
}

export function product({ data, session: { member } }: Ask) {
  const car = carWith(data.id)
  const { id, kind, pic, guests = [], seats = 0, isClosed } = car
  const pics = kind === 1 ? [`/upload/${pic}.svg`, '/upload/banner-camp.svg'] : [`/upload/${pic}.svg`]
  return {
    status: 1,
    product: { ...carRow(car), status: 1, pics, leftnum: seats, yystatus: isClosed ? 0 : 1 },
    yyorderlist: guests.map((headimg) => ({ headimg })),
    pagecontent: textPage(...notes[kind]),
    desc_status: kind === 1 ? 1 : 0,
    desc: '<p>租车期间的违章由驾驶人处理。</p><p>发生事故请先报警，再联系门店，保险已包含在租金里。</p>',
    isfavorite: isFavourite(member, 'carhailing', id),
  }
}

export const addfavorite = favouriteMark('carhailing', carWith)

export function getposter(ask: Ask) {
  return { status: 1, poster: posterOf(ask, 'carhailing', carWith(ask.data.proid).id) }
}
