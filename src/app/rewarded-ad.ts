import { loadRewardedAd } from '@/phone/rewarded-ad'
import { alert, showLoading, success } from './dialogs'
import { goto } from './navigation'
import { isRefused } from './refusal'
import { post } from './request'

/** Shows the operator's rewarded video; who watches it to its end gets what the server gives for it. */
export async function watchRewardedAd(hid: string) {
  const ad = await showLoading(async () => {
    const unit = await post<{ unitid?: string }>('ApiRewardVideoAd/getunitid', { hid })
    if (unit && isRefused(unit)) return alert(unit.msg)
    return unit && loadRewardedAd(unit.unitid ?? '')
  })
  if (!ad || !(await ad.show())) return
  const reward = await post('ApiRewardVideoAd/givereward', { hid })
  if (!reward) return
  if (isRefused(reward)) return alert(reward.msg)
  success(reward.msg)
  if (reward.url) await goto(reward.url, 'redirect')
}
