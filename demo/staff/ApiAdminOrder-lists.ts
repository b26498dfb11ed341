import { stores } from '../merchants/stores'
import type { HeldOrder } from '../orders/all-orders'
import type { LineOrder } from '../orders/line-orders'
import { ordersOf } from './order-answers'

/** A delivery platform that wants to know more of an order, and the shops that it knows. */
const platform = {
  myt_set: 1,
  myt_shoplist: stores.filter(({ bid }) => !bid).map(({ id, name }) => ({ id, name })),
}

export const { list: shoporder, detail: shoporderdetail } = ordersOf('shop', {
  more: () => platform,
  beside: { wifiprintAuth: 1 },
})
/** Group purchases tell whether their team has places left. */
const teamed = {
  more: ({ order }: HeldOrder) => ({ team: (order as LineOrder).waits ? { status: 1 } : '' }),
}
export const { list: collageorder, detail: collageorderdetail } = ordersOf('collage', teamed)
export const { list: luckycollageorder, detail: luckycollageorderdetail } = ordersOf('luckycollage', teamed)
export const { list: kanjiaorder, detail: kanjiaorderdetail } = ordersOf('kanjia')
export const { list: seckillorder, detail: seckillorderdetail } = ordersOf('seckill')
export const { list: tuangouorder, detail: tuangouorderdetail } = ordersOf('tuangou')
export const { list: yuekeorder, detail: yuekeorderdetail } = ordersOf('yueke')
export const { list: scoreshoporder, detail: scoreshoporderdetail } = ordersOf('scoreshop')
export const { list: cycleorder, detail: cycleorderdetail } = ordersOf('cycle')
