import { cents, filled, inYuan, isOn, same, toList, toNumber } from '@/app'
import { nearestFirst } from '@/components/places/nearest-first'
import type { DeliveryOption, DeliveryStore, TimeSlot } from '@/records/checkout'
import type { FormValues } from '@/records/form'
import type { Loose } from '@/records/loose'

/** How the member wants to get one shop's goods. What is missing is as the server proposes. */
export interface DeliveryChoice {
  /** The id of the option. */
  option?: Loose
  /** The ids of the stores that were tapped, each by the id of its option. */
  stores?: Record<string, Loose>
  time?: TimeSlot
  /** The entries of the options' own forms, each by the id of its option. */
  forms?: Record<string, FormValues>
}

/** The option that the member has chosen, else the one at `preset`. */
export function chosenOption(
  options: DeliveryOption[],
  choice: DeliveryChoice,
  preset: unknown = 0,
): DeliveryOption | undefined {
  return options.find(({ id }) => same(id, choice.option)) ?? options[toNumber(preset)] ?? options[0]
}

/** The store that the member has tapped, else the option's own proposal. */
export function chosenStore(
  { id, storedata, storekey }: DeliveryOption,
  { stores: tapped }: Pick<DeliveryChoice, 'stores'>,
): DeliveryStore | undefined {
  const stores = toList(storedata)
  return stores.find((store) => same(store.id, tapped?.[id])) ?? stores[toNumber(storekey)]
}

/** The member's time stays when another option is chosen, but counts only where that has it; else a proposed one. */
export function chosenTime(
  option: DeliveryOption | undefined,
  { time }: DeliveryChoice,
  proposed?: string,
): TimeSlot | undefined {
  const offered = isOn(option?.pstimeset) ? toList(option!.pstimeArr) : []
  const find = (wanted?: string) => offered.find(({ value }) => same(value, wanted))
  return find(time?.value) ?? find(proposed)
}

/** What the member has entered in the option's own form. */
export function enteredForm({ forms }: DeliveryChoice, option?: DeliveryOption): FormValues {
  return forms?.[option?.id ?? ''] ?? {}
}

export function isPickup({ pstype }: DeliveryOption): boolean {
  return same(pstype, 1)
}

/** A store hands the goods over or brings them. */
export function isOfStore({ pstype }: DeliveryOption): boolean {
  return same(pstype, 1) || same(pstype, 5)
}

/** In the city some ways of the shop have a store too. */
export function asksStore(option: DeliveryOption): boolean {
  return isOfStore(option) || (same(option.pstype, 2) && !!option.storedata)
}

/** "取货时间" or "配送时间". */
export function timeWord(option: DeliveryOption): string {
  return `${isPickup(option) ? '取货' : '配送'}时间`
}

/** Pickup and what is not shipped need none. */
export function needsAddress({ pstype }: DeliveryOption): boolean {
  return ![1, 3, 4].some((type) => same(pstype, type))
}

/** What the member should know before choosing it, for goods of this amount. */
export function noticesOf(option: DeliveryOption, amount: unknown): string[] {
  const { minpriceset, minprice, isoutjuli, desc } = option
  const missing = isOn(minpriceset) ? cents(minprice) - cents(amount) : 0
  return [
    missing > 0 ? `满${minprice}元起送，还差${inYuan(missing)}元` : '',
    isOn(isoutjuli) ? '超出配送范围' : '',
    desc ?? '',
  ].filter(Boolean)
}

/** From how much on it costs nothing, as its price says: "（满99元包邮）". Pieces count only in some shops. */
export function freeFrom(option: DeliveryOption, countsPieces?: unknown): string {
  if (isPickup(option)) return ''
  const { freeset, free_price, fullpieceset, full_piece } = option
  const ways = [
    isOn(freeset) && filled`（满${free_price}元包邮）`,
    isOn(countsPieces) && isOn(fullpieceset) && filled`（满${full_piece}件包邮）`,
  ]
  return ways.filter(Boolean).join('或')
}

export const noWay = '暂无可用的配送方式'

/** Why an option can't be chosen. */
export function refusalOf({ pstype, storedata }: DeliveryOption): string | undefined {
  if (toList(storedata).length) return undefined
  if (same(pstype, 1)) return '无可自提门店'
  return same(pstype, 5) ? '无可配送门店' : undefined
}

/**
 * The stores nearest to the member first, those without a place at the end. The nearest is proposed, unless the
 * server's proposal stays.
 */
export function nearestStores(
  option: DeliveryOption,
  from: { latitude: Loose; longitude: Loose },
  proposalStays = false,
): DeliveryOption {
  const stores = toList(option.storedata)
  if (!stores.length || !isOfStore(option)) return option
  const rows = nearestFirst(stores, from)
  const storedata = rows.map(({ place, km }) => ({ ...place, juli: km && `${km}千米` }))
  const proposed = chosenStore(option, {})
  const storekey = proposalStays ? rows.findIndex(({ place }) => place === proposed) : 0
  return { ...option, storedata, storekey }
}

/** So for each merchant of an order. */
export function nearestOfAll<Part extends { freightList?: DeliveryOption[] | '' }>(
  parts: Record<string, Part>,
  place: { latitude: Loose; longitude: Loose },
  proposalStays: (option: DeliveryOption) => boolean = () => false,
): Record<string, Part> {
  const sorted = (option: DeliveryOption) => nearestStores(option, place, proposalStays(option))
  const entries = Object.entries(parts).map(([key, part]) => {
    return [key, { ...part, freightList: toList(part.freightList).map(sorted) }]
  })
  return Object.fromEntries(entries) as Record<string, Part>
}
