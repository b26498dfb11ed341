import { isPhone } from '@/app/checks'
import type { Fault } from '@/app/faults'
import { same } from '@/app/values'
import type { BuyMerchant } from './record'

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

const address = /^[\w.-]+@[\w.-]+\.[a-z]{2,4}$/i

export function isMail(text: string): boolean {
  return address.test(text)
}

const isSpecial = ({ invoice_type }: InvoiceRequest) => same(invoice_type, 2)

/** In the order in which they are told. */
const faults: [fault: Fault, has: (request: InvoiceRequest) => boolean][] = [
  ['请填写抬头名称', ({ invoice_name }) => !invoice_name],
  ['请填写公司税号', (request) => (isSpecial(request) || same(request.name_type, 2)) && !request.tax_no],
  ['请填写注册地址', (request) => isSpecial(request) && !request.address],
  ['请填写注册电话', (request) => isSpecial(request) && !request.tel],
  ['请填写开户银行', (request) => isSpecial(request) && !request.bank_name],
  ['请填写银行账号', (request) => isSpecial(request) && !request.bank_account],
  [['手机号码有误，请重填', '接收手机'], ({ mobile }) => !!mobile && !isPhone(mobile)],
  [['邮箱有误，请重填', '接收邮箱'], ({ email }) => !!email && !isMail(email)],
  [['手机号和邮箱请填写其中一个', '接收手机'], ({ mobile, email }) => !mobile && !email],
]

export function checkInvoice(request: InvoiceRequest): Fault {
  return faults.find(([, has]) => has(request))?.[0]
}
