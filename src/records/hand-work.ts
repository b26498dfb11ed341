/** Goods that a member has worked on at home and sent back. */
export interface HandRecord {
  id: number | string
  orderid?: number | string
  ordernum?: string
  proname?: string
  propic?: string
  num?: number | string
  /** 0 on its way, 1 received and paid, 2 refused. */
  status?: number | string
  /** What the work brings. */
  money?: number | string
  express_com?: string
  express_no?: string
  createtime?: string
  remark?: string
  /** Why it was refused. */
  reason?: string
}
