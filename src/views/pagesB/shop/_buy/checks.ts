import { isPhone } from '@/app/checks'
import { emptyOne, inPart, type Fault } from '@/app/faults'
import { isOn, toList } from '@/app/values'
import { addressOf } from '@/components/checkout/contact'
import { chosenTime, enteredForm, refusalOf, timeWord } from '@/components/checkout/delivery'
import { checkForm } from '@/components/forms/form-fields/form-rules'
import type { DeliveryOption } from '@/records/checkout'
import type { Evaluation, OrderChoice, ShopChoice } from './choices'
import { asksCompany, companyPlace } from './company'
import { isMail } from './invoice'
import type { OrderPrices } from './prices'
import type { BuyShop, Checkout } from './record'

/** The order as it stands when the member sends it. */
export interface Draft {
  checkout: Checkout
  choice: OrderChoice
  prices: OrderPrices
}

/** What is told, and when: a text is the field that it is about. The first that fails is told alone. */
type Check<Of> = [message: string, fails: (of: Of) => boolean | string]

const blank = (text: string) => !text.trim()

const orderChecks: Check<Draft>[] = [
  [
    '请先阅读并同意协议',
    ({ checkout, choice }) => isOn(checkout.ishand) && !!checkout.hwset && !choice.buyer.isagree,
  ],
  ['请选择收货地址', ({ checkout, prices }) => prices.needsAddress && !addressOf(checkout)],
  [
    '请填写联系人信息',
    ({ checkout, choice: { buyer } }) =>
      isOn(checkout.contact_require) && (emptyOne({ 联系人: buyer.linkman, 联系电话: buyer.tel }) ?? false),
  ],
]

const evaluationChecks: Check<Evaluation>[] = [
  ['请填写邮箱', ({ pcemail }) => blank(pcemail)],
  ['邮箱有误，请重填', ({ pcemail }) => !isMail(pcemail)],
  ['请选择生日', ({ age }) => !age],
  ['请选择性别', ({ gender }) => !gender],
  ['请填写学校', ({ school }) => blank(school)],
  ['请填写专业', ({ major }) => !major],
  ['请填写学历', ({ education }) => !education],
  ['请填写入学年份', ({ enrol }) => !enrol],
]

/** The contact is asked for beside the address, not only in its place. */
export function mustHaveContact({ contact_require, is_pingce }: Checkout): boolean {
  return isOn(contact_require) || isOn(is_pingce)
}

/** Only what the member can see can be wrong. */
const phoneChecks: Check<Draft>[] = [
  [
    '请填写正确的手机号',
    ({ checkout, prices, choice: { buyer } }) =>
      (!prices.needsAddress || mustHaveContact(checkout)) &&
      !blank(buyer.tel) &&
      !isPhone(buyer.tel) &&
      '联系电话',
  ],
]

/** The first thing that keeps the order from being sent. */
export function faultOf(draft: Draft): Fault {
  const { checkout, choice, prices } = draft
  return (
    first(orderChecks, draft) ??
    (isOn(checkout.is_pingce) ? first(evaluationChecks, choice.buyer.evaluation) : undefined) ??
    first(phoneChecks, draft) ??
    Object.entries(checkout.allbuydata)
      .map(([key, shop]) => inPart(key, shopFault(shop, choice.shops[key], prices.shops[key].option)))
      .find(Boolean)
  )
}

function first<Of>(checks: Check<Of>[], of: Of): Fault {
  for (const [message, fails] of checks) {
    const field = fails(of)
    if (field) return typeof field === 'string' ? [message, field] : message
  }
  return undefined
}

function shopFault({ freight_time }: BuyShop, choice: ShopChoice, option?: DeliveryOption) {
  if (!option) return undefined
  // One that is proposed was never tapped.
  const refusal = refusalOf(option)
  if (refusal) return refusal
  if (isOn(option.pstimeset) && !chosenTime(option, choice, freight_time)) return `请选择${timeWord(option)}`
  if (asksCompany(option) && companyPlace(option, choice) < 0) return '请选择物流'
  return checkForm(toList(option.formdata), enteredForm(choice, option), '必选')
}
