import type { Loose } from '@/records/loose'

/** What service staff or riders are sent out to do, as they see it. */
export interface JobRecord {
  id: Loose
  /**
   * 0 waits for a taker, 1 is taken, 10 cancelled. Staff: 2 there or at work, 5 at work where that is told apart, 3 done.
   * Riders: 2 at the merchant's, 3 picked up, 4 delivered.
   */
  status: Loose
  /** Unix seconds, as all times here. */
  createtime?: Loose
  /** The minutes after which it can be taken. */
  delayedtime?: Loose
  /** It can be taken now. */
  isqd?: Loose | boolean
  /** When the customer expects it; `leftminute` are the minutes until then. */
  yujitime?: Loose
  leftminute?: Loose
  /** The merchant's place, and the customer's. */
  longitude?: Loose
  latitude?: Loose
  longitude2?: Loose
  latitude2?: Loose
  /** From the one to the other, and from who carries it out to the customer. */
  juli?: Loose
  juli_unit?: string
  juli2?: Loose
  juli2_unit?: string
  /** The pay, and what the customer adds. */
  ticheng?: Loose
  tip_fee?: Loose
  binfo?: JobPlace & { name?: string; tel?: string }
  orderinfo?: JobOrder

  /** Staff: 2 at the customer's home, any other at the merchant's. */
  fwtype?: Loose
  /** When it was taken, when they arrived and when it was done; of the staff also when the service began. */
  starttime?: Loose
  daodiantime?: Loose
  endtime?: Loose
  sign_time?: Loose
  /** Staff: what the customer pays besides, 1 when it has been paid, and until then the code and the order for it. */
  addprice?: Loose
  addmoneystatus?: Loose
  paycode?: string
  addmoneyPayorderid?: Loose
  /** Riders: "paotui_order" is an errand, any other brings goods. */
  type?: string
  ordernum?: string
  /** Riders: the minutes that it took, and those of the way to the customer. */
  useminute?: Loose
  useminute2?: Loose
}

interface JobPlace {
  address?: string
  longitude?: Loose
  latitude?: Loose
}

interface JobOrder extends JobPlace {
  area?: string
  tel?: string
  /** The last digits of the phone number. */
  tel_last4?: string
  totalprice?: Loose
  /** When the service is booked for. */
  yydate?: string
  /** It is done to a car: nobody goes to the merchant. */
  protype?: Loose
}
