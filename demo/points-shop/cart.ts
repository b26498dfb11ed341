import { ofMember } from '../records'

/** What members want to exchange their points for. */
export const giftCart = ofMember<{ id: number; ggid: number; num: number }>()
