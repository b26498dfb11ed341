/*
 * Lists, edits and deletes the vehicles that a member has registered, and takes new ones. The rule
 * is in save: it changes a row, adds one for free or starts a payment, depending on the id and the
 * number of rows.
 */
import type { RegisteredVehicle } from '@/records/vehicle'
import { memberOf, type Ask } from '../ask'
import { askToPay } from '../payment/pay-orders'
import { answersOf, ofMember } from '../records'

const vehicles = ofMember<RegisteredVehicle & { id: number }>(() => [
  {
    car_num: '浙A8M520',
    car_type: '纯电轿车',
    truename: '林晓夏',
    tel: '13700000123',
    driving_license: '',
    idcard: '',
    idcard_back: '',
    baoxian_time: '2027-03-18',
    nianjian_time: '2028-03-01',
    baoyang_time: '',
  },
])

export const { list: vehicleList, edit, del } = answersOf(vehicles)

export function save(ask: Ask) {
  const { id, info } = ask.data
  const own = vehicles.of(ask)
  const done = { status: 1, msg: '提交成功' }
  // An id means a change, which costs nothing however many rows there are.
  if (id) own.change(id, info)
  else if (own.rows.length < 2) own.add(info)
  // Two vehicles are free; each further one is there once it has been paid for.
  else {
    // Nothing is added at this point: the add is handed to askToPay as `then`, along with the
    // payment.
    const payment = { title: '车辆登记', money: 9.9, tourl: '/pagesC/registervehicle/vehicleList' }
    return { ...done, payorderid: askToPay(memberOf(ask), { ...payment, then: () => own.add(info) }) }
  }
  return done
}

export const vehicleSettime = edit
