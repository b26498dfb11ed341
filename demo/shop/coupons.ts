import type { Fields } from '../ask'

/** Coupons on offer in the operator's shop. */
export const coupons: Fields[] = [
  { id: 1, bid: 0, type: 1, type_txt: '代金券', name: '新朋友见面礼', money: 20, minprice: 99 },
  { id: 2, bid: 0, type: 1, type_txt: '代金券', name: '全场满减券', money: 30, minprice: 199 },
  { id: 3, bid: 0, type: 10, type_txt: '折扣券', name: '居家好物九折', discount: 90, minprice: 0 },
  { id: 4, bid: 0, type: 4, type_txt: '运费券', name: '包邮券', minprice: 0 },
]
