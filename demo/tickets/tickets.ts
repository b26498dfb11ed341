/*
 * Holds the ticket types with their forms, the categories, the steps of work and the one store of
 * tickets that members' and staff's requests share. A ticket points to its type by formid and
 * carries its answers as form0, form1 and so on, numbered through all groups of that type.
 * fieldsOf and groupsOf rebuild this numbering from the type, so moving a field in a type shifts
 * which stored answer belongs to it.
 */
import type { FormField } from '@/records/form'
import type { ProgressEntry, TicketRecord } from '@/records/ticket'
import type { Fields } from '../ask'
import { memberWith } from '../members'
import { ofAll } from '../records'
import { timeText } from '../texts'

interface TicketType {
  id: number
  name: string
  cid: number
  /** What it costs. */
  money?: number
  groups: { name: string; fields: FormField[] }[]
}

/**
 * Fields made here are required unless val3 is given as 0.
 */
const text = (val1: string, val3 = 1): FormField => ({ key: 'input', val1, val3 })
/**
 * Both types end with this group, so its first field is form3 in the repair form but form2 in the
 * installation form.
 */
const contact = { name: '联系方式', fields: [text('联系人'), { ...text('手机号'), val4: 2 }] }

/**
 * The rows carry no id here. welcomeTickets counts on the first one having id 1, since its answers
 * fit that form.
 */
export const ticketTypes = ofAll<TicketType>([
  {
    name: '售后维修',
    cid: 11,
    groups: [
      {
        name: '商品问题',
        fields: [
          { key: 'radio', val1: '哪里有问题', val2: ['破损', '缺件', '无法使用'], val3: 1 },
          { key: 'textarea', val1: '问题描述', val2: '什么时候发现的，怎么坏的', val3: 1 },
          { key: 'upload_pics', val1: '照片', val3: 0 },
        ],
      },
      contact,
    ],
  },
  {
    name: '上门安装',
    cid: 21,
    money: 30,
    groups: [{ name: '安装地点', fields: [text('地址'), { key: 'date', val1: '日期', val3: 1 }] }, contact],
  },
])

export const categories = [
  {
    id: 1,
    name: '售后',
    child: [
      { id: 11, name: '维修' },
      { id: 12, name: '退换' },
      { id: 13, name: '投诉' },
    ],
  },
  { id: 2, name: '服务', child: [{ id: 21, name: '安装' }] },
]
/**
 * Text such as '11' works too; a missing cid becomes NaN, which matches nothing and gives
 * undefined.
 */
export const categoryWith = (cid: unknown) =>
  categories.flatMap(({ child }) => child).find(({ id }) => id === Number(cid))

/** What the staff can do with a ticket, and the state that it has then. */
export const flows = [
  { id: 1, name: '已受理', status: 1 },
  { id: 2, name: '处理中', status: 1 },
  { id: 3, name: '处理完成', status: 2 },
]

export type Ticket = TicketRecord & {
  id: number
  formid: number
  cid: number
  /**
   * -1 is rejected, 0 not begun, 1 in work, 2 finished. Waiting for payment has no value of its
   * own: isUnpaid derives it.
   */
  status: number
  /** Who works on it; 0 is the operator. */
  bid: number
  /** The staff who have submitted it for themselves. */
  uid?: number
  steps: ProgressEntry[]
}

export const tickets = ofAll<Ticket>()

/**
 * What is passed in wins over the defaults, as it is spread last. A type's 30 becomes the text
 * '30.00', and a free type leaves money undefined.
 */
export function addTicket(its: Partial<Omit<Ticket, 'id'>>): Ticket {
  const type = ticketTypes.find(its.formid, '工单类型不存在')
  return tickets.add({
    formid: type.id,
    title: type.name,
    cid: type.cid,
    status: 0,
    bid: 0,
    steps: [],
    createtime: timeText(),
    money: type.money?.toFixed(2),
    isrefund: 0,
    iscomment: 0,
    ...its,
  })
}

/** Some have been submitted already. */
export function welcomeTickets() {
  // One ticket of whatever kind is enough to keep the samples out, so repeated calls add nothing.
  if (tickets.rows.length) return
  const { id: mid } = memberWith('13800000002')
  // form2, the photos, is left out because it is optional; only the first sample adds it.
  const words = { form0: '破损', form1: '收到时杯口有一道裂纹。', form3: '林晓夏', form4: '13800000002' }
  addTicket({ mid, formid: 1, ...words, form2: '/upload/mug.svg,/upload/teacan.svg' })
  const steps = [{ id: 1, time: timeText(), desc: '已受理', remark: '师傅明天上午联系您' }]
  for (const uid of [1, 2]) {
    addTicket({ mid, uid, formid: 1, ...words, form1: '收银台的打印机不出纸。' })
    addTicket({ mid, uid, formid: 1, ...words, form1: '门店网络不稳定。', status: 1, steps })
  }
}

export const fieldsOf = ({ formid }: Ticket) =>
  ticketTypes.find(formid).groups.flatMap(({ fields }) => fields)

/** Groups of fields by their places in the whole form. */
export function groupsOf({ formid }: Ticket): Fields[] {
  // The counter runs on across groups: the repair type's second group gets the keys 3 and 4,
  // matching form3 and form4.
  let place = 0
  return ticketTypes.find(formid).groups.map(({ name, fields }) => ({
    name,
    list: Object.fromEntries(fields.map((field) => [place++, field])),
  }))
}
