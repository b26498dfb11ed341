/** A parcel that the member sent. */
export interface ParcelRecord {
  id: number | string
  company: string
  /** The state as text: `status` in lists, `sta` in the detail. */
  status?: string
  sta?: string
  /** The waybill number, "" until there is one. */
  kuaidinum: string
  ordernum: string
  sendManPrintCity: string
  sendManName: string
  recManPrintCity: string
  recManName: string
}
