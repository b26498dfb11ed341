import { toList } from '@/app/values'

interface ShopPart {
  business?: unknown
  prodata?: { product?: unknown; guige?: unknown }[] | ''
}

/** Nobody orders what can't be shown: every shop of a checkout has its goods, and every line its product. */
export function isWhole(shops: Record<string, ShopPart>, bySpec = true): boolean {
  const hasGoods = (shop?: ShopPart) => {
    const lines = toList(shop?.prodata)
    return (
      shop?.business && lines.length && lines.every(({ product, guige }) => product && (guige || !bySpec))
    )
  }
  const orders = Object.values(shops ?? {})
  return !!orders.length && orders.every(hasGoods)
}
