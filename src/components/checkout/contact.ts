import { emptyOne, isSet, keepEntry, useEntry, type Fault } from '@/app'
import { isPhone } from '@/app/checks'
import type { AddressRecord } from '@/records/address'

/** Who is called about an order, as `AddressCard` asks for it. */
export interface Contact {
  linkman: string
  tel: string
}

/** As the server knows them, until the member says otherwise. */
export function useContact(known: () => { linkman?: unknown; tel?: unknown } | undefined): Contact {
  const contact = useEntry(() => ({
    linkman: String(known()?.linkman ?? ''),
    tel: String(known()?.tel ?? ''),
  }))
  keepEntry('contact', contact)
  return contact
}

export function missingContact({ linkman, tel }: Contact, words = '请填写联系人信息'): Fault {
  const empty = emptyOne({ 联系人: linkman, 联系电话: tel })
  return empty && [words, empty]
}

export const wrongPhone = ({ tel }: Contact): Fault =>
  !!tel.trim() && !isPhone(tel) && ['请填写正确的手机号', '联系电话']

/** Where it goes; a member without addresses has an empty list. */
export const addressOf = ({ address }: { address?: AddressRecord | [] }): AddressRecord | undefined =>
  Array.isArray(address) || !isSet(address?.id) ? undefined : address
