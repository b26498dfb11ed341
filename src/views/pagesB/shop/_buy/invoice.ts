import { same, type Fault } from '@/app'
import { isMail, isPhone } from '@/app/checks'
import type { BuyMerchant } from '@/records/shop-checkout'

/** What an invoice is written from. */
export interface InvoiceRequest {
  /** 1 an ordinary one, 2 a special one, for companies alone. */
  invoice_type: number
  /** Written to a person (1) or a company (2). */
  name_type: number
  invoice_name: string
  tax_no: string
  address: string
  tel: string
  bank_name: string
  bank_account: string
  mobile: string
  email: string
}

export const newInvoice: InvoiceRequest = {
  invoice_type: 1,
  name_type: 1,
  invoice_name: '',
  tax_no: '',
  address: '',
  tel: '',
  bank_name: '',
  bank_account: '',
  mobile: '',
  email: '',
}

export const titleKinds: Record<number, string> = { 1: '个人', 2: '公司' }
export const invoiceKinds: Record<number, string> = { 1: '普通发票', 2: '增值税专用发票' }

/** What a merchant writes, an ordinary invoice unless said. */
export function invoiceKindsOf({ invoice_type = '' }: BuyMerchant): number[] {
  const kinds = String(invoice_type).split(',').map(Number)
  const known = kinds.filter((kind) => kind in invoiceKinds)
  return known.length ? known : [1]
}

/** The fields that an invoice of this kind needs, and what they are called. */
export function fieldsOf({ invoice_type, name_type }: InvoiceRequest) {
  const isSpecial = same(invoice_type, 2)
  const isForCompany = isSpecial || same(name_type, 2)
  return fields.filter(({ of }) => !of || (of === 'company' ? isForCompany : isSpecial))
}

const fields: {
  key: Exclude<keyof InvoiceRequest, 'invoice_type' | 'name_type'>
  label: string
  /** Who is asked for it, unless everybody. */
  of?: 'company' | 'special'
  optional?: boolean
}[] = [
  { key: 'invoice_name', label: '抬头名称' },
  { key: 'tax_no', label: '公司税号', of: 'company' },
  { key: 'address', label: '注册地址', of: 'special' },
  { key: 'tel', label: '注册电话', of: 'special' },
  { key: 'bank_name', label: '开户银行', of: 'special' },
  { key: 'bank_account', label: '银行账号', of: 'special' },
  { key: 'mobile', label: '接收手机', optional: true },
  { key: 'email', label: '接收邮箱', optional: true },
]

/** What was entered for another kind of invoice isn't sent. */
export function shownEntries(request: InvoiceRequest): InvoiceRequest {
  const { invoice_type, name_type } = request
  const shown = fieldsOf(request).map(({ key }) => [key, request[key]])
  return { ...newInvoice, invoice_type, name_type, ...Object.fromEntries(shown) }
}

/** The first thing that is missing or wrong. */
export function checkInvoice(request: InvoiceRequest): Fault {
  const { mobile, email } = request
  const empty = fieldsOf(request).find(({ key, optional }) => !optional && !request[key])
  if (empty) return `请填写${empty.label}`
  if (mobile && !isPhone(mobile)) return ['手机号码有误，请重填', '接收手机']
  if (email && !isMail(email)) return ['邮箱有误，请重填', '接收邮箱']
  return !mobile && !email && ['手机号和邮箱请填写其中一个', '接收手机']
}
