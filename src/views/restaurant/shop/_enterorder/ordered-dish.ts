import type { ChosenDish, DishRecord } from '@/records/dish'
import type { Loose } from '@/records/loose'

/** A dish that a table has ordered already. */
export interface OrderedDish {
  proid: Loose
  pic: string
  name: string
  ggname?: string
  sell_price: Loose
  /** Titles and price of its add-ons. */
  njltitle?: string
  njlprice?: Loose
  num: Loose
  product?: Pick<DishRecord, 'product_type'>
}

/** It is drawn as those that wait. */
export function asChosen(dish: OrderedDish): ChosenDish {
  const { proid: id, name, pic, ggname, sell_price, njltitle, njlprice, num, product } = dish
  return {
    product: { id, name, pic, product_type: product?.product_type },
    guige: { name: ggname, sell_price },
    jldata: { njltitle, jlprice: njlprice },
    num,
  }
}
