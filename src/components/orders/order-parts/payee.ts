import { toList } from '@/app/values'

/** Whose account a bank transfer goes to. */
export interface Payee {
  pay_transfer_account_name?: string
  pay_transfer_account?: string
  pay_transfer_bank?: string
  /** Set when there are codes to scan. */
  pay_transfer_qrcode?: string
  pay_transfer_qrcode_arr?: string[] | ''
  pay_transfer_desc?: string
}

/** The account as `FactRows` draws it. */
export function payeeFacts(payee?: Payee | ''): [label: string, value: string | string[] | undefined][] {
  if (!payee) return []
  return [
    ['户名', payee.pay_transfer_account_name],
    ['账户', payee.pay_transfer_account],
    ['开户行', payee.pay_transfer_bank],
    ['图片', payee.pay_transfer_qrcode && toList(payee.pay_transfer_qrcode_arr)],
    ['', payee.pay_transfer_desc],
  ]
}
