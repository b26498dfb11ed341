/** What the platform lets the member know. */
export interface MemberNotice {
  id: number | string
  title: string
  content: string
  /** Unix seconds. */
  createtime: number | string
}
