import { getCache, setCache } from '@/app/cache'
import { getLocationCache, setLocationCache, setLocationCacheData } from '@/app/member-place'
import { same, toNumber } from '@/app/values'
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

export const headcountOf = (tableId: Loose) => getLocationCache(headcountKey(tableId))

export const keepHeadcount = (tableId: Loose, renshu: Loose) =>
  setLocationCache(headcountKey(tableId), renshu, lifetime)

/** A link with a table begins anew there; one without goes on at the last table of the same merchant. */
export function beginVisit(opt: Record<string, string>): Visit {
  const { tableId = '', mdid = 0, renshu = '', isbook = 0, bookid = '', type = 'index', fzcode = '' } = opt
  const named = opt.select_bid || opt.bid
  if (named) setCache('select_bid', named)
  const bid = named || (getCache('select_bid') as Loose) || 0
  const rest = { mdid, renshu, isbook, bookid, type, fzcode }
  if (tableId) {
    setLocationCacheData(
      { ...getLocationCache(), tableid: tableId, tablebid: named, [headcountKey(tableId)]: renshu },
      lifetime,
    )
    return { ...rest, bid, tableId }
  }
  return { ...rest, bid, tableId: seatAt(bid).tableId }
}

/** Where a guest of this merchant sits, for who comes from elsewhere than the code of a table. */
export function seatAt(bid?: Loose) {
  const { tableid = '', tablebid = '', tableshared } = getLocationCache()
  // The operator's own restaurant is merchant 0.
  const isElsewhere = tablebid !== '' && bid !== undefined && !same(tablebid, bid)
  return isElsewhere ? { tableId: '' } : { tableId: tableid, pindan_status: tableshared }
}

/** What the menu of a table asks for. */
export const menuKeys = ({
  bid,
  tableId,
  mdid,
  isbook,
}: Pick<Visit, 'bid' | 'tableId' | 'mdid' | 'isbook'>) => ({
  bid,
  tableId,
  mdid,
  isbook,
})

/** The server has told whose table it is: a menu whose link names nobody goes on there. */
export function noteTable(tableId: Loose, bid: Loose, isShared: Loose = 0) {
  if (!same(getLocationCache('tableid'), tableId)) return
  setLocationCacheData({ ...getLocationCache(), tablebid: bid, tableshared: isShared }, lifetime)
  setCache('select_bid', bid)
}
