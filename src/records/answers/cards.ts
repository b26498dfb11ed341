/*
 * Types the replies of four ApiMingpian endpoints, keyed by path: a card to edit, a card to show,
 * and two lists. BusinessCard and CardFields recur in them, so a change to either reaches several
 * replies. Lists and page blocks can arrive as a string, so narrow them before walking them.
 */
import type { Flag, Loose } from '@/records/loose'
import type { BusinessCard, CardFields } from '@/records/business-card'
import type { PageBlock } from '@/records/page-block'

export interface CardsAnswers {
  'ApiMingpian/edit': {
    /**
     * Optional here, though index always has it, so the editor must cope with no card.
     */
    info?: BusinessCard
    field_list?: CardFields
    /** Grounds that the operator offers. */
    bglist?: string[]
    addfields?: Record<string, unknown>
    pagecontent?: PageBlock[] | ''
  }
  'ApiMingpian/favorite': {
    data: CardCaseEntry[] | ''
    field_list2?: CardFields
  }
  'ApiMingpian/index': {
    info: BusinessCard
    /** The member who looks. */
    mid?: Loose
    islogin?: Flag
    viewmymp?: Flag
    open_haibao?: Flag
    field_list?: CardFields
    field_list2?: CardFields
    addfields?: Record<string, unknown>
    moreaddfields?: Flag
    applyseenum?: Loose
    businessurl?: string
    /** The page has the operator's colour. */
    bgbtncolor?: Flag
    pagecontent?: PageBlock[] | string
  }
  'ApiMingpian/list': { datalist: BusinessCard[] | '' } & { field_list2?: CardFields }
}

export interface CardCaseEntry {
  /**
   * Belongs to the entry, not to the card, whose id is mpid.
   */
  id: Loose
  /** The card. */
  mpid: Loose
  createtime: Loose
  info?: BusinessCard
}
