import type { OpenPage } from '@/app'
import { openBuydialog } from '@/components/goods/buydialog/open-buydialog'
import type { ProductDetail } from '@/records/product'

/** Asks what comes each time: the specification and how many of it. */
export const chooseSpec = (
  page: OpenPage,
  { product, guigedata, guigelist }: Omit<ProductDetail, 'shopset'>,
) =>
  openBuydialog(page, {
    proid: product.id,
    line: 'cycle',
    btntype: 2,
    detail: { product, guigedata, guigelist },
  })
