/*
 * Answers the same card to everybody, made of the first merchant's contact details and its
 * description as a page of text.
 */
import type { AnswerOf } from '../ask'
import { textPage } from '../pages/blocks'
import { merchants } from './merchants'

/** The shop of whoever has brought the member. */
export function agentCard(): AnswerOf<'ApiIndex/agentCard'> {
  const { name: shopname, latitude, longitude, address, tel, desc } = merchants[0]
  return {
    status: 1,
    info: { shopname, latitude, longitude, address, tel },
    pagecontent: textPage(desc ?? ''),
  }
}
