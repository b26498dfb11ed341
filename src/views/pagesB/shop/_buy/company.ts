import { cents, isOn, same, toList } from '@/app'
import type { DeliveryOption } from '@/records/checkout'
import type { ShopChoice } from './choices'

export function asksCompany(option: DeliveryOption): boolean {
  return same(option.pstype, 11)
}

/** The place of the chosen logistics company among those of the option, -1 for none. */
export function companyPlace({ id, type11pricedata }: DeliveryOption, { companies }: ShopChoice): number {
  return toList(type11pricedata).findIndex(({ name }) => name === companies?.[id])
}

/** What delivery costs for goods of this amount, in cents; a company has its own price. */
export function freightPrice(goods: number, option: DeliveryOption, choice: ShopChoice): number {
  const company = asksCompany(option) && toList(option.type11pricedata)[companyPlace(option, choice)]
  if (!company) return cents(option.freight_price)
  const isFree = isOn(option.freeset) && cents(option.free_price) <= goods
  return isFree ? 0 : cents(company.price)
}
