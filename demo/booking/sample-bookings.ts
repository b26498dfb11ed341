import type { Member } from '../members'
import type { NewBooking } from './orders'
import { services } from './services'
import { contactOf, home } from '../addresses/receivers'

const day = 24 * 3600

/** What a member has booked before: one that nobody has taken yet, one that is done but not paid in full, one reviewed next. */
export function sampleBookings({ tel }: Member): NewBooking[] {
  const common = {
    fwtype: 2,
    num: 1,
    ...contactOf({ tel }),
    ...home,
  }
  return [
    { ...booked(4, 1), ...common, status: 1, message: '外机在阳台，请带梯子' },
    { ...booked(3, 0), ...common, status: 2, totalprice: '50.00', balance_price: '118.00' },
    { ...booked(1, -3), ...common, status: 3, worker_id: 1 },
  ]
}

/** The first specification of a service, at ten o'clock in so many days. */
function booked(id: number, days: number) {
  const { bid, name, pic, specs } = services.find((service) => service.id === id)!
  const [{ name: ggname, price }] = specs
  const today = new Date(Date.now() + 8 * 3600_000).toISOString().slice(0, 10)
  const yujitime = Date.parse(`${today}T10:00:00+08:00`) / 1000 + days * day
  const date = new Date(yujitime * 1000)
  return {
    bid,
    proid: id,
    proname: name,
    propic: pic,
    ggname,
    product_price: price.toFixed(2),
    totalprice: price.toFixed(2),
    yujitime,
    yy_time: `${date.toLocaleDateString('sv-SE', { timeZone: 'Asia/Shanghai' })} 10:00`,
  }
}
