import { isOn, same, toNumber } from '@/app'
import type { UserinfoData } from '@/records/userinfo'

/** How far the member's part in job offers is vouched for. */
export function vouchingOf(zhaopin: UserinfoData['zhaopin']): string[] {
  if (!toNumber(zhaopin?.show_zhaopin)) return []
  const { is_qiuzhi_renzheng, is_qiuzhi_qianyue, is_zhaopin_renzheng } = zhaopin!
  return [
    toNumber(is_qiuzhi_renzheng) && !toNumber(is_qiuzhi_qianyue) && '认证保障中',
    toNumber(is_qiuzhi_qianyue) && '签约保障中',
    toNumber(is_zhaopin_renzheng) && '认证企业',
  ].filter((tag) => typeof tag === 'string')
}

/** Who may invite others does it with a code, where the operator wants that. */
export function mayInvite({ userlevel, sysset }: UserinfoData): boolean {
  return (
    toNumber(userlevel?.can_agent) > 0 &&
    !same(sysset?.reg_invite_code, 0) &&
    isOn(sysset?.reg_invite_code_type)
  )
}
