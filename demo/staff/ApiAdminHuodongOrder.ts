import { ordersOf, step } from './order-answers'
import { complete } from '../orders/order'

const { list, detail } = ordersOf('huodongbaoming')
export { list as order, detail as orderdetail }

export const hexiao = step('核销成功', [1], ({ order, member }) => {
  complete(order, member)
})
