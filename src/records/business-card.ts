import type { Loose } from '@/records/loose'

/** Somebody's card. The values of the operator's fields stand in it by their keys. */
export interface BusinessCard {
  id?: Loose
  /** Whose it is. */
  mid?: Loose
  realname?: string
  touxian1?: string
  touxian2?: string
  touxian3?: string
  headimg?: string
  bgpic?: string
  tel?: string
  address?: string
  latitude?: Loose
  longitude?: Loose
  sharetitle?: string
  [field: string]: unknown
}

/** Fields of a card by their keys, in the order in which they are shown. */
export type CardFields = Record<string, CardField>

interface CardField {
  name?: string
  icon?: string
  /** "1": seen only with the owner's consent. */
  isadd?: Loose
  isshow?: Loose
  required?: Loose
}
