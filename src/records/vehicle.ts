/** A vehicle whose owner is reminded of insurance, inspection and maintenance. Dates are such as "2026-05-01". */
export interface RegisteredVehicle {
  id: number | string
  car_num: string
  car_type: string
  truename: string
  tel: string
  driving_license: string
  idcard: string
  idcard_back: string
  baoxian_time: string
  nianjian_time: string
  baoyang_time: string
}
