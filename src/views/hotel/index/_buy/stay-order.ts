import { emptyOne, isOn, toList, type Fault } from '@/app'
import { isPhone } from '@/app/checks'
import { checkForm, fittingValues } from '@/components/forms/form-fields/form-rules'
import type { HotelRecord } from '@/records/hotel'
import type { FormValues } from '@/records/form'

/** What the guest enters and agrees to. */
export interface GuestEntry {
  /** One for each room. */
  names: string[]
  tel: string
  form: FormValues
  /** The agreement of the booking, and the one that is read before it. */
  isagree: boolean
  isagree1: boolean
  signatureurl: string
}

/** What the hotel calls its agreements: that of the booking, and the one that is read before it. */
export const agreementNames = ({ xyname, ysname }: HotelRecord) => ({
  xyname: xyname || '入住协议',
  ysname: ysname || '隐私协议',
})

/** What keeps the booking from being sent. */
export function stayFault(hotel: HotelRecord, entry: GuestEntry): Fault {
  const { xyname, ysname } = agreementNames(hotel)
  const mustAgree = isOn(hotel.xystatus)
  const mustSign = isOn(hotel.isqianzi)
  if (!entry.isagree && mustSign) return [`请先阅读并签订${xyname}`, '协议']
  if (!entry.isagree && mustAgree) return [`请先阅读并同意${xyname}`, '协议']
  if (!entry.isagree1 && mustAgree) return [`请先阅读并同意${ysname}`, '协议']
  if (!entry.signatureurl && mustSign) return [`请先签订${xyname}`, '签名']
  const unnamed = entry.names.findIndex((name) => !name.trim())
  if (unnamed >= 0) return ['请填写姓名', nameLabel(unnamed, entry.names.length)]
  if (emptyOne({ 联系电话: entry.tel })) return ['请填写联系电话', '联系电话']
  if (![1, 2, 3].some((kind) => isPhone(entry.tel, kind))) return ['请填写正确的手机号', '联系电话']
  return checkForm(toList(hotel.formdata), entry.form)
}

export const nameLabel = (room: number, rooms: number) => (rooms > 1 ? `入住人${room + 1}` : '入住人')

/** The guests and their answers under the names that hotels know. */
export function guestForm({ formdata }: HotelRecord, { names, tel, form }: GuestEntry): object {
  const answers = Object.values(fittingValues(toList(formdata), form))
  return {
    ...Object.fromEntries(names.map((name, room) => [`name${room}`, name])),
    tel,
    ...Object.fromEntries(answers.map((value, place) => [`form_${place}`, value])),
    names: { ...names },
  }
}
