import type { ProductAnswer } from '@/records/product-page'

/** Specifications are chosen on the page itself, which has its own buttons for cart and checkout. */
export function isInline({ custom, shopset }: ProductAnswer): boolean {
  return Number(custom?.product_guige_showtype) === 1 && Number(shopset?.show_guigetype) === 2
}
