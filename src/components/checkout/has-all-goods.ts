import { toList } from '@/app'

interface ShopPart {
  business?: object | ''
  prodata?: { product?: object | ''; guige?: object | '' }[] | ''
}

/**
 * Nobody orders what can't be shown: every shop of a checkout has its name and its goods, and every line its product
 * and specification.
 */
export function hasAllGoods(shops: Record<string, ShopPart>, { named = true, bySpec = true } = {}): boolean {
  const hasGoods = (shop?: ShopPart) => {
    const lines = toList(shop?.prodata)
    return (
      (shop?.business || !named) &&
      lines.length &&
      lines.every(({ product, guige }) => product && (guige || !bySpec))
    )
  }
  const orders = Object.values(shops ?? {})
  return !!orders.length && orders.every(hasGoods)
}
