import { filled, toList } from '@/app'
import type { Loose } from '@/records/loose'

interface ShopPart {
  business?: object | ''
  prodata?: { product?: object | ''; guige?: object | '' }[] | ''
  product_price?: Loose
  sell_price?: Loose
}

/**
 * Nobody orders what can't be shown: every shop of a checkout has its name, its goods and what they come to, and every
 * line its product and specification.
 */
export function hasAllGoods(
  shops: Record<string, ShopPart>,
  {
    named = true,
    bySpec = true,
    price = 'product_price',
  }: { named?: boolean; bySpec?: boolean; price?: 'product_price' | 'sell_price' } = {},
): boolean {
  const hasGoods = (shop?: ShopPart) => {
    const lines = toList(shop?.prodata)
    return (
      (shop?.business || !named) &&
      filled`${shop?.[price]}` &&
      lines.length &&
      lines.every(({ product, guige }) => product && (guige || !bySpec))
    )
  }
  const orders = Object.values(shops ?? {})
  return !!orders.length && orders.every(hasGoods)
}
