import type { MemberNotice } from '@/records/notice'
import type { RegisteredVehicle } from '@/records/vehicle'

export interface VehiclesAnswers {
  'ApiCarManagement/vehicleList': { datalist: RegisteredVehicle[] | '' }
  'ApiCarManagement/vehicleSettime': { data?: Partial<RegisteredVehicle> }
  'ApiCarManagement/edit': {
    data?: Partial<RegisteredVehicle>
  }
  'ApiMemberNotice/list': { data: MemberNotice[] | '' }
  'ApiMemberNotice/msgDetails': {
    data: MemberNotice
  }
}
