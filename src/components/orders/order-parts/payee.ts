/*
 * Turns the account for a bank transfer into labelled rows, or into none without a payee. Pictures
 * are listed only when `pay_transfer_qrcode` is filled.
 */
import { toList } from '@/app'
import type { Payee } from '@/records/pay-order'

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
