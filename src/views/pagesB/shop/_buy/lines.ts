import { cents, isOn, same, toList, toNumber } from '@/app'
import type { GlassRecord } from '@/records/order'
import type { ShopChoice } from './choices'
import type { BuyLine, BuyShop, Packaging } from '@/records/shop-checkout'

/** The price of one piece in cents. The member may have raised it. */
export function priceOf({ guige }: BuyLine, entered?: string): number {
  return isTooLow({ guige }, entered) ? cents(guige.sell_price) : cents(entered ?? guige.sell_price)
}

export function isTooLow({ guige }: Pick<BuyLine, 'guige'>, entered?: string): boolean {
  return entered !== undefined && (!entered || !(cents(entered) >= cents(guige.sell_price)))
}

export function packagingsOf({ product }: BuyLine): Packaging[] {
  return toNumber(product.weighttype) > 0 ? toList(product.weightlist) : []
}

export function chosenPackaging(line: BuyLine, chosen: number | string | undefined): Packaging | undefined {
  const packagings = packagingsOf(line)
  return packagings.find(({ id }) => same(id, chosen)) ?? packagings[toNumber(line.product.weightkey)]
}

/** The prescription that a pair of glasses is made to; the member may have taken it away. */
export function glassRecordOf(
  { product }: BuyLine,
  place: number,
  { glasses }: ShopChoice,
): GlassRecord | undefined {
  if (place in glasses) return glasses[place]
  return isOn(product.has_glassrecord) ? product.glassrecord || undefined : undefined
}

/** The lines as the server takes them: as they came, unless a prescription has been chosen. */
export function prodataOf({ prodata, prodatastr }: BuyShop, choice: ShopChoice): string {
  if (!Object.keys(choice.glasses).length) return prodatastr
  return prodata
    .map((line, place) => {
      const record = glassRecordOf(line, place, choice)
      return [line.product.id, line.guige.id, line.num, record?.id ?? 0].join()
    })
    .join('-')
}
