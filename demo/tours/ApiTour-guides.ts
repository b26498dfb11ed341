/*
 * Keeps one application per member and, once it has a name, gives out a picture of a link that
 * carries the member's id as trid.
 */
import { memberOf, Stop, type AnswerOf, type Ask, type Endpoint, type Fields } from '../ask'
import { qrPicture } from '../drawings/qr'
import { oneOfMember } from '../records'

/** What members have written who want to be guides. The demo takes everybody. */
const applications = oneOfMember<Fields>(() => ({}))

export const apply: Endpoint = {
  get: (ask) => ({ status: 1, data: applications.of(ask) }),
  post(ask) {
    const { name, tel, desc } = ask.data
    // The kept object is filled in place, so applying again overwrites the earlier details.
    Object.assign(applications.of(ask), { name, tel, desc })
    return { status: 1, msg: '申请已通过' }
  },
}

export function tuiguang(ask: Ask): AnswerOf<'ApiTour/tuiguang'> {
  const { id } = memberOf(ask)
  if (!applications.of(ask).name)
    throw new Stop({ status: 0, msg: '成为导游后才有推广码', url: '/pagesA/tour/apply' })
  return { status: 1, trid: id, poster: qrPicture(`${ask.root}/h5/1.html#/pagesA/tour/index?trid=${id}`) }
}
