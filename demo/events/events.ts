/*
 * Holds the events in one list shared by all members. Dates are kept as offsets in days, so the
 * examples stay upcoming or past whenever the demo runs. Sample orders elsewhere pick an event by
 * its place, so new rows belong at the end.
 */
import { ofAll } from '../records'

interface Event {
  id: number
  bid: number
  name: string
  pic: string
  address: string
  /** Days from now. */
  day: number
  sell_price: number
  score_price: number
  /**
   * Not fixed: each new sign-up adds its number of tickets.
   */
  apply_num: number
  /**
   * Sign-up is open only with `isstart` 1 and `isend` 0; the other combinations are refused.
   */
  isstart: 0 | 1
  isend: 0 | 1
}

/**
 * The rows are written without `id`, which `ofAll` accepts although Event has one.
 */
export const events = ofAll<Event>([
  {
    bid: 0,
    name: '明前茶采摘一日游：清晨上山采茶，中午跟师傅学炒茶，带走自己做的一两新茶',
    pic: '/upload/banner-tea.svg',
    address: '杭州市西湖区龙坞茶园',
    day: 6,
    sell_price: 168,
    score_price: 0,
    apply_num: 23,
    isstart: 1,
    isend: 0,
  },
  {
    bid: 0,
    name: '会员茶会',
    pic: '/upload/banner-home.svg',
    address: '湖滨门店二楼',
    day: 12,
    sell_price: 20,
    score_price: 100,
    apply_num: 8,
    isstart: 1,
    isend: 0,
  },
  {
    bid: 0,
    name: '露营入门课',
    pic: '/upload/banner-camp.svg',
    address: '青山湖营地',
    day: 30,
    sell_price: 99,
    score_price: 0,
    apply_num: 0,
    isstart: 0,
    isend: 0,
  },
  {
    bid: 0,
    name: '跨年茶会',
    pic: '/upload/banner-desk.svg',
    address: '湖滨门店二楼',
    day: -2,
    sell_price: 0,
    score_price: 200,
    apply_num: 40,
    isstart: 1,
    isend: 1,
  },
])
