import { addressText, same, toNumber } from '@/app'
import type { AddressRecord } from '@/records/address'
import type { BookRow, VehicleRecord, BankCard } from '@/records/book'

/** What differs between the books. */
export interface Book {
  /** Each row is one of these, such as "地址". */
  what: string
  /** Its `setdefault` and `del` take the id of a row under `key`, or `delKey`. */
  module: string
  key: string
  delKey?: string
  /** Asked for the whole list. */
  list: string
  /** The form that adds and edits, and what it is told of a row to edit. */
  form: string
  editQuery?: (row: BookRow) => string
  secondLine: (row: BookRow) => string
  /** Rows whose fields are called otherwise. */
  read?: (row: BookRow) => BookRow
  /** What a row is the default for, where the book shows several kinds. */
  useOf?: (row: BookRow) => string
  /** Why some rows are missing where only those of `type` 1 are offered. */
  missing?: string
  /** Too short a list for a search. */
  isShort?: boolean
}

/** It was chosen on the map. */
const isPlaced = (row: BookRow) => toNumber((row as AddressRecord).latitude) > 0

function addresses(module: string, form: string): Book {
  return {
    what: '地址',
    module,
    key: 'addressid',
    list: `${module}/address`,
    form,
    editQuery: (row) => `&type=${isPlaced(row) ? 1 : 0}`,
    useOf: (row) => (isPlaced(row) ? '同城配送' : '快递'),
    secondLine: (row) => addressText(row as AddressRecord),
    missing:
      '这里只有在地图上选过位置的地址，骑手和师傅才能找到您。没看到的地址，请重新添加并在地图上选择位置。',
  }
}

const vehicleTypes: Record<string, string> = { 1: 'SUV', 2: 'MPV' }

export const books = {
  addresses: addresses('ApiAddress', '/pagesB/address/addressadd'),
  parcelAddresses: addresses('ApiExpress', '/pagesB/express/addressadd'),
  vehicles: {
    what: '车辆',
    module: 'ApiYuyuecar',
    key: 'carid',
    list: 'ApiYuyuecar/car',
    form: '/pagesA/yuyuecar/caradd',
    secondLine(row) {
      const { number, color, type } = row as VehicleRecord
      return [number, color, vehicleTypes[String(type)] ?? '轿车'].filter(Boolean).join('.')
    },
  },
  bankCards: {
    what: '银行卡',
    module: 'ApiBank',
    key: 'bankid',
    delKey: 'addressid',
    list: 'ApiBank/banklist',
    form: '/pagesA/banklist/bankadd',
    read(row) {
      const { bankname, bankcarduser, bankcardnum } = row as BankCard
      const inFours = String(bankcardnum ?? '').replace(/\d{4}(?=\d)/g, '$& ')
      return { ...row, name: bankname, tel: bankcarduser, company: inFours }
    },
    secondLine: (row) => addressText(row as BankCard),
    isShort: true,
  },
} satisfies Record<string, Book>

export function isDefault({ isdefault }: BookRow): boolean {
  return isdefault === true || same(isdefault, 1)
}
