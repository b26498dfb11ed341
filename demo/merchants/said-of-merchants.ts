import type { ReviewRecord } from '@/records/review'
import type { Ask, Fields } from '../ask'
import { readReview } from '../goods/reviews'
import { counter, Records } from '../records'

/** Their ids are none of a product's reviews: a merchant's page lists both. */
const said = new Records<ReviewRecord & { id: number; bid: number }>([], counter(900_000))

/** What buyers have said of a merchant as a whole, the newest first. */
export const saidOf = (merchant: number) => said.rows.filter(({ bid }) => bid === merchant)

/** Takes what a buyer says of the merchant of an order. */
export const sayOf = (ask: Ask, { bid }: Fields) => said.add({ ...readReview(ask), bid })
