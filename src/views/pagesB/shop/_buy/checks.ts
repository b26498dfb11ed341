import { inPart, isOn, toList, type Fault } from '@/app'
import { isMail } from '@/app/checks'
import { addressOf, missingContact, wrongPhone } from '@/components/checkout/contact'
import { chosenTime, enteredForm, noWay, refusalOf, timeWord } from '@/components/checkout/delivery'
import { checkForm } from '@/components/forms/form-fields/form-rules'
import type { DeliveryOption } from '@/records/checkout'
import type { Evaluation, OrderChoice, ShopChoice } from './choices'
import { asksCompany, companyPlace } from './company'
import type { OrderPrices } from './prices'
import type { BuyShop, Checkout } from '@/records/shop-checkout'

/** The order as it stands when the member sends it. */
export interface Draft {
  checkout: Checkout
  choice: OrderChoice
  prices: OrderPrices
}

/** The contact is asked for beside the address, not only in its place. */
export function mustHaveContact({ contact_require, is_pingce }: Checkout): boolean {
  return isOn(contact_require) || isOn(is_pingce)
}

/** The first thing that keeps the order from being sent. */
export function faultOf({ checkout, choice, prices }: Draft): Fault {
  const { ishand, hwset, contact_require, is_pingce, allbuydata } = checkout
  const { buyer, shops } = choice
  // Only what the member can see can be wrong.
  const showsContact = !prices.needsAddress || mustHaveContact(checkout)
  return (
    (isOn(ishand) && hwset && !buyer.isagree && '请先阅读并同意协议') ||
    (prices.needsAddress && !addressOf(checkout) && '请选择收货地址') ||
    (isOn(contact_require) && missingContact(buyer)) ||
    (isOn(is_pingce) && evaluationFault(buyer.evaluation)) ||
    (showsContact && wrongPhone(buyer)) ||
    Object.entries(allbuydata)
      .map(([key, shop]) => inPart(key, shopFault(shop, shops[key], prices.shops[key].option)))
      .find(Boolean)
  )
}

function evaluationFault({ pcemail, age, gender, school, major, education, enrol }: Evaluation): Fault {
  return (
    (!pcemail && '请填写邮箱') ||
    (!isMail(pcemail) && '邮箱有误，请重填') ||
    (!age && '请选择生日') ||
    (!gender && '请选择性别') ||
    (!school && '请填写学校') ||
    (!major && '请填写专业') ||
    (!education && '请填写学历') ||
    (!enrol && '请填写入学年份')
  )
}

function shopFault({ freight_time }: BuyShop, choice: ShopChoice, option?: DeliveryOption) {
  if (!option) return noWay
  // One that is proposed was never tapped.
  const refusal = refusalOf(option)
  if (refusal) return refusal
  if (isOn(option.pstimeset) && !chosenTime(option, choice, freight_time)) return `请选择${timeWord(option)}`
  if (asksCompany(option) && companyPlace(option, choice) < 0) return '请选择物流'
  return checkForm(toList(option.formdata), enteredForm(choice, option), '必选')
}
