import type { CartAddRecord, ProductRecord } from '@/records/product'
import type { Loose } from '@/records/loose'

/** What lists say about their cards; as the designer and the server do, with numbers or texts. */
export interface CardProps {
  data: ProductRecord[] | ''
  /** The field that holds the product's id. */
  idfield?: string
  showname?: Loose
  /** "0" no price, "1" with the market price, others the price alone. */
  showprice?: Loose
  showsales?: Loose
  showstock?: Loose
  /** 1 the cart button, 2 with the picture `cartimg`. */
  showcart?: Loose
  cartimg?: string
  /** A badge over every picture. */
  saleimg?: string
  probgcolor?: string
  /** The merchant's name, and its distance. */
  showbname?: Loose
  showbdistance?: Loose
  showcommission?: Loose
}

/** Those of products that are delivered again and again. */
export type CycleProps = Pick<
  CardProps,
  'data' | 'idfield' | 'saleimg' | 'showname' | 'showprice' | 'showsales'
> & { showstyle?: Loose }

/** What is shown unless they say otherwise; the names are also those of the settings that a page block hands on. */
export const cardDefaults = {
  idfield: 'id',
  showname: 1,
  showprice: '1',
  showsales: '1',
  showstock: '0',
  showcart: '1',
  cartimg: '',
  saleimg: '',
  probgcolor: '',
  showbname: '0',
  showbdistance: '0',
  showcommission: '0',
}

export interface CardEvents {
  /** The purchase dialog has put something into the cart. */
  addcart: [record: CartAddRecord]
}
