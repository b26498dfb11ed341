import { App, isOn, same, toNumber, type SocketMessage } from '@/app'
import type { Loose } from '@/records/loose'
import type { Family } from './family'
import { seatAt } from './menu/visit'

/** Where dishes are ordered to. The menu hands it over to the pages that it opens, so that none of them guesses. */
export interface DishPlace {
  bid: Loose
  /** A store of the merchant. */
  mdid?: Loose
  /** For guests who dine at a table. */
  tableId?: Loose
  /** 1: all at the table order into one cart, and hear of each other's dishes. */
  pindan_status?: Loose
  /** Who orders there: "admin" is a waiter. */
  frompage?: Loose
  renshu?: Loose
  /** Of the printed code. */
  fzcode?: Loose
  /** The guests have booked. */
  isbook?: Loose
  bookid?: Loose
}

/** As the menu has written it into a link. */
export function placeFrom(opt: Record<string, string>): DishPlace {
  const { bid = '0', mdid, tableId, pindan_status, frompage, renshu, fzcode, isbook, bookid } = opt
  return { bid, mdid, tableId, pindan_status, frompage, renshu, fzcode, isbook, bookid }
}

export const hasTable = ({ tableId }: DishPlace) => toNumber(tableId) > 0

/** Where dishes are ordered to from a page whose link may know no table, such as that of an order or a coupon. */
export function placeOrSeat({ atTable }: Family, opt: Record<string, string>, bid?: Loose): DishPlace {
  const place = { ...placeFrom(opt), bid: bid ?? 0 }
  return atTable && !hasTable(place) ? { ...place, ...seatAt(bid) } : place
}

/** Tells the others at a shared table of a new dish, or with "" that something has changed. */
export function tellTable(
  { bid, tableId, pindan_status }: DishPlace,
  type: 'restaurant_add_cart' | 'restaurant_shop_createorder',
  msg = '',
  token?: string,
  renshu?: number,
) {
  if (!isOn(pindan_status) || !toNumber(tableId)) return
  const { aid, mid } = App.globalData
  App.sendSocketMessage({ type, data: { aid, bid, tableid: tableId, msg, mid, renshu }, token })
}

/** Any table has one headcount, whoever fills its carts: who knows it says it, and 0 asks the others for it. */
export const tellHeadcount = (place: DishPlace, renshu: number) =>
  tellTable({ ...place, pindan_status: 1 }, 'restaurant_add_cart', '', undefined, renshu)

/** Whether somebody else at this table has said it. */
export function isFromTable({ data }: SocketMessage, tableId: unknown): boolean {
  return same(data?.tableid, tableId) && !same(data?.mid, App.globalData.mid)
}
