import { lineOrders } from '../orders/line-orders'

/** The booked services. `placeBooking` takes a new order and answers its `payorderid`. */
export const { endpoints, place: placeBooking } = lineOrders({
  name: 'yuyue',
  folder: '/activity/yuyue',
  samples: () => [
    {
      bid: 0,
      status: 3,
      proid: 3,
      proname: '上门茶席布置',
      propic: '/upload/teapot.svg',
      ggname: '两小时',
      product_price: '168.00',
      totalprice: '168.00',
    },
  ],
})
