import { App, isSet, same, toNumber } from '@/app'
import type { Loose } from '@/records/loose'

/** What the guest has come with: the options of the menu's link, and what the phone remembers of the last ones. */
interface Visit {
  bid: Loose
  tableId: Loose
  /** A store of the merchant. */
  mdid: Loose
  /** How many sit at the table; "" until it's known. */
  renshu: Loose
  /** The order belongs to a booking of the table. */
  isbook: Loose
  bookid: Loose
  /** "admin": a waiter orders for the table. */
  type: string
  /** Of the printed code; the checkout is told. */
  fzcode: string
}

/** A table is remembered for so many minutes. */
const lifetime = 3600

const headcountKey = (tableId: Loose) => `${toNumber(tableId)}_renshu` as const

export const headcountOf = (tableId: Loose) => App.getLocationCache(headcountKey(tableId))

export const keepHeadcount = (tableId: Loose, renshu: Loose) =>
  App.setLocationCache(headcountKey(tableId), renshu, lifetime)

/** A link with a table begins anew there; one without goes on at the last table of the same merchant. */
export function beginVisit(opt: Record<string, string>): Visit {
  const { tableId = '', mdid = 0, renshu = '', isbook = 0, bookid = '', type = 'index', fzcode = '' } = opt
  const named = opt.select_bid || opt.bid
  if (named) App.setCache('select_bid', named)
  const bid = named || (App.getCache('select_bid') as Loose) || 0
  const rest = { mdid, renshu, isbook, bookid, type, fzcode }
  if (tableId) {
    App.setLocationCacheData(
      { ...App.getLocationCache(), tableid: tableId, tablebid: named, [headcountKey(tableId)]: renshu },
      lifetime,
    )
    return { ...rest, bid, tableId }
  }
  const { tableid = '', tablebid } = App.getLocationCache()
  return { ...rest, bid, tableId: isSet(tablebid) && !same(tablebid, bid) ? '' : tableid }
}

/** The server has told whose table it is: a menu whose link names nobody goes on there. */
export function noteMerchant(tableId: Loose, bid: Loose) {
  if (!same(App.getLocationCache('tableid'), tableId)) return
  App.setLocationCache('tablebid', bid, lifetime)
  App.setCache('select_bid', bid)
}
