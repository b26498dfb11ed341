import { isOn, same, toList, toNumber, type Fault } from '@/app'
import { checkForm, fittingValues } from '@/components/forms/form-fields/form-rules'
import type { DeliveryOption } from '@/records/checkout'
import type { CouponRecord } from '@/records/coupon'
import type { LineCheckoutAnswer } from '@/records/line-checkout'
import { addressOf, missingContact, wrongPhone, type Contact } from '../contact'
import {
  chosenOption,
  chosenStore,
  chosenTime,
  enteredForm,
  isPickup,
  needsAddress,
  noWay,
  refusalOf,
  timeWord,
  type DeliveryChoice,
} from '../delivery'

/** What the member has chosen, by ids, so that it outlives a new answer. */
export interface LineChoice extends DeliveryChoice, Contact {
  coupon?: number | string
  usescore: boolean
}

export const newLineChoice = (): LineChoice => ({ usescore: false, linkman: '', tel: '' })

export function optionOf(
  { freightList }: LineCheckoutAnswer,
  choice: LineChoice,
): DeliveryOption | undefined {
  return chosenOption(toList(freightList), choice)
}

/** Nothing once the answer no longer offers it. */
export function couponOf(
  { couponList }: LineCheckoutAnswer,
  { coupon }: LineChoice,
): CouponRecord | undefined {
  return toList(couponList).find(({ id }) => same(id, coupon))
}

/** To the member's address; else there is somebody to call. */
export function isDelivered(answer: LineCheckoutAnswer, choice: LineChoice): boolean {
  const option = optionOf(answer, choice)
  return !option || needsAddress(option)
}

/** What isn't delivered may need somebody to call. */
export function mustHaveContact({ product }: LineCheckoutAnswer): boolean {
  return [3, 4].some((type) => same(product.freighttype, type)) && isOn(product.contact_require)
}

/** The store is named only where the goods are fetched: who has them brought by one needn't know which. */
export const lackOf = (option: DeliveryOption) => (isPickup(option) ? refusalOf(option) : undefined)

/** Each finds one thing that keeps the order from being sent, and says so. */
export const checks = {
  contact: (answer: LineCheckoutAnswer, choice: LineChoice): Fault =>
    mustHaveContact(answer) && missingContact(choice),
  phone(answer: LineCheckoutAnswer, choice: LineChoice): Fault {
    // Nobody can mend what isn't shown.
    if (isDelivered(answer, choice) && !mustHaveContact(answer)) return false
    return wrongPhone(choice)
  },
  address: (answer: LineCheckoutAnswer, choice: LineChoice) =>
    isDelivered(answer, choice) && !addressOf(answer) && '请选择收货地址',
  store(answer: LineCheckoutAnswer, choice: LineChoice): Fault {
    const option = optionOf(answer, choice)
    return option ? lackOf(option) : noWay
  },
  time(answer: LineCheckoutAnswer, choice: LineChoice): Fault {
    const option = optionOf(answer, choice)
    if (!option || !isOn(option.pstimeset) || chosenTime(option, choice)) return false
    return `请选择${timeWord(option)}`
  },
  range(answer: LineCheckoutAnswer, choice: LineChoice) {
    const option = optionOf(answer, choice)
    return same(option?.pstype, 2) && isOn(option!.isoutjuli) && '超出配送距离'
  },
  form(answer: LineCheckoutAnswer, choice: LineChoice) {
    const option = optionOf(answer, choice)
    return checkForm(toList(option?.formdata), enteredForm(choice, option))
  },
}

export type Check = keyof typeof checks

/** The choices as nearly every line sends them; never an amount. */
export function bodyOf(answer: LineCheckoutAnswer, choice: LineChoice) {
  const option = optionOf(answer, choice)
  // What isn't shown is as it came.
  const isShown = !isDelivered(answer, choice) || mustHaveContact(answer)
  const { linkman = '', tel = '' } = isShown ? choice : answer
  return {
    storeid: (option && isPickup(option) && chosenStore(option, choice)?.id) || 0,
    couponrid: couponOf(answer, choice)?.id ?? 0,
    freightid: option?.id,
    freight_time: chosenTime(option, choice)?.value ?? '',
    addressid: isDelivered(answer, choice) ? toNumber(addressOf(answer)?.id) : 0,
    usescore: choice.usescore ? '1' : 0,
    linkman,
    tel,
    formdata: fittingValues(toList(option?.formdata), enteredForm(choice, option)),
  }
}
