/*
 * Keeps the business cards in one list for all members, with the visitors noted on each card
 * itself. The endpoints change these entries in place, and cardOf leads from a member to the card
 * they own.
 */
import type { PageBlock } from '@/records/page-block'
import type { BusinessCard } from '@/records/business-card'
import type { Member } from '../members'
import { block } from '../pages/blocks'
import { ofAll } from '../records'

export interface Visitor {
  id: number
  nickname: string
  headimg: string
  createtime: number
  /** Asks for what the card hides, or may see it. */
  isapply?: 0 | 1
  /**
   * Set when the owner agrees; index reads it to decide about the e-mail.
   */
  maysee?: boolean
}

/**
 * mid is the owner's member id, not to be confused with the card's own id.
 */
interface Card extends BusinessCard {
  id: number
  mid: number
  pagecontent: PageBlock[]
  readers: Visitor[]
  keepers: Visitor[]
}

/** The grounds to choose from. */
export const bglist = ['hills', 'waves', 'petals'].map((name) => `/upload/card-${name}.svg`)

export const cards = ofAll<Card>([
  {
    mid: 9001,
    realname: '林知秋',
    touxian1: '高级茶艺师',
    touxian2: '溪口茶食铺 主理人',
    tel: '13700000303',
    headimg: '/upload/avatar-4.svg',
    bgpic: bglist[0],
    weixin: 'zhiqiu-tea',
    email: 'zhiqiu@example.com',
    address: '杭州市西湖区溪口茶村 18 号',
    latitude: 30.2214,
    longitude: 120.1123,
    pagecontent: [
      block('text', {
        showcontent: '做茶二十年，只讲听得懂的话。',
        fontsize: 14,
        lineheight: 22,
        padding_x: 12,
        padding_y: 10,
      }),
    ],
    readers: [],
    keepers: [],
  },
])
/**
 * Without a member, mid is compared with undefined and nothing matches, so a guest has no card.
 */
export const cardOf = (member: Member | undefined) => cards.rows.find(({ mid }) => mid === member?.id)
