/** A published review, as review lists and product pages receive it. */
export interface ReviewRecord {
  id?: number | string
  headimg: string
  nickname: string
  /** Stars, 0 to 5. */
  score: number | string
  createtime: string
  content: string
  content_pic: string[] | ''
  /** The specification bought. */
  ggname?: string
  /** The kind of room that the guest stayed in. */
  roomname?: string
  /** The merchant's answer. */
  reply_content?: string
}
