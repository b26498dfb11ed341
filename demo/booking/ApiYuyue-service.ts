/*
 * Answers the requests around one service: its page, the purchase dialog, the time slots, the
 * favourite mark and the poster. A service number goes through `serviceWith`, so the code after it
 * can rely on a catalogue entry. The category of the service decides through `helpersFor` whose
 * time slots count.
 */
import { memberOf, type Ask } from '../ask'
import { posterOf } from '../drawings/poster'
import { favouriteMark, isFavourite } from '../goods/favourites'
import { sellerOf } from '../merchants/merchants'
import { reviewsFor } from './reviews'
import { serviceRecord, serviceWith, specRecord } from './service-page'
import { helpers, helpersFor } from './services'
import { days, daysWithSlots, slotsOf } from './times'
import { oneDimension } from '../goods/specs'

const guarantees = [
  { name: '准时上门', desc: '迟到超过 30 分钟，本次服务减免 20 元。' },
  { name: '不满意重做', desc: '服务后 24 小时内提出，免费返工一次。' },
]

export function product({ data, session: { member } }: Ask) {
  const service = serviceWith(data.id)
  const reviews = reviewsFor('service', service.id)
  // `workerid` is optional. Without it the search is for NaN and finds nobody, and spreading
  // undefined below leaves the `worker` key out.
  const worker = helpers.find(({ id }) => id === Number(data.workerid))
  // `commentcount` counts all reviews, although just the first is sent along. `datetimes` is there
  // just for services with `slots`, such as service 2.
  return {
    status: 1,
    product: serviceRecord(service),
    business: sellerOf(service.bid),
    set: { ad_status: 0 },
    shopset: { comment: 1, showjd: 1 },
    commentlist: reviews.slice(0, 1),
    commentcount: reviews.length,
    fuwulist2: guarantees,
    isfavorite: isFavourite(member, 'yuyue', service.id),
    showselectpeople: !!service.withStaff,
    ...(worker && { worker: { id: worker.id, realname: worker.realname, tel: worker.tel } }),
    datelist: days(),
    ...(service.slots && { selmoretime: true, datetimes: daysWithSlots(helpersFor(service)) }),
  }
}

export function getproductdetail({ data }: Ask) {
  const service = serviceWith(data.id)
  return {
    status: 1,
    product: serviceRecord(service),
    ...oneDimension('服务', service.specs.map(specRecord)),
    set: { yuyue_numtext: `数量（${service.unit}）` },
  }
}

export function isgetTime({ data }: Ask) {
  // Without `proid` all helpers count. Service 4 has `cid` 21, which lies below category 2, so it
  // leaves helpers 2 and 6.
  const able = data.proid ? helpersFor(serviceWith(data.proid)) : helpers
  return { status: 1, data: slotsOf(data.date, data.workerid, able) }
}

export const addfavorite = favouriteMark('yuyue', serviceWith)

export function getposter(ask: Ask) {
  memberOf(ask)
  return { status: 1, poster: posterOf(ask, 'yuyue', serviceWith(ask.data.proid).id) }
}
