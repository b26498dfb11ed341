import { timeText } from '../texts'
import { ordersOf, step } from './order-answers'

const { list, detail } = ordersOf('huodongbaoming')
export { list as order, detail as orderdetail }

export const hexiao = step('核销成功', [1], ({ order }) => {
  Object.assign(order, { status: 3, collect_time: timeText() })
})
