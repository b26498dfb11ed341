import { addressText, same, toNumber } from '@/app'
import type { AddressRecord } from '@/records/address'

/** One thing that the member keeps several of and has a default of. */
export interface BookRow {
  id: number | string
  name: string
  tel: string
  company?: string
  isdefault?: number | string | boolean
}

/** What differs between the books. */
export interface Book {
  /** Asked for the whole list. */
  list: string
  /** Makes a row the default, sent under this key. */
  setdefault: string
  key: string
  del: string
  delKey: string
  /** The form that adds and edits, and what it is told of a row to edit. */
  form: string
  editQuery: (row: BookRow) => string
  secondLine: (row: BookRow) => string
  /** Rows whose fields are called otherwise. */
  read?: (row: BookRow) => BookRow
  /** What a row is the default for, where the book shows several kinds. */
  useOf?: (row: BookRow) => string
  /** Too short a list for a search. */
  isShort?: boolean
  words: { isDefault: string; makeDefault: string; remove: string; add: string }
}

const addressWords = {
  isDefault: '默认地址',
  makeDefault: '设为默认',
  remove: '确定要删除此地址吗?',
  add: '添加地址',
}

/** It was chosen on the map. */
const isPlaced = (row: BookRow) => toNumber((row as AddressRecord).latitude) > 0

function addresses(module: string, form: string): Book {
  return {
    list: `${module}/address`,
    setdefault: `${module}/setdefault`,
    key: 'addressid',
    del: `${module}/del`,
    delKey: 'addressid',
    form,
    editQuery: (row) => `&type=${isPlaced(row) ? 1 : 0}`,
    useOf: (row) => (isPlaced(row) ? '同城配送' : '快递'),
    secondLine: (row) => addressText(row as AddressRecord),
    words: addressWords,
  }
}

export interface VehicleRecord extends BookRow {
  number?: string
  color?: string
  type: number | string
}

interface BankCard extends BookRow {
  bankname: string
  bankcarduser: string
  bankcardnum: string
  area?: string
  address?: string
}

const vehicleTypes: Record<string, string> = { 1: 'SUV', 2: 'MPV' }

export const books = {
  addresses: addresses('ApiAddress', '/pagesB/address/addressadd'),
  parcelAddresses: addresses('ApiExpress', '/pagesB/express/addressadd'),
  vehicles: {
    list: 'ApiYuyuecar/car',
    setdefault: 'ApiYuyuecar/setdefault',
    key: 'carid',
    del: 'ApiYuyuecar/del',
    delKey: 'carid',
    form: '/pagesA/yuyuecar/caradd',
    editQuery: () => '',
    secondLine(row) {
      const { number, color, type } = row as VehicleRecord
      return [number, color, vehicleTypes[String(type)] ?? '轿车'].filter(Boolean).join('.')
    },
    words: {
      isDefault: '默认车辆',
      makeDefault: '设为默认',
      remove: '确定要删除此车辆吗?',
      add: '添加车辆',
    },
  },
  bankCards: {
    list: 'ApiBank/banklist',
    setdefault: 'ApiBank/setdefault',
    key: 'bankid',
    del: 'ApiBank/del',
    delKey: 'addressid',
    form: '/pagesA/banklist/bankadd',
    editQuery: () => '',
    read(row) {
      const { bankname, bankcarduser, bankcardnum } = row as BankCard
      const inFours = String(bankcardnum ?? '').replace(/\d{4}(?=\d)/g, '$& ')
      return { ...row, name: bankname, tel: bankcarduser, company: inFours }
    },
    secondLine: (row) => addressText(row as BankCard),
    isShort: true,
    words: {
      isDefault: '默认银行卡',
      makeDefault: '设为默认',
      remove: '确定要删除此银行卡吗?',
      add: '添加银行卡',
    },
  },
} satisfies Record<string, Book>

export function isDefault({ isdefault }: BookRow): boolean {
  return isdefault === true || same(isdefault, 1)
}
