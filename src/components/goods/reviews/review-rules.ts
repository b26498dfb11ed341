import type { LineName } from '@/components/goods/selling-lines/lines'

/** How the reviews of a line differ from the usual. */
interface ReviewRules {
  /** Published reviews don't say which specification was bought. */
  nospecs?: boolean
  /** What is reviewed, where that is no product. */
  subject?: string
  /** Whatever status comes, the reviews count. */
  anystatus?: boolean
  /** The button that sends one isn't in the operator's colour. */
  plain?: boolean
}

export const reviewRules: Partial<Record<LineName, ReviewRules>> = {
  hotel: { subject: 'hotelid' },
  restaurant_shop: { anystatus: true },
  restaurant_takeaway: { anystatus: true },
  seckill: { nospecs: true, plain: true },
  tuangou: { nospecs: true, plain: true },
}
