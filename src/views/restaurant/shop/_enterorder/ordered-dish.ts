/*
 * Moves the flat fields of an ordered dish into the nested shape of a chosen one; product_type
 * stays undefined where the product is absent.
 */
import type { ChosenDish, OrderedDish } from '@/records/dish'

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
