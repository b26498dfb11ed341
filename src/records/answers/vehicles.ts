/*
 * Types the answers for a member's vehicles and notices. Both vehicle forms share one partial
 * record, which may be missing altogether.
 */
import type { MemberNotice } from '@/records/notice'
import type { RegisteredVehicle } from '@/records/vehicle'

export interface VehiclesAnswers {
  'ApiCarManagement/edit': {
    data?: Partial<RegisteredVehicle>
  }
  'ApiCarManagement/vehicleList': { datalist: RegisteredVehicle[] | '' }
  'ApiCarManagement/vehicleSettime': { data?: Partial<RegisteredVehicle> }
  'ApiMemberNotice/list': { data: MemberNotice[] | '' }
  'ApiMemberNotice/msgDetails': {
    data: MemberNotice
  }
}
