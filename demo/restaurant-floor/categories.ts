/*
 * Keeps the categories of tables for all restaurants and picks those that the asking staff may
 * see.
 */
import type { Ask } from '../ask'
import { ofAll } from '../records'
import { isTheirs, staffOf } from '../staff/staff'

/** Tables of a kind. */
interface TableCategory {
  id: number
  bid: number
  name: string
  /** 0: guests don't see it. */
  status: number
  /**
   * Both fees are text with two decimals, not numbers.
   */
  booking_fee: string
  limit_fee: string
  seat: number
}

const common = { status: 1, booking_fee: '0.00', limit_fee: '0.00' }

/**
 * Ids follow the order here, 1 to 4, so new samples belong at the end.
 */
export const tableCategories = ofAll<TableCategory>([
  { ...common, bid: 4, name: '大厅', seat: 4 },
  { ...common, bid: 4, name: '包间', seat: 12, booking_fee: '50.00', limit_fee: '300.00' },
  { ...common, bid: 5, name: '店堂', seat: 4 },
  { ...common, bid: 4, name: '露台（夏季开放）', seat: 4, status: 0 },
])

export function categoriesOf(ask: Ask) {
  const own = staffOf(ask, 'restaurant')
  // `filter` makes a new array, so sorting by id leaves the order of the shared rows alone.
  return tableCategories.rows.filter((category) => isTheirs(own, category)).sort((a, b) => a.id - b.id)
}
