/** What members have put on their purchase-order lists, the newest first. */
export interface PurchaseLine {
  mid: number
  proid: number
  ggid: number
  num: number
}

export const purchaseList: PurchaseLine[] = []
