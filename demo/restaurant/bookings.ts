/*
 * Keeps the table bookings of members and decides when a table can be had. `tableFor` judges a
 * table for a time and a party, and `book` asks it again before adding anything, so list and
 * booking follow the same rules. Bookings are stored by member, yet a table counts as taken if
 * anybody has it at that time. With a deposit a booking starts at status 0, and its payment moves
 * it to 1.
 */
import type { BookableTable, TableBooking } from '@/records/table-booking'
import { refuse, type Fields } from '../ask'
import type { Member } from '../members'
import { sellerOf } from '../merchants/merchants'
import { askToPay } from '../payment/pay-orders'
import { ofMember } from '../records'
import { inDays, timeText } from '../texts'
import { tables, type Table } from './tables'

/**
 * `tableId` is what ties a booking to its table when `isTaken` looks for clashes.
 */
type Booking = TableBooking & { id: number; tableId: number }

export const bookings = ofMember<Booking>(({ nickname, tel }) => [
  {
    bid: 4,
    binfo: binfoOf(4),
    tableId: 1,
    tableName: 'A01',
    time: '2026-05-01 18:30',
    renshu: 4,
    linkman: nickname,
    tel,
    status: 3,
    statusLabel: '已完成',
  },
])

function binfoOf(bid: number) {
  const { name, logo = '' } = sellerOf(bid)
  return { name, logo }
}

/** The times at which one can come in the next days. */
export function timesToCome() {
  // The place of each word in the list is also the number of days ahead: 0, 1, 2.
  const days = ['今天', '明天', '后天'].map((word, ahead) => {
    const [day] = timeText(inDays(ahead)).split(' ')
    return { word, day }
  })
  // Three days with six hours each make 18 times at most. Past ones are dropped by comparing text,
  // which works because the largest unit stands first: at 12:00 today's 11:30 goes and 12:30
  // stays.
  return days
    .flatMap(({ word, day }) =>
      ['11:30', '12:30', '17:30', '18:30', '19:30', '23:59'].map((hour) => ({
        title: `${word} ${hour}`,
        value: `${day} ${hour}`,
      })),
    )
    .filter(({ value }) => value > timeText())
}

/** Parties in the larger rooms pay something in advance. */
const feeOf = ({ seat }: Table) => (seat > 10 ? 50 : 0)

/** Regulars have their table on some evenings. */
const isTaken = (table: Table, time: string) =>
  (table.id === 1 && time.endsWith('18:30')) ||
  bookings.all.some(({ rows }) => rows.some((row) => row.tableId === table.id && row.time === time))

export function tableFor(table: Table, time: string, renshu: number): BookableTable {
  const { id, name, seat, status } = table
  // The first fault found is the one shown: out of use, then taken, then too small. Without a
  // fault the label tells the deposit, which depends on the seats and not on the party: a table
  // for 12 costs ￥50 even for 4 guests.
  const fault =
    (status < 0 && '暂停使用') || (isTaken(table, time) && '已被预定') || (seat < renshu && '座位不足')
  const fee = feeOf(table)
  return { id, name, seat, can_book: fault ? 0 : 1, statusLabel: fault || (fee ? `定金 ￥${fee}` : '可预定') }
}

/** Books for a member. The deposit is paid by whoever asks, who then sees the booking on this `page`. */
export function book(
  member: Member,
  bid: number,
  info: Fields,
  payer = member,
  page = '/restaurant/booking/detail',
): Booking {
  const { time, renshu, linkman, tel, message } = info
  const table = tables.rows.find((table) => table.bid === bid && table.id === Number(info.tableId))
  if (!table) refuse('餐桌不存在')
  // Somebody may have booked since the list was shown. A booking that still waits for its deposit
  // holds the table too, as `isTaken` doesn't look at the status.
  const { can_book, statusLabel } = tableFor(table, time, renshu)
  if (!can_book) refuse(`${table.name} ${statusLabel}，请重新选择`)

  const fee = feeOf(table)
  // Added before the pay order is made, because the page to return to needs the id of the booking.
  const booking = bookings.of(member).add({
    bid,
    binfo: binfoOf(bid),
    tableId: table.id,
    tableName: table.name,
    time,
    renshu,
    linkman,
    tel,
    message,
    totalprice: fee.toFixed(2),
    status: fee ? 0 : 1,
    statusLabel: fee ? '待付款' : '预定成功',
  })
  if (!fee) return booking
  // Runs with the payment and changes the stored booking itself, so the member's list shows it as
  // booked from then on.
  const then = ({ paytime }: Fields) =>
    Object.assign(booking, { status: 1, statusLabel: '预定成功', paytime })
  const tourl = `${page}?id=${booking.id}`
  return Object.assign(booking, {
    payorderid: askToPay(payer, { title: `预定${table.name}`, money: fee, tourl, then }),
  })
}
