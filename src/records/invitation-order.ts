import type { Loose } from './loose'

/** What a member gets for having brought others. */
export interface InvitationOrder {
  id: Loose
  ordernum?: string
  name?: string
  pic?: string
  price?: Loose
  createtime?: string
  /** 1 still to be handed out, 2 handed out. */
  status?: Loose
  /** Who has come through the member. */
  yqnum?: Loose
  yqlist?: { headimg?: string }[]
  /** Staff scan it. */
  hexiao_qr?: string
}
