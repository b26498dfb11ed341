import type { Loose } from '@/records/loose'

/** What the operator publishes of a form that somebody has filled in: a shop, a place, an offer. */
export interface FormDataEntry {
  id: Loose
  logo?: string
  title?: string
  address?: string
  latitude?: Loose
  longitude?: Loose
  /** How far it is. */
  juli?: string
  tel?: string
  /** Where it leads, in place of its own page. */
  tourl?: string
}

/** The same on its own page. */
export interface FormDataDetail {
  /** Behind the head. */
  color?: string
  title?: string
  word?: string
  word2?: string
  logo?: string
  latitude?: Loose
  longitude?: Loose
  content?: FormDataItem[]
}

export interface FormDataItem {
  name?: string
  /** "address" and "tel" can be followed, whatever the kind of the field. */
  type?: string
  /** The kind of the field. */
  key?: string
  content?: string | string[]
}
