/** One thing that the member keeps several of and has a default of. */
export interface BookRow {
  id: number | string
  name: string
  tel: string
  company?: string
  isdefault?: number | string | boolean
}

export interface VehicleRecord extends BookRow {
  number?: string
  color?: string
  type: number | string
}

export interface BankCard extends BookRow {
  bankname: string
  bankcarduser: string
  bankcardnum: string
  area?: string
  address?: string
}
