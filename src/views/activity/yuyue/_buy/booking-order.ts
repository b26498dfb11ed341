import { cents, isOn, isSet, same, toList, toNumber, type Fault } from '@/app'
import { addressOf, missingContact, wrongPhone, type Contact } from '@/components/checkout/contact'
import { pointsPrice } from '@/components/checkout/points'
import { asCoupon } from '@/components/goods/couponlist/coupon-words'
import { checkForm, fittingValues } from '@/components/forms/form-fields/form-rules'
import type { ChosenPlace } from '@/components/places/place-chooser/choose-place'
import type { ChosenSlot } from '@/records/booking-time'
import type { CouponRecord } from '@/records/coupon'
import type { FormValues } from '@/records/form'
import type { BookingAnswer, BookingPart } from './booking-answer'
import type { Loose } from '@/records/loose'

/** What the member has chosen, by ids, so that it outlives a new answer. */
export interface BookingChoice extends Contact {
  /** The key of the way in which it is done. */
  mode?: Loose
  yydate: string
  /** The slots that were chosen on the page of the service. */
  yydates: ChosenSlot[] | ''
  /** Where the member goes. */
  merchant?: { id: Loose; name: string }
  /** By the key of the part. */
  coupons: Record<string, Loose>
  forms: Record<string, FormValues>
  usescore: boolean
  /** Where the car stands. */
  spot?: ChosenPlace
  stop: string
}

/** It says for all of them when and how the service is done. The server may send the parts as a list. */
export const firstPart = ({ allbuydata }: BookingAnswer) => Object.values(allbuydata)[0]

export const isForCar = ({ protype }: BookingAnswer) => isOn(protype)

/** The first way that is offered until the member chooses another. */
export function modeOf({ fwtypelist }: BookingAnswer, { mode }: BookingChoice): Loose | undefined {
  const offered = toList(fwtypelist)
  return (offered.find(({ key }) => same(key, mode)) ?? offered[0])?.key
}

export function couponOf({ couponList, couponrid }: BookingPart, chosen?: Loose): CouponRecord | undefined {
  return toList(couponList).find(({ id }) => same(id, chosen ?? couponrid))
}

/** It pays for one service, whatever that costs. */
export const isCountCard = (coupon?: CouponRecord) => same(coupon?.type, 3)

/** What a coupon takes off, in cents. */
export function reductionOf({ sell_price }: BookingPart, coupon?: CouponRecord): number {
  const due = cents(sell_price)
  if (!coupon) return 0
  if (isCountCard(coupon)) return due
  const off = same(coupon.type, 10)
    ? Math.round((due * (100 - toNumber(coupon.discount))) / 100)
    : cents(asCoupon(coupon).money)
  return Math.min(off, due)
}

/** What is due now, in cents, until the server has worked it out. */
export function bookingPrices(answer: BookingAnswer, { coupons, usescore }: BookingChoice) {
  const dues = Object.entries(answer.allbuydata).map(
    ([key, part]) => cents(part.sell_price) - reductionOf(part, couponOf(part, coupons[key])),
  )
  const sum = dues.reduce((sum, due) => sum + due, 0)
  const takesPoints = usescore && isOn(answer.userinfo?.canscoredk)
  const points = takesPoints ? pointsPrice(sum, 0, answer.userinfo) : 0
  return { points, total: sum - points }
}

/** What keeps the booking from being sent. Whether its time is free, the server knows. */
export function faultOf(answer: BookingAnswer, choice: BookingChoice): Fault {
  const mode = modeOf(answer, choice)
  if (!toNumber(mode)) return '请选择服务方式'
  const contact = !isForCar(answer) && contactFault(answer, choice, mode)
  if (contact) return contact
  for (const [key, { formdata }] of Object.entries(answer.allbuydata)) {
    const fault = checkForm(toList(formdata), choice.forms[key] ?? {})
    if (fault) return fault
  }
  return isForCar(answer) && carFault(answer, choice, mode)
}

function contactFault(answer: BookingAnswer, choice: BookingChoice, mode?: Loose): Fault {
  if (same(mode, 2)) return !addressOf(answer) && ['请选择地址', '收货地址']
  return (same(mode, 1) && missingContact(choice, '请填写联系人及联系电话')) || wrongPhone(choice)
}

function carFault(answer: BookingAnswer, { yydate, spot, stop }: BookingChoice, mode?: Loose): Fault {
  if (!isSet(firstPart(answer).prodata[0].guige?.id)) return '请选择服务规格'
  if (!yydate) return '请选择预约时间'
  if (same(mode, 2) && !spot) return '请选择车辆位置'
  if (same(mode, 2) && !stop.trim()) return '请填写停靠位置'
  return !(answer.carinfor && isSet(answer.carinfor.id)) && '请选择车辆信息'
}

/** The booking as the server takes it: choices by their ids, and never an amount. */
export function bodyOf(answer: BookingAnswer, choice: BookingChoice) {
  const { linkman, tel, yydate, yydates, merchant, usescore } = choice
  return {
    buydata: Object.entries(answer.allbuydata).map(([key, part]) => ({
      bid: part.bid,
      prodata: part.prodatastr,
      couponrid: couponOf(part, choice.coupons[key])?.id ?? 0,
      formdata: fittingValues(toList(part.formdata), choice.forms[key] ?? {}),
    })),
    addressid: addressOf(answer)?.id ?? 0,
    linkman,
    tel,
    yydate,
    yydates,
    fwtype: modeOf(answer, choice),
    fwbid: merchant?.id ?? '',
    usescore: usescore ? '1' : 0,
    cardata: isForCar(answer) ? carData(answer, choice) : '',
  }
}

function carData({ carinfor }: BookingAnswer, { spot, stop }: BookingChoice) {
  return {
    carid: carinfor && carinfor.id,
    carlocat_name: spot?.name || spot?.address,
    carlocat_address: spot?.address,
    carlocat_latitude: spot?.latitude,
    carlocat_longitude: spot?.longitude,
    carlocat_stop: stop,
  }
}
