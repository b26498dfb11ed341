import type { Loose } from '@/records/loose'

/** One message between a member and the service of a merchant, as both sides list it. */
export interface KefuMessage {
  id?: Loose
  bid?: Loose
  mid?: Loose
  /** 1: the service has written it. */
  isreply?: Loose
  /** The pictures of the member and of the service. */
  headimg?: string
  uheadimg?: string
  /** "text", "image" or "miniprogrampage". */
  msgtype: string
  /** The text, the address of the picture, or the card as JSON text. */
  content: string
  /** Unix seconds. */
  createtime: Loose
}
