import { isPhone } from '@/app/checks'
import { emptyOne, type Fault } from '@/app/faults'

/** Who is called about an order, as `AddressCard` asks for it. */
export interface Contact {
  linkman: string
  tel: string
}

export function missingContact({ linkman, tel }: Contact): Fault {
  const empty = emptyOne({ 联系人: linkman, 联系电话: tel })
  return empty && ['请填写联系人信息', empty]
}

export const wrongPhone = ({ tel }: Contact): Fault =>
  !!tel.trim() && !isPhone(tel) && ['请填写正确的手机号', '联系电话']
