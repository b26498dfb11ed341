import type { Loose } from '@/records/loose'
import type { CommissionSurvey } from '@/records/commission'
import type { OfflinePayment } from '@/records/offline-payment'
import type { TeamMember, TeamAnswer, TeamRights, MemberLevel } from '@/records/downline'

export interface CommissionAnswers {
  'ApiAgent/change_down_user': {
    member: TeamMember
    change_downs?: TeamMember[]
  }
  'ApiAgent/commissionSurvey': CommissionSurvey
  'ApiAgent/fhorder': { datalist: SharedOrder[] | '' }
  'ApiAgent/get_fenhong': {
    data?: { fenhong_yj?: string } | ''
  }
  'ApiAgent/get_member_yeji': {
    data?: Partial<TeamMember>
  }
  'ApiAgent/goodsinfo': { datalist: Sold[] | '' }
  'ApiAgent/poster': {
    poster: string
  }
  'ApiAgent/team': { datalist: TeamMember[] | '' } & TeamAnswer
  'ApiAgent/teamyejitongji': {
    datalist: TeamMember[] | ''
    userinfo?: {
      /** Which figures are shown: 1 the goods, 2 the performance, 3 both; and what the performance is called. */
      set_tongji?: { slje?: Loose; yeji_name?: string }
    }
    userlevel?: TeamRights | ''
  }
  'ApiXianxia/commissionloginfo': {
    detail: OfflinePayment
  }
  'ApiXianxia/myteam': {
    datalist: TeamMember[] | ''
    userlevel?: TeamRights | ''
    team_auth?: Loose
    all_level?: MemberLevel[] | ''
    /** Coupons that are left to hand out. */
    couponnum?: Loose
  }
}

interface Sold {
  id?: Loose
  name?: string
  pic?: string
  num?: Loose
  money?: Loose
}

/** An order of which the member has a share. */
export interface SharedOrder {
  ordernum?: string
  totalprice?: Loose
  createtime?: string
  commission?: Loose
}
