import type { FormField } from './form'
import type { Loose } from './loose'

/** A form that asks the staff to do something, and what has become of it. */
export interface TicketRecord {
  id: Loose
  /** Who has submitted it. */
  mid?: Loose
  headimg?: string
  nickname?: string
  /** Its category. */
  cid?: Loose
  cname?: string
  /** What the staff do with it now, as their list names it. */
  clname?: string
  /** Its type. */
  title?: string
  /** The order of the shop that it is about. */
  orderid?: Loose
  ordernum?: string
  createtime?: Loose
  /** 0 waiting, 1 in progress, 2 done, -1 rejected. */
  status?: Loose
  reason?: string
  /** What it costs. */
  payorderid?: Loose
  paystatus?: Loose
  money?: Loose
  paytype?: string
  paytime?: Loose
  isrefund?: Loose
  paynum?: Loose
  iscomment?: Loose
  /** 1 not satisfied, 2 fair, 3 satisfied. */
  comment_status?: Loose
  /** The entries, by the place of their field. */
  [entry: `form${number}`]: string | string[] | undefined
}

/** Fields that belong together. Those of a later group may come as a record by their places in the whole form. */
export interface FieldGroup {
  name?: string
  list?: FormField[] | Record<string, FormField> | ''
}

export interface TicketAnswer<Fields> {
  detail: TicketRecord
  /** `payset` 1: it takes a fee. */
  form?: { payset?: Loose }
  formcontent?: Fields[] | ''
}

/** One step of the staff, with what the member has replied. */
export interface ProgressEntry {
  id?: Loose
  time?: string
  desc?: string
  remark?: string
  content_pic?: string[] | ''
  hflist?: { hfremark?: string; hftime?: string; hfcontent_pic?: string[] | '' }[] | ''
}
