/** Where a parcel was, and when. */
export interface TraceEntry {
  time: string
  context: string
}
