import type { OpenPage } from '@/app'
import { openBuydialog } from '@/components/goods/buydialog/open-buydialog'
import type { ChosenSpec } from '@/components/goods/buydialog/use-spec-choice'
import type { ProductDetail } from '@/records/product'

/** Asks what comes each time: the spec and how many of it. */
export const chooseSpec = (
  page: OpenPage,
  { product, guigedata, guigelist }: Omit<ProductDetail, 'shopset'>,
  chosen?: ChosenSpec,
) =>
  openBuydialog(page, {
    proid: product.id,
    line: 'cycle',
    btntype: 2,
    chosen,
    detail: { product, guigedata, guigelist },
  })
