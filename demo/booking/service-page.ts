/*
 * Turns catalogue entries into what the service pages receive. `serviceWith` leads from a
 * requested number to its entry or a refusal, and `serviceRecord` widens the list row with details
 * and the rating from the reviews.
 */
import { oneOf, type Fields } from '../ask'
import { happyPercent } from '../goods/reviews'
import { textPage } from '../pages/blocks'
import { reviewsFor } from './reviews'
import { serviceRow, services, type Service } from './services'

export function serviceWith(id: unknown): Service {
  return oneOf(services, id, '服务不存在或已下架')
}

/** A service as its page and the purchase dialog receive it. */
export function serviceRecord(service: Service) {
  return {
    ...serviceRow(service),
    bid: service.bid,
    pics: [service.pic],
    status: 1,
    is_open: 1,
    fwpeople: service.withStaff ? 1 : 0,
    datetype1_modelselnum: service.slots ?? 0,
    detail: JSON.stringify(textPage(...service.detail)),
    comment_haopercent: happyPercent(reviewsFor('service', service.id)),
  }
}

/**
 * A price of 88 is sent as the text '88.00'; `stock` is the same for all specifications.
 */
export const specRecord = ({ id, name, price }: Service['specs'][number]): Fields => ({
  id,
  name,
  pic: '',
  sell_price: price.toFixed(2),
  stock: 99,
})
