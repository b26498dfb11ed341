/** The checkout of what the customer comes for. */
export interface VisitCheckoutAnswer {
  product: { id: number | string; name: string; pic?: string }
  business?: { name: string }
  /** 1: somebody to call must be named. */
  contact_require?: number | string
  /** The contact that the member has used before. */
  linkman?: string
  tel?: string
}
