import type { LevelAnswer } from '@/records/level'
import type { Loose } from '@/records/loose'
import type { Packet } from '@/records/userinfo'
import type { PageBlock } from '@/records/page-block'
import type { ProfileInfo, RegisteredField } from '@/records/profile'

export interface MemberAnswers {
  'ApiMy/getUpAgree': {
    data?: { uplv_agree?: Loose; agree_content?: string }
  }
  'ApiMy/levelinfo': {
    userinfo?: { nickname?: string; headimg?: string }
    userlevel?: { name?: string; explain?: string }
    nextlevel?: { name?: string; progress?: Loose; up_team_yeji?: Loose; now_team_yeji?: Loose }
    hasnext?: Loose
    showprogress?: Loose
  }
  'ApiMy/levelup': LevelAnswer
  'ApiMy/memberCode': {
    userinfo: { id: Loose; nickname?: string; headimg?: string }
    /** The picture that a till scans. */
    qrcode: string
  }
  'ApiMy/paypwd': {
    haspwd?: Loose
  }
  'ApiMy/set': {
    userinfo: ProfileInfo & {
      /** Set: the member chooses how changes of the money are told. */
      set_receive_notice?: Loose
      is_receive_finance_sms?: Loose
      is_receive_finance_tmpl?: Loose
    }
    register_forms?: RegisteredField[]
    /** 0: the member's data can only be read. */
    member_edit_switch?: Loose
  }
  'ApiMy/teamMemberinfo': {
    userinfo: ProfileInfo
    register_forms?: RegisteredField[]
  }
  'ApiMy/usercenter': {
    pageinfo?: { title?: string; bgcolor?: string }
    pagecontent?: PageBlock[] | ''
    copyright?: string
    copyright_link?: string
    /** The code under which the member fetches goods in a store. */
    thqrcode?: string
    showthqrcode?: Loose
    greenscore_hb?: Packet & { show_hb?: Loose }
  }
}
