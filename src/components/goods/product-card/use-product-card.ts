/*
 * Gives product cards their shared actions: opening the product, buying it through the dialog, and
 * deciding on the cart button. Link and dialog both take the id from `idOf`, so they mean the same
 * product.
 */
import { isOn, same, thisPage } from '@/app'
import { openBuydialog } from '@/components/goods/buydialog/open-buydialog'
import { openContact } from '@/components/goods/contact-dialog/open-contact'
import type { CartAddRecord, ProductRecord } from '@/records/product'
import type { CardProps } from './card-props'
import { fitsCart, productLink } from './card-rules'

/** What the cards of shop products do, whatever their layout. */
export function useProductCard(
  props: Pick<CardProps, 'idfield' | 'showcart' | 'cartimg'>,
  added?: (record: CartAddRecord) => void,
) {
  const page = thisPage()
  // Read at each call, so a changed `idfield` counts at once. The cast only lends the type of `id`
  // to whatever field is named.
  const idOf = (row: ProductRecord) => row[(props.idfield ?? 'id') as 'id']

  return {
    idOf,
    toDetail: (row: ProductRecord) => page.goto(productLink(row, idOf(row))),

    /** Lets the customer choose, for the cart or at once as `btntype` says. */
    async buy(row: ProductRecord, btntype?: number) {
      const record = await openBuydialog(page, {
        proid: idOf(row),
        btntype,
        contact: () => openContact(page, row),
      })
      // Without a record from the dialog, `added` isn't called.
      if (record) added?.(record)
    },

    hasCartButton: (row: ProductRecord) => fitsCart(row) && (isOn(props.showcart) || same(props.showcart, 2)),
    cartPicture: () => (same(props.showcart, 2) ? props.cartimg : undefined),
  }
}
